/** A friend, as lists of players show one. */
export default class FriendVo {
  playerId = 0;
  nick = '';
  headImg = 0;
  level = 0;
  sex = 1;
  country = 1;

  init(record: { userId: number; userName?: string; headIcon?: number; level?: number }): void {
    this.playerId = record.userId;
    this.nick = record.userName ?? '';
    this.headImg = record.headIcon ?? 0;
    this.level = record.level ?? 0;
  }
}
