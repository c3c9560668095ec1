import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
  withProjectBuildGradle,
} from 'expo/config-plugins';

/** What a package needs of the generated Android project, beside what it brings itself. */
export interface NativeService {
  plugins?: ExpoConfig['plugins'];
  permissions?: string[];
  gradleProperties?: Record<string, string>;
  /** Stands at the end of the project's own build file. */
  projectGradle?: string;
  /** The class that takes the pushes; Android hands each to one only, and several packages bring one. */
  pushService?: string;
  /** Kotlin, run when the app's process starts; `this` is the application. */
  onCreate?: string;
  /** A line of Kotlin, run when the running app is opened again, say by a link; it has `intent`. */
  onNewIntent?: string;
}

/** Fails when the anchor is gone, which a new template may bring. */
function insertAfter(src: string, anchor: RegExp, tag: string, lines: string[]): string {
  const newSrc = lines.join('\n');
  return CodeGenerator.mergeContents({ src, newSrc, tag, anchor, offset: 1, comment: '//' })
    .contents;
}

/** A permission that the app has no use for goes, whatever asks for it, until a service names it. */
export function withServices(
  config: ExpoConfig,
  services: NativeService[],
  unusedPermissions: string[],
): ExpoConfig {
  const permissions = services.flatMap((service) => service.permissions ?? []);
  const pushServices = services.flatMap((service) => service.pushService ?? []);
  const onCreate = services.flatMap((service) => service.onCreate ?? []);
  const onNewIntent = services.flatMap((service) => service.onNewIntent ?? []);

  let result: ExpoConfig = {
    ...config,
    plugins: [...(config.plugins ?? []), ...services.flatMap((service) => service.plugins ?? [])],
    android: {
      ...config.android,
      permissions,
      blockedPermissions: unusedPermissions.filter((name) => !permissions.includes(name)),
    },
  };
  result = withGradleProperties(result, (project) => {
    for (const [key, value] of services.flatMap((s) => Object.entries(s.gradleProperties ?? {}))) {
      project.modResults = project.modResults.filter(
        (line) => line.type !== 'property' || line.key !== key,
      );
      project.modResults.push({ type: 'property', key, value });
    }
    return project;
  });
  result = withProjectBuildGradle(result, (project) => {
    const parts = services.flatMap((service) => service.projectGradle ?? []);
    project.modResults.contents = [project.modResults.contents, ...parts, ''].join('\n');
    return project;
  });
  result = withAndroidManifest(result, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const first: object = { 'android:priority': '1' };
    const action = [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }];
    application.service = [
      ...(application.service ?? []).filter(({ $ }) => !pushServices.includes($['android:name'])),
      ...pushServices.map((name) => ({
        $: { 'android:name': name, 'android:exported': 'false' as const },
        'intent-filter': [{ $: first, action }],
      })),
    ];
    return project;
  });
  result = withMainApplication(result, (project) => {
    const anchor = /ApplicationLifecycleDispatcher\.onApplicationCreate\(this\)/;
    const { contents } = project.modResults;
    if (onCreate.length > 0) {
      project.modResults.contents = insertAfter(contents, anchor, 'services', onCreate);
    }
    return project;
  });
  return withMainActivity(result, (project) => {
    const override = [
      'override fun onNewIntent(intent: android.content.Intent) {',
      '  super.onNewIntent(intent)',
      '  setIntent(intent)',
      ...onNewIntent.map((line) => `  ${line}`),
      '}',
    ];
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(
      contents,
      /^class MainActivity/m,
      'services',
      override,
    );
    return project;
  });
}
