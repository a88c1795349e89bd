/** How a store makes and changes its entries from the server's records. */
export interface StoreRules<Entry, Data> {
  /** What an entry is found by. */
  key(entry: Entry): number;
  /** The key of the entry that a record speaks of. */
  keyOf(record: Data): number;
  /** A new entry, or nothing when the record cannot be used. */
  make(record: Data): Entry | undefined;
  /** Brings an entry that is held already up to a newer record. */
  change(entry: Entry, record: Data): void;
}

/** A list that is also found by key. */
export type Listed<Entry> = Entry[] & { readonly dic: ReadonlyMap<number, Entry> };

/** Things in the order of their arrival, found by key. An entry stays the same object while records change it. */
export class Store<Entry, Data> {
  readonly dic = new Map<number, Entry>();
  /** All entries; in its `dic` the same by key. */
  readonly list: Listed<Entry> = Object.defineProperty([] as never, 'dic', { value: this.dic });
  /** What else happens when something new comes in. */
  added?: (entry: Entry) => void;

  constructor(private readonly rules: StoreRules<Entry, Data>) {}

  readonly find = (key: number): Entry | undefined => this.dic.get(key);

  /** Starts anew with these records. */
  readonly fill = (records: readonly Data[] = []): void => {
    this.list.length = 0;
    this.dic.clear();
    for (const record of records) this.add(record);
  };

  /** Takes a record of something new, or of a change to what is held. */
  readonly add = (record: Data): Entry | undefined => {
    const held = this.find(this.rules.keyOf(record));
    if (held) {
      this.rules.change(held, record);
      return held;
    }
    const entry = this.rules.make(record);
    if (entry) this.put(entry);
    return entry;
  };

  /** Takes in an entry that was made elsewhere. */
  put(entry: Entry): void {
    this.list.push(entry);
    this.dic.set(this.rules.key(entry), entry);
    this.added?.(entry);
  }

  readonly remove = (key: number): Entry | undefined => {
    const entry = this.find(key);
    if (!entry) return undefined;
    this.list.splice(this.list.indexOf(entry), 1);
    this.dic.delete(key);
    return entry;
  };

  /** Brings the store to just these records, keeping the objects that are in both. */
  readonly match = (records: readonly Data[] = []): void => {
    const kept = new Set(records.map(record => this.rules.keyOf(record)));
    for (const key of [...this.dic.keys()]) if (!kept.has(key)) this.remove(key);
    for (const record of records) this.add(record);
  };
}
