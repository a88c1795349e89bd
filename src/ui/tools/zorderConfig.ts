/** Drawing orders of the city's layers; a higher one lies above. */
const zorderConfig = {
  mapLayer: 0,
  taskNode: 10,
  centerLayer: 20,
  topLayer: 30,
  fightLayer: 40,
  moduleLayer: 50,
  commonTopLayer: 55,
  toastModuleLayer: 60,
  buttomLayer: 70,
  guideLayer: 75,
  handHint: 80,
  maskLayer: 1000,
};
export default zorderConfig;
