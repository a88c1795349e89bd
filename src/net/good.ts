interface Answer<B> {
  head: { result: number };
  body: B;
}

/** Uses the body of a good answer; after any other everything stays as it was. */
export const good =
  <B>(use: (body: B) => unknown) =>
  ({ head, body }: Answer<B>): void => {
    if (head.result === 1) use(body);
  };
