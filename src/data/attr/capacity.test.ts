/*
 * Checks that two routes to a player's combat power agree: the client's, where attrData builds a
 * team out of its stores, and powerOf, which takes the player record itself. Each recipe fills an
 * empty player, which is then loaded into the role, bag and formation stores before the team is
 * built. Those stores are shared objects, so the tables must be loaded first and the stores are
 * set again at the end.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import attrData from '~/data/attr/AttrData';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import RoleVo from '~/data/player/RoleVo';
import stanceData from '~/data/stanceData';
import { useStores } from '~/data/stores';
import TeamVo from '~/data/vo/TeamVo';
import { recipes } from '../../../world/accounts/recipes';
import { emptyPlayer } from '../../../world/player';
import { powerOf } from '../../../world/power';
import { tables } from '../../../world/tables';
import { teamOf } from '../../../world/team';

/**
 * Taken before a test replaces it, so that afterAll can put the same object back.
 */
const { roleVo } = gameRoleDataManager;
// The clone keeps whatever addData does to its argument away from the shared `tables`.
beforeAll(() => modelData.addData(structuredClone(tables)));
afterAll(() => {
  useStores();
  gameRoleDataManager.roleVo = roleVo;
  packageData.matchLogin({});
  stanceData.initStanceList();
  stanceData.initAideHeroVoList();
});

test.each(['new', 'guide', 'mid', 'late', 'max'])(
  'the client counts the same power for %s as the server',
  async name => {
    const me = emptyPlayer(name, 1, 1, 0);
    recipes[name]!(me);
    gameRoleDataManager.roleVo = new RoleVo();
    gameRoleDataManager.roleVo.setPlayerInfo(me);
    packageData.matchLogin({});
    packageData.matchLogin(me);
    stanceData.initStanceList(me.stanceList);
    stanceData.initAideHeroVoList(me.aideHeroIdList);
    // What the stores of other features keep
    const team = TeamVo.coverTeamObj2TeamVo(teamOf(me));
    const others: { [name: string]: object } = {
      PlayerTitleData: me,
      SummonData: { magicTrainData: me.own.training },
      AssistantData: me,
      heroContractData: { heroContractList: team.deedVoList },
      fightBeastData: { petList: team.petVoList },
      TalentTreeData: { talentList: team.talentVoList },
      LawMasterData: {
        equipMatrixStone: me.equipMatrixStone,
        findStoneVoById: (id: number) => team.equipMatrixStoneVoArray.find(stone => stone?.id === id),
      },
    };
    // A store that isn't listed above gives undefined.
    useStores(store => others[store]);

    const own = attrData.buildTeamVo();
    expect(attrData.getCountPower(own)).toBe(powerOf(me));
    // Equality alone would also hold if both sides came to 0, as getCountPower does for a team
    // without heroes.
    expect(own.countPower).toBeGreaterThan(0);
    expect(attrData.teamVo).toBe(own);
  },
);
