// What the look-ups ask of the running game. The local world goes without this file.
import config from '~/boot/config';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import PlatformType from '../enums/PlatformType';
import gameRoleDataManager from '../gameRoleDataManager';
import summonVo from '../player/SummonVo';
import { useGame } from './game';

// Takes effect on import. `useGame` copies the getters themselves, not their present values, so
// each read asks the managers again.
useGame({
  get openDays() {
    // Until the role's data is there, the server counts as being on its first day.
    return gameRoleDataManager.roleVo?.openDays ?? 1;
  },
  get channel() {
    const platform = config.isDevelopAndMiniGame ? PlatformType.miniGame : config.platform;
    return PlatformType[platform ?? PlatformType.local] ?? 'default';
  },
  get rechargeLevel() {
    return config.rechargeLevel;
  },
  get unit() {
    return config.evn === config.dorvGame ? 100 : 1;
  },
  get collection() {
    // Hands over the live object, so newly claimed boxes are seen without another call.
    return summonVo;
  },
  noCatalogue: () => uicreator.showToast(Lang[104005]),
});
