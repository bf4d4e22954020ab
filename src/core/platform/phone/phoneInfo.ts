const PLATFORMS = { android: 'Android', ios: 'iOS', web: 'web' } as const;

/** The phone as a person's record describes it. Fails where the plugin is missing. */
export async function phoneInfo() {
  const { Device } = await import('@capacitor/device');
  const { model, platform, osVersion, manufacturer } = await Device.getInfo();
  return { model, platform: PLATFORMS[platform], version: osVersion, manufacturer };
}
