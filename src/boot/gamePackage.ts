import { sounds } from '~/engine';
import { sounds as recipes } from '~art/sounds';
import { assemble } from './assemble';

sounds.source = recipes;

// What the player sees until the game has come: signing in, the choice of a server, notices, questions, loading bars.
export const { modules } = assemble(
  import.meta.glob<{ default?: unknown }>(['../{login,channels}/*.ts', '!../**/*.test.ts'], { eager: true }),
  import.meta.glob<{ default?: unknown }>(
    [
      '../../prefabs/scene/{login,touchSpace}.ts',
      '../../prefabs/module/{loginServer,selectSer}/*.ts',
      '../../prefabs/module/mail/emailTip.ts',
      '../../prefabs/panel/{confirmLayer,toastLayer,waitIndicator}.ts',
    ],
    { eager: true },
  ),
);
