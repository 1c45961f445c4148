import { resolve } from 'node:path';
import { type ConfigPlugin, withAppBuildGradle, withProjectBuildGradle } from 'expo/config-plugins';
import type { Environment } from './androidSettings';

/** In Expo's template, with the warning above it. That key is public: anybody could sign an update with it. */
const DEBUG_KEY_IN_RELEASE = /(release \{\n)(?:\s*\/\/.*\n)*\s*signingConfig signingConfigs\.debug\n/;

function groovyText(text: string): string {
  return `'${text.replace(/[\\']/g, '\\$&')}'`;
}

/** Gradle reads the passwords when it runs, so that no file holds them. Without a keystore the release is unsigned. */
export function signRelease(gradle: string, { VELMARIS_KEYSTORE, VELMARIS_KEY_ALIAS = '' }: Environment): string {
  if (!DEBUG_KEY_IN_RELEASE.test(gradle)) throw new Error('The template signs a release in a new way');
  const unsigned = gradle.replace(DEBUG_KEY_IN_RELEASE, '$1');
  if (!VELMARIS_KEYSTORE) return unsigned;
  return `${unsigned}
android {
    signingConfigs {
        release {
            storeFile file(${groovyText(resolve(VELMARIS_KEYSTORE))})
            storePassword System.getenv('KEYSTORE_PASSWORD')
            keyAlias ${groovyText(VELMARIS_KEY_ALIAS)}
            keyPassword System.getenv('KEY_PASSWORD') ?: System.getenv('KEYSTORE_PASSWORD')
        }
    }
    buildTypes {
        release {
            signingConfig signingConfigs.release
        }
    }
}
`;
}

/** Gradle reads the app's config anew, in a shell that may lack the settings which were checked here. */
export function pinSettings(gradle: string, env: Environment): string {
  const lines = Object.entries(env)
    .filter(([name]) => name.startsWith('VELMARIS_'))
    .map(([name, value = '']) => `    environment '${name}', ${groovyText(value)}`);
  return `${gradle}
allprojects {
  tasks.withType(Exec).configureEach {
${lines.join('\n')}
  }
}
`;
}

export const withRelease: ConfigPlugin<Environment> = (config, env) => {
  const signed = withAppBuildGradle(config, (app) => {
    app.modResults.contents = signRelease(app.modResults.contents, env);
    return app;
  });
  return withProjectBuildGradle(signed, (project) => {
    project.modResults.contents = pinSettings(project.modResults.contents, env);
    return project;
  });
};
