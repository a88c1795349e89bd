/** The shares by which cards raise the experience of resting heroes, and what the wings over the server add to all. */
export const idleRates = (isWinged: boolean): { month: number; lifetime: number; wings: number } =>
  isWinged ? { month: 0.3, lifetime: 0.45, wings: 0.05 } : { month: 0.2, lifetime: 0.3, wings: 0 };
