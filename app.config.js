const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withGradleProperties,
  withMainActivity,
} = require('expo/config-plugins');
const { existsSync } = require('node:fs');

const weights = {
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};

const googleFonts = [
  ['roboto', 'Roboto', ['Light', 'Regular', 'Medium', 'Bold']],
  ['open-sans', 'OpenSans', ['SemiBold']],
  ['raleway', 'Raleway', ['Black']],
  [
    'noto-sans-devanagari',
    'NotoSansDevanagari',
    ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold'],
  ],
  ['noto-sans-gujarati', 'NotoSansGujarati', ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold']],
];

const embed = (fontFamily, path, weight) => ({ fontFamily, fontDefinitions: [{ path, weight }] });

/** The faces that a phone build carries, under the names by which styles ask for them; src/theme/face.web.ts lists them for the browser. */
const fonts = [
  ...googleFonts.flatMap(([name, family, styles]) =>
    styles.map((style) => {
      const cut = `${weights[style]}${style}`;
      const path = `node_modules/@expo-google-fonts/${name}/${cut}/${family}_${cut}.ttf`;
      return embed(`${family}-${style}`, path, weights[style]);
    }),
  ),
  embed('NotoSerifGujarati-Regular', 'src/assets/fonts/NotoSerifGujarati-Regular.ttf', 400),
  embed('NotoSerifGujarati-ExtraBold', 'src/assets/fonts/NotoSerifGujarati-ExtraBold.ttf', 800),
  embed('PfefferMediaeval', 'src/assets/fonts/CormorantGaramond-Title.ttf', 400),
];

/** Answers of the day are kept in the general store, whose usual 6 MB a course of 280 days would outgrow. */
const withRoomForAnswers = (config) =>
  withGradleProperties(config, (project) => {
    project.modResults.push({ type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '60' });
    return project;
  });

/** Android hides other apps unless they are named; src/platform/sharePdf.ts hands a file to these. */
const withShareTargets = (config) =>
  withAndroidManifest(config, (project) => {
    const apps = ['com.whatsapp', 'com.google.android.gm'];
    const [queries] = (project.modResults.manifest.queries ??= [{}]);
    queries.package = apps.map((id) => ({ $: { 'android:name': id } }));
    return project;
  });

// A restored window, and one from the list of recent apps, is opened with what once opened it.
const atCreation = `
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`;

// The libraries have to hear that a window goes before the one that takes its place is made.
const laterInLife = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onDestroy() {
    reactDelegate?.onHostDestroy()
    super.onDestroy()
  }
}
`;

/** A link is followed once, also after Android has ended the app, and a window that is built anew works like the first. */
const withLastingWindow = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(laterInLife)) {
      project.modResults.contents = contents
        .replace(/onCreate\(.*\{/, (start) => start + atCreation)
        .replace(/\}\s*$/, laterInLife);
    }
    return project;
  });

/** The window needn't be built anew for changes of the phone that the app draws nothing by. */
const withFewerWindows = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: main } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const changes = main['android:configChanges'].split('|');
    const more = ['fontScale', 'fontWeightAdjustment', 'locale', 'layoutDirection'];
    main['android:configChanges'] = [...new Set([...changes, ...more])].join('|');
    return project;
  });

/** The notifications' library lets every app on the phone press them, with data of its own. */
const withOwnPresses = (config) =>
  withAndroidManifest(config, (project) => {
    const { activity } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const name = 'app.notifee.core.NotificationReceiverActivity';
    if (!activity.some(({ $ }) => $['android:name'] === name)) {
      activity.push({
        $: { 'android:name': name, 'android:exported': 'false', 'tools:replace': 'android:exported' },
      });
    }
    return project;
  });

// Gradle reads the key when it builds, so that no password stands in the generated project.
const releaseKey = `
// Without a key of its own a release stays unsigned: everybody has the debug key.
android {
    def keystore = System.getenv('ANDROID_KEYSTORE')
    signingConfigs {
        release {
            if (keystore) {
                storeFile file(keystore)
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }
    }
    buildTypes.release.signingConfig = keystore ? signingConfigs.release : null
}
`;

const withReleaseKey = (config) =>
  withAppBuildGradle(config, (project) => {
    if (!project.modResults.contents.includes(releaseKey)) project.modResults.contents += releaseKey;
    return project;
  });

/** The web links that open the app. Android asks their host whether they may. */
const links = {
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host: process.env.LINK_HOST || 'refer.tavomi.example' }],
};

// iOS asks for a face by the name in its file: see src/theme/face.ts.
const fontFiles = fonts.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path));

const splash = { image: './src/assets/app/adaptive-icon.png', imageWidth: 240, backgroundColor: '#FFFFFF' };

const notificationIcon = {
  name: 't_notification',
  path: './src/assets/app/t_notification.png',
  type: 'small',
};

// The push, crash and analytics services need the file of their account; a build without it leaves them silent.
const account = './google-services.json';
const accountPlugins = existsSync(account)
  ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics', '@react-native-firebase/perf']
  : [];

// The app-events service is linked only with its account: see react-native.config.js.
const appID = process.env.EXPO_PUBLIC_APP_EVENTS_ID;
const clientToken = process.env.EXPO_PUBLIC_APP_EVENTS_TOKEN;
const appEventsPlugins =
  appID && clientToken ? [['react-native-fbsdk-next', { appID, clientToken, displayName: 'Tavomi' }]] : [];

module.exports = ({ config }) => ({
  ...config,
  android: {
    ...config.android,
    versionCode: Number(process.env.ANDROID_VERSION_CODE || 1),
    intentFilters: [links],
    // What a walk that goes on behind other apps has to name.
    permissions: ['android.permission.HIGH_SAMPLING_RATE_SENSORS'],
    // What the template and the libraries ask for, and the app never does.
    blockedPermissions: [
      'android.permission.ACCESS_NOTIFICATION_POLICY',
      'android.permission.ACTIVITY_RECOGNITION',
      // With it the audio library puts a phone call on the loudspeaker.
      'android.permission.MODIFY_AUDIO_SETTINGS',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    ...(accountPlugins.length > 0 && { googleServicesFile: account }),
  },
  plugins: [
    ...(config.plugins ?? []),
    ['expo-font', { android: { fonts }, ios: { fonts: fontFiles } }],
    ['expo-audio', { recordAudioAndroid: false }],
    ['expo-camera', { recordAudioAndroid: false, barcodeScannerEnabled: false }],
    ['expo-image-picker', { microphonePermission: false }],
    // Its backup rules leave out the token and the general store, with her cycle and the device's id.
    'expo-secure-store',
    ['expo-splash-screen', splash],
    'expo-system-ui',
    // Photos are only put into the gallery, never read from it.
    ['expo-media-library', { granularPermissions: [] }],
    [
      'react-native-notify-kit',
      { android: { icons: [notificationIcon], foregroundService: { types: ['health'] } } },
    ],
    withRoomForAnswers,
    withShareTargets,
    withLastingWindow,
    withFewerWindows,
    withOwnPresses,
    withReleaseKey,
    ...accountPlugins,
    ...appEventsPlugins,
  ],
});
