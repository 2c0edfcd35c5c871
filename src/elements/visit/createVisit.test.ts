import { createVisit } from './createVisit';

const begin = () => {
  const place = createVisit();
  const seen: string[] = [];
  const leave = () => seen.push('closed');
  const show = (isInFront: boolean) => place.update({ isInFront, leave });
  show(true);
  return { ...place, seen, show };
};

test('what is to be told waits until the place is in front again, and is dropped with the visit', () => {
  const { visit, seen, show, end } = begin();
  visit.goOn(() => seen.push('at once'));
  show(false);
  visit.goOn(() => {
    seen.push('waited');
    // Another page opens.
    show(false);
  });
  visit.goOn(() => seen.push('waited longer'));
  expect(seen).toEqual(['at once']);
  show(true);
  expect(seen).toEqual(['at once', 'waited']);
  show(true);
  expect(seen).toEqual(['at once', 'waited', 'waited longer']);
  show(false);
  visit.goOn(() => seen.push('never'));
  end();
  show(true);
  visit.goOn(() => seen.push('never'));
  expect(seen).toHaveLength(3);
});

test('work that comes to its next step after the visit ends there, and closes no later opening', () => {
  const { visit, seen, end } = begin();
  visit.check();
  expect(visit.signal.aborted).toBe(false);
  end();
  expect(visit.check).toThrow();
  expect(visit.signal.aborted).toBe(true);
  visit.close();
  expect(seen).toEqual([]);
});

test('while something is saved only the work itself closes the window', () => {
  const { visit, seen, requestClose } = begin();
  const release = createVisit(visit).visit.hold();
  expect(requestClose()).toBe(false);
  visit.close();
  expect(seen).toEqual(['closed']);
  release();
  expect(requestClose()).toBe(true);
});

test('work in a window closes it through the window’s own wish, although it was held all around', () => {
  const { visit, seen, requestClose } = begin();
  const inner = createVisit(visit);
  inner.update({ isInFront: true, leave: requestClose });
  inner.visit.hold();
  inner.visit.close();
  expect(seen).toEqual(['closed']);
});
