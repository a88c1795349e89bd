import platformHelper from '~/channels/platformHelper';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import { order, up } from '~/data/kit/order';
import legionData from '~/data/stores/legionData';
import { Component, type EditBox, type Node } from '~/engine';
import type { CorpsVo } from '~/net/messages.generated';
import { type Action, act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type LegionApplyForItem from './LegionApplyForItem';
import type { Named } from './LegionNaming';

const JOINED = 1;
const APPLIED = 2;
/** Too few diamonds. */
const SHORT = -1000;
/** Results that only a new try with other words can change. */
const OTHER_WORDS = new Set([-1, -2, -3, -4, -99, -5000]);

/** Small legions first, and of these the emptiest. */
const byNeed = order<CorpsVo>(
  up(({ level }) => level),
  up(({ memberNum }) => memberNum),
);

/**
 * Legions to choose from, for who has none. However the player comes into one, accepted by others or by himself, this
 * panel is closed with the news of it and leads into the hall.
 */
export default class LegionApplyForUI extends Component {
  readonly topBar = 'common_legion';
  search!: EditBox;
  tableView!: tableView<LegionApplyForItem>;
  empty!: Node;
  /** Answers that have come: where the first one, without any words, is empty there is nothing to tell. */
  private count = 0;

  start(): void {
    // Those of the last time, if there was one
    if (legionData.corpsList.length) this.draw();
    this.findCorpsRequest();
  }

  afterClose(): void {
    if (gameRoleDataManager.roleVo.corpsId) uicreator.showLegionInUI();
  }

  /** Legions with these words in their name; all without any. */
  findCorpsRequest(): void {
    act(this, {
      send: ['findCorps', { name: this.search.string.trim() }],
      ok: ({ corpsVoList }) => {
        this.count++;
        if (corpsVoList.length) legionData.corpsList = corpsVoList.toSorted(byNeed);
        else if (this.count > 1) {
          uicreator.showToast(Lang[101661]);
          if (this.isValid) this.search.string = '';
        }
      },
      redraw: () => this.draw(),
    });
  }

  draw(): void {
    const array = legionData.corpsList;
    this.tableView.show({ array, fatherUI: this });
    this.empty.active = !array.length;
  }

  editingDidEnded(): void {
    platformHelper.inputMsg();
  }

  /** Sends what may bring the player into a legion. */
  private enter<R extends 'joinCorps' | 'fastJoinCorps' | 'createCorps'>(
    action: Action<R>,
    button?: number,
  ): void {
    const { check, ok, failed } = action;
    act(
      this,
      {
        ...action,
        check: () => {
          const objection = check?.();
          legionData.isAsked = objection === undefined;
          return objection;
        },
        ok: (body, reply) => {
          legionData.isAsked = false;
          ok?.(body, reply);
        },
        failed: (result, body) => {
          legionData.isAsked = false;
          failed?.(result, body);
        },
      },
      button,
    );
  }

  /** The result tells whether one is in or has applied: the list may be old. */
  join({ corpsId, lvLimit }: CorpsVo): void {
    this.enter(
      {
        check: () => (gameRoleDataManager.roleVo.level < lvLimit ? Lang[101651] : undefined),
        send: ['joinCorps', { corpsId }],
        good: [JOINED, APPLIED],
        ok: (_, { head: { result } }) => {
          if (result === APPLIED) legionData.upDataApplyInfo(corpsId);
          uicreator.showToast(result === APPLIED ? Lang[101652] : Lang[101653]);
        },
        redraw: () => this.tableView.reload(),
        toasts: {
          [-1]: Lang[101654],
          [-2]: Lang[101655],
          [-3]: Lang[101656],
          [-4]: Lang[101657],
          [-5]: Lang[101658],
          [-6]: Lang[101651],
        },
      },
      corpsId,
    );
  }

  fastJoin(): void {
    this.enter({
      send: ['fastJoinCorps'],
      good: [JOINED, APPLIED],
      ok: (_, { head: { result } }) => uicreator.showToast(result === APPLIED ? Lang[101669] : Lang[101668]),
      redraw: () => this.findCorpsRequest(),
      toasts: { [-1]: Lang[101656], [-2]: Lang[101670], other: Lang[101667] },
    });
  }

  create(): void {
    uicreator.showLegionCreatePanel(this.createCorpsRequest);
  }

  private createCorpsRequest = ({ name, icon, iconTitle }: Named): void => {
    this.enter({
      send: ['createCorps', { name, icon, iconTitle }],
      ok: () => uicreator.showToast(Lang[101662]),
      failed: result => {
        if (OTHER_WORDS.has(result) && this.isValid) this.create();
        if (result === SHORT) uicreator.showInsufficientPanel(ItemXmlId.GOLD);
      },
      toasts: {
        [-1]: Lang[101663],
        [-2]: Lang[101664],
        [-3]: Lang[101656],
        [-4]: Lang[101657],
        [-99]: Lang[101665],
        [-5000]: Lang[101666],
        [SHORT]: '',
        other: Lang[101667],
      },
    });
  };
}
