import { stores } from '~/data/callStore';
import type ChatVo from '~/data/vo/ChatVo';
import type { getAltarInfoBack, getMysteriousInfoBack, TaskVo } from '~/net/messages.generated';

/** What the city asks of the features' stores. */
interface Neighbours {
  CustomVipGiftData: { giftData?: { price?: number } };
  HeroKingData: { isFirstInGame?: boolean; _data?: { status?: number } };
  WildBossData: {
    forhelpdata: { sumTimes?: number };
    /** Heroes who can be recruited. */
    zhengzhaoData: readonly unknown[];
    vipLimitEndTime: number;
    isOpen: boolean;
  };
  altarData: {
    altarInfo?: getAltarInfoBack;
    taskList: readonly TaskVo[];
    /** Experience for the boxes of a level. */
    getBoxExp(type: number, level: number): { box1exp: number; box2exp: number } | undefined;
    /** Calls when the altar is known: at once, or with the server's answer. */
    getAltarInfoRequest(known: () => void): void;
  };
  chatData: { chatList: ChatVo[]; newMsgList: ChatVo[] };
  legionData: { crossCorpsBattleInfo?: object };
  moneyWingsData: { getActiveStatus(): number };
  rankMainData: {
    empowermentList: readonly boolean[];
    judgeIsRedMainCity(group: number): boolean;
    judgeRedAll(): boolean;
  };
}

export type Mystery = Partial<getMysteriousInfoBack>;

/** A feature's store. It may be missing, and so may all that it offers. */
export const neighbour = <N extends keyof Neighbours>(name: N): Partial<Neighbours[N]> | undefined =>
  stores.find(name) as Partial<Neighbours[N]> | undefined;
