/*
 * Lays out the server choice: groups on the left, servers on the right and a legend of the state
 * lamps below. The right side holds two views in one place, the recommended server with the
 * player's own servers, and the list of a chosen group.
 */
import { prefab } from '~/engine';
import newSelectSerUI from '~/login/newSelectSerUI';
import { column, label, list, modal, row, skin, sprite, tapArea } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Stretches both right-hand views over the same area, so the class must show one and hide the
 * other.
 */
const everywhere = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * A lamp with its meaning. Grey text is set just when a style is given, which here is the third
 * entry; the other two take their colour from the quality. Trimming drops spaces around the words
 * that would upset the gap.
 */
const legend = (lamp: string, text: string, quality?: number, style?: number) =>
  row<newSelectSerUI>(
    { gap: 6 },
    sprite('', `selectSer:${lamp}`),
    label('', text.trim(), { size: 20, quality, style, color: style ? 0xb5b4af : undefined }),
  );

/**
 * The own list and the group list draw with the same selectSerRightItem prefab, so a change to
 * that row shows in both. The noRoleT text floats over the own list at a fixed height, and suits
 * an empty list.
 */
export default prefab(
  newSelectSerUI,
  modal(
    '选择服务器',
    { w: 600, h: 860, pad: [52, 20, 20, 20] },
    row(
      { grow: 1, gap: 12, align: 'stretch' },
      skin('panelInset', { w: 172, pad: 8 }, list('groupList', 'module/selectSer/selectSerLeftItem')),
      skin(
        'panelInset',
        { grow: 1, pad: 10 },
        column(
          { grow: 1 },
          column(
            { name: 'recommendNode', at: everywhere, gap: 10 },
            tapArea(
              '',
              'chooseRecommended',
              {},
              skin(
                'cardLight',
                { dir: 'row', h: 84, pad: [0, 18], gap: 12, align: 'center' },
                sprite('recommendState', 'selectSer:green'),
                label('recommendName', '', { size: 24 }),
              ),
            ),
            label('', '我的角色', { size: 20, quality: 5, margin: [8, 6, 0, 6] }),
            list('ownList', 'module/selectSer/selectSerRightItem'),
            label('noRoleT', '还没有角色。选一个服务器，开始旅途吧！', {
              size: 20,
              wrap: true,
              align: 'center',
              at: { left: 20, right: 20, top: 220 },
            }),
          ),
          list('serverList', 'module/selectSer/selectSerRightItem', { at: everywhere }),
        ),
      ),
    ),
    row(
      { justify: 'center', gap: 36, h: 28 },
      legend('green', Lang[103002], 2),
      legend('red', Lang[103003], 7),
      legend('grep', Lang[103004], 0, 13),
    ),
  ),
);
