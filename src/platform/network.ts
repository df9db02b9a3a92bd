import { isPhone } from './device';

export type ConnectionType = 'wifi' | 'cellular' | 'other' | 'none';

/** How the device is connected, as the system says; that says nothing about a host being reachable. */
export async function connectionType(): Promise<ConnectionType> {
  if (!isPhone) return globalThis.navigator?.onLine === false ? 'none' : 'wifi';
  const { Network } = await import('@capacitor/network');
  const { connectionType: type } = await Network.getStatus();
  return type === 'unknown' ? 'other' : type;
}
