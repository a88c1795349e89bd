/*
 * Declares types only, so nothing here exists at run time. Some makes the fields of a wire message
 * optional except the named key: a value object may count on that key and needs a default for the
 * rest.
 */
import type * as wire from '~/net/messages.generated';

/** The server's records as the value objects read them. Rewards and previews carry only some of the fields. */
type Some<Message, Needed extends keyof Message> = Partial<Message> & Pick<Message, Needed>;

export type ItemRecord = Some<wire.BackpackItemVo, 'itemId'>;
export type GeneralRecord = Some<wire.GeneralVo, 'generalXmlId'>;
export type EquipmentRecord = Some<wire.EquipmentVo, 'equipmentId'>;
export type RuneRecord = Some<wire.RuneVo, 'xmlId'>;
export type GemRecord = Some<wire.GemVo, 'xmlId'>;
export type RelicRecord = Some<wire.RelicVo, 'xmlId'>;
export type MagicRecord = Some<wire.MagicVo, 'xmlId'>;
export type DragonBallRecord = Some<wire.DragonBallVo, 'xmlId'>;
export type MagicWeaponRecord = Some<wire.MagicWeaponVo, 'xmlId'>;
export type MatrixStoneRecord = Some<wire.MatrixStoneVo, 'xmlId'>;
export type ContractRecord = Some<wire.DeedVo, 'xmlId'>;
export type TalentRecord = Some<wire.TalentVo, 'talentId'>;
export type PetRecord = Some<wire.PetVo, 'petId'>;
export type StanceRecord = Some<wire.StanceVo, 'location'>;
export type TaskRecord = Some<wire.TaskVo, 'taskId'>;
/**
 * Not even an id is certain in this record or the two after it, so a reader needs a default for
 * each field it uses.
 */
export type ChatRecord = Partial<wire.ChatInfoVo>;
export type TeamRecord = Partial<wire.TeamObj>;
export type BattleGeneralRecord = Partial<wire.BattleGeneralObj>;
/**
 * Taken over whole, with the fields as the wire message declares them.
 */
export type MagicTrainRecord = wire.MagicTrainInfo;
