import { placeholder } from '@/components/ComingSoon';

export const FreeBusinessListingScreen = placeholder('Register your business');

/** Closes with "save" once the business has been saved; `onChange` gets the fields that were saved before that. */
export const EditBusinessProfileScreen = placeholder<{
  businessData: Record<string, unknown>;
  onChange: (changed: Record<string, unknown>) => void;
}>('Edit business');
