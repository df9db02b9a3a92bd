/*
 * Draws the ID card of one member from data that is already loaded: it fetches nothing and keeps
 * no state. GroupCard gets the group's and the member's data, and the blood group, the code and
 * the details as parts to place. The code's text is the group's id, a colon and the member's id,
 * so group 6 and member 1 give "6:1". The ref goes on to GroupCard.
 */
import type { Ref } from 'react';
import { QrCode } from '@/components/codes/QrCode';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { GroupCard } from './GroupCard';
import type { LoadedCard } from './GroupIDCard';
import styles from './IdCard.module.css';

/** Says who the member is in the group and where they are from, and has a code that says the same. */
export function IdCard({ ref, card, template, member }: LoadedCard & { ref: Ref<HTMLDivElement> }) {
  const { user, site } = card;
  const bloodGroup = textOf(member.blood_group);
  // The places stay raw here, because the list below drops a line for null but keeps it for an
  // empty string. Turning them to text first would blur the two.
  const home = [
    [label('app_str_city', 'City'), member.city],
    [label('app_str_edit_business_district', 'District'), member.district],
    [label('app_str_edit_business_state', 'State'), member.state],
  ] as const;
  // A business name of 15 characters or more gets the style for long ones: "Patel Handlooms" has
  // exactly 15, so it does.
  return (
    <GroupCard
      ref={ref}
      className={styles.card}
      template={template}
      logo={site.logo}
      groupId={site.id}
      groupName={site.name}
      memberId={user.id}
      photo={user.profile_url}
      name={user.name}
      belowId={
        bloodGroup !== '' && (
          <p className={styles.bloodGroup}>
            {label('app_str_card_blood_group', 'Blood group')}: {bloodGroup}
          </p>
        )
      }
      end={
        <QrCode
          className={styles.code}
          text={`${site.id}:${user.id}`}
          name={label('app_str_card_code', 'Code of this card')}
        />
      }
    >
      <div className={styles.details}>
        {card.business_name !== '' && (
          <p className={card.business_name.length < 15 ? '' : styles.long}>
            {label('app_str_business_name', 'Business name')} : {card.business_name}
          </p>
        )}
        <p>
          {label('app_str_role_name', 'Role Name')} : {choiceText(card.role_name)}
        </p>
        {home.map(
          ([name, place]) =>
            // A place that the member left empty has its line, one that isn't known has none.
            place !== null && (
              <p key={name}>
                {name} : {textOf(place)}
              </p>
            ),
        )}
      </div>
    </GroupCard>
  );
}
