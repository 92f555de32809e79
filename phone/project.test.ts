// The Android project as it is generated, beside the repository and without being compiled.
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { dependencies } from '../package.json';
import { quiet } from '../scripts/tools';

/**
 * Copies what the generator reads into a temporary folder, runs Expo's prebuild there, and returns
 * the generated files as text. Each call is a full run, so a test calls it once and checks all it
 * can on the result.
 */
function generate(settings: Record<string, string> = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'tavomi-android-'));
  try {
    for (const source of ['app.json', 'app.config.js', 'package.json', 'src/assets']) {
      // The sources are relative, so the tests must run from the root of the repository.
      cpSync(source, join(folder, source), { recursive: true });
    }
    // The target is made absolute, since a relative one would be looked up from the temporary
    // folder.
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    // The settings come last, and so win over the same names in the environment of the test run.
    const env = { ...process.env, ...quiet, ...settings };
    const { status, stderr } = spawnSync('npx', ['expo', 'prebuild', '-p', 'android', '--no-install'], {
      cwd: folder,
      env,
    });
    // The status is null when the command could not start or was killed, and that counts as a
    // failure too.
    if (status !== 0) throw new Error(String(stderr));
    const read = (file: string) => readFileSync(join(folder, 'android/app', file), 'utf8');
    return {
      manifest: read('src/main/AndroidManifest.xml'),
      strings: read('src/main/res/values/strings.xml'),
      styles: read('src/main/res/values/styles.xml'),
      gradle: read('build.gradle'),
      activity: read('src/main/java/com/tavomi/app/MainActivity.kt'),
    };
  } finally {
    // Removes the link to `node_modules` but not what it points to. The files have been read into
    // strings by now.
    rmSync(folder, { recursive: true });
  }
}

/** The permissions that a manifest and those of the libraries add up to. What Gradle fetches can't be seen from here. */
function permissionsOf(manifest: string) {
  // Only the direct dependencies are looked at, and those without a manifest in this place are
  // passed over.
  const libraries = Object.keys(dependencies)
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter(existsSync)
    .map((file) => readFileSync(file, 'utf8'));
  const asked = [manifest, ...libraries].join().match(/<uses-permission[^>]+>/g) ?? [];
  // `android.permission.CAMERA` becomes `CAMERA`; a name with another prefix stays whole.
  const nameOf = (tag: string) => /android:name="(?:android\.permission\.)?([^"]+)"/.exec(tag)![1];
  // One tag with `remove` strikes the name out wherever else it is asked for: if a library wants
  // `X` and the app's manifest removes it, `X` is not in the result.
  const removed = asked.filter((tag) => tag.includes('tools:node="remove"')).map(nameOf);
  return new Set(asked.map(nameOf).filter((name) => !removed.includes(name)));
}

test('the app asks for what it needs and no more, keeps her data out of backups, and opens its links', () => {
  const { manifest, strings, styles } = generate();
  const needed = {
    connection: ['INTERNET', 'ACCESS_NETWORK_STATE', 'ACCESS_WIFI_STATE'],
    reminders: [
      'POST_NOTIFICATIONS',
      'SCHEDULE_EXACT_ALARM',
      'RECEIVE_BOOT_COMPLETED',
      'WAKE_LOCK',
      'VIBRATE',
    ],
    photos: ['CAMERA', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'],
    music: ['FOREGROUND_SERVICE', 'FOREGROUND_SERVICE_MEDIA_PLAYBACK'],
    walks: ['FOREGROUND_SERVICE_HEALTH', 'HIGH_SAMPLING_RATE_SENSORS'],
  };
  // Equal both ways: a permission that a library newly brings along fails here just as a missing
  // one does.
  expect(permissionsOf(manifest)).toEqual(new Set(Object.values(needed).flat()));
  expect(manifest).toContain('android:fullBackupContent="@xml/secure_store_backup_rules"');
  expect(manifest).toContain('android:dataExtractionRules="@xml/secure_store_data_extraction_rules"');
  expect(manifest).toContain('<data android:scheme="pnapp"/>');
  expect(manifest).toMatch(/host="refer\.tavomi\.example"\/>\s*<[^>]+BROWSABLE"\/>\s*<[^>]+DEFAULT"/);
  expect(manifest).not.toContain('com.facebook.sdk');
  expect(manifest.match(/<queries>/g)).toHaveLength(1);
  expect(strings).toMatch(/user_interface_style"[^>]*>light</);
  expect(styles).toContain('windowSplashScreenAnimatedIcon');
});

test('a window that is built anew follows no old press, and no other app presses a notification', () => {
  const { manifest, activity } = generate();
  // The text from the method's name to the next `override fun`, or to the end of the file. It is
  // undefined if there is no such method, and then the checks fail.
  const body = (name: string) => activity.split(`override fun ${name}(`)[1]?.split('override fun')[0];
  // `[^]*` runs across lines, so this holds the order: the intent has to be replaced before
  // `super.onCreate` runs, or the old press could still be read from it.
  expect(body('onCreate')).toMatch(/savedInstanceState != null[^]*intent = .*ACTION_MAIN[^]*super\.onCreate/);
  // Without this, Android's `getIntent` would go on returning the intent that the activity was
  // started with.
  expect(body('onNewIntent')).toContain('setIntent(intent)');
  expect(body('onDestroy')).toMatch(/onHostDestroy\(\)\s+super\.onDestroy/);
  // Android does not build the window anew for a change that is listed here.
  expect(manifest).toMatch(/configChanges="[^"]*fontScale\|fontWeightAdjustment\|locale\|layoutDirection/);
  expect(manifest).toMatch(/NotificationReceiverActivity" android:exported="false" tools:replace/);
});

test('the settings of a build reach the project, but for its passwords', () => {
  const { manifest, strings, gradle } = generate({
    LINK_HOST: 'go.example',
    ANDROID_VERSION_CODE: '61',
    ANDROID_KEY_PASSWORD: 'open sesame',
    EXPO_PUBLIC_APP_EVENTS_ID: '1234',
    EXPO_PUBLIC_APP_EVENTS_TOKEN: 'abcd',
  });
  expect(manifest).toContain('<data android:scheme="https" android:host="go.example"/>');
  expect(manifest).toContain('com.facebook.sdk.ClientToken');
  expect(strings).toMatch(/app_id"[^>]*>1234<[^]*client_token"[^>]*>abcd</);
  expect(gradle).toContain('versionCode 61');
  // The build file holds only the lookup, so the password is read when Gradle runs and is never
  // written into the project.
  expect(gradle).toContain("System.getenv('ANDROID_KEY_PASSWORD')");
  expect(gradle).not.toContain('open sesame');
});
