/*
 * Shows one album at a time: its count, its bar, its reward box and its rows. Enabling the page
 * and picking another tab both lead to `choose`, which first sets the tab, the dots and the box,
 * then counts what was collected, and last hands the rows to the list. A grade becomes a head row
 * followed by lines of things, so both sorts of row share one array. Closing asks the main city to
 * refresh its red mark.
 */
import type { Album } from '~/data/lookups/catalogue';
import modelData from '~/data/modelData';
import { Component, type Label, type Node, type ProgressBar, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import Lang from '~/words/Lang';
import type CollectMapBox from './CollectMapBox';
import { collected } from './collection';
import type NewCollectMapItem from './NewCollectMapItem';
import type { AlbumRow } from './NewCollectMapItem';

const HEROES = 2;
const PER_ROW = 5;
const albums: readonly Album[] = [1, 2, 3, 4];
/** What the album calls each kind's progress, and the kind of its things. */
const captions = [Lang[100767], Lang[100768], Lang[103128], Lang[105199]];
const types = [3, 4, 9, 13];

/** All that can be collected, and what the player ever had of it. */
export default class CollectMapUI extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  progressT!: Label;
  bar!: ProgressBar;
  box!: CollectMapBox;
  list!: tableView<NewCollectMapItem>;
  album: Album = HEROES;

  init(): void {}

  onEnable(): void {
    this.choose(HEROES);
  }

  onClickToggleHandler(_event: unknown, album: number): void {
    // Choosing the album that is already open changes nothing, so the list isn't built again.
    if (album !== this.album) this.choose(album as Album);
  }

  private choose(album: Album): void {
    this.album = album;
    commonUtil.resetToggleState(albums.length, this.tabs, album);
    this.refreshState();
    this.box.init(this);

    const had = new Set(collected(album));
    const grades = modelData.getAlbum(album);
    // One entry of each grade is left out of the total: grades with 6 and 4 entries count 5 + 3 =
    // 8.
    const total = grades.reduce((sum, grade) => sum + grade.length - 1, 0);
    this.progressT.string = `${captions[album - 1]} ${had.size}/${total}`;
    // An album without things leaves the bar empty instead of dividing by zero.
    this.bar.progress = total ? had.size / total : 0;

    const rows: AlbumRow[] = grades.flatMap((grade, place) => {
      const things = grade.flatMap(({ vo }) => (vo ? [vo.xmlInfo] : []));
      const owned = things.filter(({ id }) => had.has(id)).length;
      // Twelve things give three lines, of 5, 5 and 2.
      const lines = Array.from({ length: Math.ceil(things.length / PER_ROW) }, (_, i) => ({
        things: things.slice(i * PER_ROW, (i + 1) * PER_ROW),
      }));
      // The place in the array tells the stars, so the order of the grades matters: the first has
      // 7, the second 6.
      return [{ star: 7 - place, owned, of: things.length }, ...lines];
    });
    // Albums count from 1 and arrays from 0, so album 3 takes the type 9.
    this.list.show({ array: rows, type: types[album - 1]! });
  }

  /** Whose box can be taken. */
  refreshState(): void {
    // The dots follow the order of `albums`. The first two albums use one lookup, the others the
    // second.
    this.dots.forEach((dot, i) => {
      const album = albums[i]!;
      dot.active =
        album <= HEROES
          ? modelData.getFieldGuideByType(album, true)
          : modelData.getFieldGuideOfRelic(album, true);
    });
  }

  afterClose(): void {
    gameContext.mainCity?.refreshCollectMapRed?.();
  }
}
