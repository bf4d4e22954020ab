/** Which addresses on the web hosts open the phone app, and how the hosts agree to that. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { LINK_PATH } from '@/core/routes';
import type { BrandedEdition } from '@/core/settings';
import type { PhoneSettings } from './phoneSettings';

/** The hosts of people's web app. Those for coaches and staff open nothing on a phone. */
export function linkHosts(mainHosts: string[], editions = '{}'): string[] {
  const branded: Record<string, BrandedEdition> = JSON.parse(editions || '{}');
  return [...new Set([...mainHosts, ...Object.values(branded).flatMap(({ url }) => url || [])])];
}

/** The two files that Apple and Google look for on each host before its links may open the app. */
export function writeAssociations(
  folder: string,
  { appId, appleTeamId, androidFingerprints }: PhoneSettings,
): void {
  const files = {
    ...(appleTeamId && {
      'apple-app-site-association': {
        applinks: { details: [{ appIDs: [`${appleTeamId}.${appId}`], components: [{ '/': LINK_PATH }] }] },
      },
    }),
    ...(androidFingerprints.length > 0 && {
      'assetlinks.json': [
        {
          relation: ['delegate_permission/common.handle_all_urls'],
          target: {
            namespace: 'android_app',
            package_name: appId,
            sha256_cert_fingerprints: androidFingerprints,
          },
        },
      ],
    }),
  };
  for (const [name, content] of Object.entries(files)) {
    mkdirSync(`${folder}/.well-known`, { recursive: true });
    writeFileSync(`${folder}/.well-known/${name}`, JSON.stringify(content, null, 2));
  }
}
