/**
 * Sends a form by something else than its submit button. A form that is edited for a while has none: Enter in a date or
 * a pincode would save and close it.
 */
export const submitForm = (id: string) => (document.getElementById(id) as HTMLFormElement).requestSubmit();
