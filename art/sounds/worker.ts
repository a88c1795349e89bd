// Composes beside the game, which never waits for it. What the page adds to older browsers is missing here.
import { compose } from './compose';

const page = globalThis as unknown as {
  onmessage: (event: MessageEvent<{ name: string; high: number }>) => void;
  postMessage(message: unknown, moved: Transferable[]): void;
};

page.onmessage = async ({ data: { name, high } }) => {
  const made = await compose(name, high);
  page.postMessage(
    { name, made },
    made.channels.map(channel => channel.buffer),
  );
};
