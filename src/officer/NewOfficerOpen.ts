/*
 * Shows the first title with its rights and sends the request for a promotion. The badge and text
 * are filled once on load, while the guiding hand is put up and taken away each time the panel is
 * enabled and disabled.
 */
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import taskData, { OFFICER_TASK } from '~/data/stores/TaskData';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { rise } from './promotion';
import type TitleBadge from './TitleBadge';

/** The road of kings begins: gives the first title. */
export default class NewOfficerOpen extends Component {
  badge!: TitleBadge;
  rights!: Label;
  go!: Node;

  init(): void {}

  onLoad(): void {
    const first = modelData.getTitlesById(1);
    if (!first) return;
    this.badge.show(first);
    this.rights.string = first.decList.join('\n');
  }

  onEnable(): void {
    this.refreshGuide();
  }
  onDisable(): void {
    taskData.newTask?.removeHand(this);
  }

  refreshGuide(): void {
    // The hand points at the button only while the officer task is first among the ordinary ones.
    if (taskData.ordinaryTask[0]?.taskId === OFFICER_TASK)
      taskData.newTask?.refreshHand(this, undefined, this.go, 1, Lang[101927]);
  }

  btn_go(): void {
    act(this, {
      send: ['promoteTitle'],
      // The items are received first, then rise gets the whole answer, and the officer panel opens
      // after both.
      ok: body => {
        globalManager.receiveAndShow(body.itemVoList, true);
        rise(body);
        uicreator.showNewOfficer();
      },
      redraw: () => gameContext.closePanel(this.node),
    });
  }
}
