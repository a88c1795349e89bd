/** How the client reaches a server. */
const ConnectType = {
  http: 'http',
  webSocket: 'ws',
} as const;

type ConnectType = (typeof ConnectType)[keyof typeof ConnectType];

export default ConnectType;
