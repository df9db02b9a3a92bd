/**
 * The address blocks of the forms. The form holds the address:
 * `const [address, setAddress] = useState(noAddress)`, `<SocialPincode value={address} onChange={setAddress} />`.
 * Its keys are the wire's, so that it can be spread into a request.
 */
export { type Address, noAddress } from './address';
export {
  SocialAddBusinessPincode,
  SocialBusinessPincode,
  SocialContactDetailsPincode,
  SocialUserPincode,
} from './editForms';
export { SocialPincode } from './SocialPincode';
