/** Places of the classic set of equipment. */
const EquipType = {
  ARM: 1,
  ARMOR: 2,
  HELMET: 3,
  HORSE: 4,
} as const;

export default EquipType;
