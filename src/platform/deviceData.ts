import { deviceId, isIOS, packageInfo } from './device';

/** Returns the device's data for a report to the club, in the order in which they are written there. */
export async function deviceData(): Promise<Record<string, unknown>> {
  const { Device } = await import('@capacitor/device');
  const { name, model, manufacturer, osVersion, androidSDKVersion, isVirtual } = await Device.getInfo();
  if (!isIOS) {
    const { version, buildNumber } = await packageInfo();
    return {
      device_type: 'android',
      sdk_version: androidSDKVersion ?? osVersion,
      model,
      device: name,
      manufacturer,
      build_num: `${version}(${buildNumber})`,
    };
  }
  return {
    name,
    systemName: 'iOS',
    systemVersion: osVersion,
    model,
    localizedModel: model,
    identifierForVendor: await deviceId(),
    isPhysicalDevice: !isVirtual,
    'utsname.sysname:': 'Darwin',
    'utsname.nodename:': name,
    'utsname.release:': null,
    'utsname.version:': null,
    'utsname.machine:': model,
  };
}
