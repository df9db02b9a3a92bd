import { Phone } from 'lucide-react';
import { useRef, useState } from 'react';
import { CommonTextField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { TextButton } from '@/components/TextButton';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { settings } from '@/core/settings';
import { Validations } from '@/core/Validations';
import { openOutside } from '@/platform/links';
import { AuthForm } from '../AuthPage';
import form from '../signIn.module.css';
import styles from './CodeForm.module.css';
import { countdownText } from './useCountdown';

const CODE_LENGTH = 6;

interface CodeFormProps {
  /** The number that the code went to, "+919876543210". Null until the code has been sent. */
  sentTo: string | null;
  /** Seconds until another code may be sent. */
  secondsLeft: number;
  /** Checks the code, and returns whether it was right. */
  onVerify: (code: string) => Promise<boolean>;
  onResend: () => unknown;
  /** Goes on as a guest, without a code. Offered once another code may be sent. */
  onGuest?: () => unknown;
}

/** The page on which a member types the code that was sent to their phone. */
export function CodeForm({ sentTo, secondsLeft, onVerify, onResend, onGuest }: CodeFormProps) {
  const [code, setCode] = useState('');
  const field = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  const mayResend = secondsLeft === 0;

  /** Checks the code. A wrong one is selected, so that typing replaces it. */
  async function verify(): Promise<void> {
    if (!(await onVerify(code))) field.current?.select();
  }

  return (
    <AuthForm
      title={label('app_str_verify_otp_label', 'Verify your number')}
      onSubmit={verify}
      buttons={<SocialButton type="submit" text={label('app_str_verify_otp', 'Verify')} />}
    >
      <div className={form.fields}>
        <CommonTextField
          ref={field}
          hint={label('app_str_otp', 'Code')}
          icon={<Phone size={20} />}
          value={code}
          onChange={setCode}
          maxLength={CODE_LENGTH}
          digitsOnly
          customValidator={Validations.validateOtp.problem}
          autoComplete="one-time-code"
          enterKeyHint="done"
          autoFocus
        />
      </div>
      <p className={styles.sent} role="status">
        {sentTo && label('app_str_otp_sent', 'OTP has been sent successfully to your mobile ') + sentTo}
      </p>
      <Support />
      <button
        type="button"
        className={styles.resend}
        aria-disabled={!mayResend}
        onClick={() => mayResend && onResend()}
      >
        {label('app_str_resend_otp', 'Resend the code')} <time>{countdownText(secondsLeft)}</time>
      </button>
      {onGuest && (
        <div className={styles.guest}>
          {mayResend && (
            <TextButton
              onClick={() => {
                setCode('');
                onGuest();
              }}
            >
              {label('app_str_login_as_guest_user', 'Login as guest user.')}
            </TextButton>
          )}
        </div>
      )}
    </AuthForm>
  );
}

/** Buttons to call the club or write to it, for members whose code doesn't come. */
function Support() {
  const number = label('app_str_support_phone_number');
  if (number === '') return null;
  return (
    <div className={styles.support}>
      <p>{label('app_str_verify_otp_extra_msg', "Didn't get a code? We are happy to help.")}</p>
      <div className={styles.ways}>
        <TextButton onClick={() => openOutside(`tel:${number}`)}>
          {label('app_str_call_on_support', 'Call us')}
        </TextButton>
        <TextButton onClick={() => openOutside(settings.whatsappChat + number.replace(/\D/g, ''))}>
          {label('app_str_click_on_whatsapp', 'Write on WhatsApp')}
          <img src={AssetPath.whatsapp} alt="" width={20} height={20} />
        </TextButton>
      </div>
    </div>
  );
}
