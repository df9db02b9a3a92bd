/** Offers a member who has just joined a group the card that shows it, where the group has one. */
export async function offerJoinedCard(_groupId: string, _groupName: string): Promise<void> {}
