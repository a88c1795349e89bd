/**
 * Tests begin on one Friday morning, whenever they are run: many modes and events have their days and hours.
 * `BEGIN=2027-01-03T22:30` plays them at another time.
 */
const begin = new Date(process.env.BEGIN ?? '2027-01-01T10:00').getTime();
const RealDate = Date;
const ahead = begin - RealDate.now();

class TestDate extends RealDate {
  constructor(...parts: []) {
    super(...((parts.length ? parts : [TestDate.now()]) as unknown as []));
  }

  static override now(): number {
    return RealDate.now() + ahead;
  }
}

// Test files that share a process share its clock, too
if (Date.name !== TestDate.name) globalThis.Date = TestDate as DateConstructor;
