import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { LINK_PATH } from '@/core/routes';
import type { PhoneSettings } from './phoneSettings';

/** Adds to Capacitor's own project for Android Studio what the app and its plugins need of the system. */
export function finishAndroid(folder: string, settings: PhoneSettings): void {
  const { scheme, linkHosts, facebookAppId, facebookClientToken, version, build } = settings;
  const withFacebook = settings.socialProviders.includes('facebook');

  change(`${folder}/app/src/main/AndroidManifest.xml`, [
    before('        </activity>', opens([`scheme="${scheme}"`])),
    // Without a host the filter would catch every link on the phone.
    ...(linkHosts.length > 0
      ? [
          before(
            '        </activity>',
            opens(
              ['scheme="https"', ...linkHosts.map((host) => `host="${host}"`), `path="${LINK_PATH}"`],
              ' android:autoVerify="true"',
            ),
          ),
        ]
      : []),
    before('    </application>', (withFacebook ? FACEBOOK : '') + NOTIFICATION_ICON),
    ['<manifest ', '<manifest xmlns:tools="http://schemas.android.com/tools" '],
    before('</manifest>', DICTATION + NO_ADVERTISING_ID),
  ]);
  if (withFacebook)
    change(`${folder}/app/src/main/res/values/strings.xml`, [
      before(
        '</resources>',
        `    <string name="facebook_app_id">${facebookAppId}</string>
    <string name="facebook_client_token">${facebookClientToken}</string>
    <string name="fb_login_protocol_scheme">fb${facebookAppId}</string>
`,
      ),
    ]);
  change(`${folder}/app/build.gradle`, [
    ['versionCode 1', `versionCode ${build}`],
    ['versionName "1.0"', `versionName "${version}"`],
  ]);
  copyFileSync('phone/ic_notification.xml', `${folder}/app/src/main/res/drawable/ic_notification.xml`);
  if (settings.androidFirebaseFile)
    copyFileSync(settings.androidFirebaseFile, `${folder}/app/google-services.json`);
}

const before = (place: string, addition: string): [string, string] => [place, addition + place];

/** Lets addresses with these marks open the activity around it. */
const opens = (marks: string[], attributes = '') => `
            <intent-filter${attributes}>
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                ${marks.map((mark) => `<data android:${mark} />`).join('\n                ')}
            </intent-filter>
`;

// The library is here for the sign-in only, and sends nothing by itself.
const FACEBOOK = `
        <meta-data android:name="com.facebook.sdk.ApplicationId" android:value="@string/facebook_app_id" />
        <meta-data android:name="com.facebook.sdk.ClientToken" android:value="@string/facebook_client_token" />
        <meta-data android:name="com.facebook.sdk.AutoLogAppEventsEnabled" android:value="false" />
        <meta-data android:name="com.facebook.sdk.AdvertiserIDCollectionEnabled" android:value="false" />
        <activity android:name="com.facebook.CustomTabActivity" android:exported="true">${opens(['scheme="@string/fb_login_protocol_scheme"'])}        </activity>
`;

const NOTIFICATION_ICON = `
        <meta-data
            android:name="com.google.firebase.messaging.default_notification_icon"
            android:resource="@drawable/ic_notification" />
`;

// Android hides the phone's dictation from an app that does not ask for it.
const DICTATION = `
    <queries>
        <intent>
            <action android:name="android.speech.RecognitionService" />
        </intent>
    </queries>
`;

// The analytics library asks for it, and Google Play then refuses an app that declares no use of it.
const NO_ADVERTISING_ID = `
    <uses-permission android:name="com.google.android.gms.permission.AD_ID" tools:node="remove" />
`;

function change(file: string, changes: [old: string, replacement: string][]) {
  let text = readFileSync(file, 'utf8');
  for (const [old, replacement] of changes) {
    if (!text.includes(old)) throw new Error(`Capacitor's ${file} no longer holds "${old}".`);
    text = text.replace(old, () => replacement);
  }
  writeFileSync(file, text);
}
