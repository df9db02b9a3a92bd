import { isPhone } from './device';

export type ConnectionType = 'wifi' | 'cellular' | 'other' | 'none';

/** Returns how the device is connected, according to the system. A host may be out of reach all the same. */
export async function connectionType(): Promise<ConnectionType> {
  if (!isPhone) return globalThis.navigator?.onLine === false ? 'none' : 'wifi';
  const { Network } = await import('@capacitor/network');
  const { connectionType: type } = await Network.getStatus();
  return type === 'unknown' ? 'other' : type;
}
