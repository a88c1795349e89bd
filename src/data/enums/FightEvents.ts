/** Events of a battle that is played. */
const FightEvents = {
  /** The attack of a unit reaches its targets. */
  attack_hp: 'attack_hp',
  attack_action_over: 'attack_action_over',
  move_action_over: 'move_action_over',
  hurt_action_over: 'hurt_action_over',
  round_action_over: 'round_action_over',
} as const;

export default FightEvents;
