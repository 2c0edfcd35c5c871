import { sendReportsTo } from '@/platform/errorReports/reportError';
import { createVisit, resumeVisit, type Visit } from './createVisit';

const WINDOW = {};

const begin = (around?: Visit, window?: object) => {
  const owner = resumeVisit(around ?? createVisit().visit, window);
  const seen: string[] = [];
  const see = (what: string) => () => {
    seen.push(what);
  };
  const show = (isInFront: boolean) => {
    owner.update({ isInFront, leave: see('closed') });
    owner.proceed();
    jest.runAllTimers();
  };
  show(true);
  return { ...owner, seen, see, show };
};

beforeEach(() => {
  jest.useFakeTimers();
});

test('runWhenInFront waits while the page is covered, and drops its steps when the visit ends', () => {
  const { visit, seen, see, show, update, end } = begin();
  visit.runWhenInFront(see('at once'));
  show(false);
  visit.runWhenInFront(() => {
    seen.push('waited');
    // Another page opens.
    update({ isInFront: false });
  });
  visit.runWhenInFront(see('waited longer'));
  expect(seen).toEqual(['at once']);
  show(true);
  expect(seen).toEqual(['at once', 'waited']);
  show(true);
  expect(seen).toEqual(['at once', 'waited', 'waited longer']);
  show(false);
  visit.runWhenInFront(see('never'));
  end();
  show(true);
  visit.runWhenInFront(see('never'));
  expect(seen).toHaveLength(3);
});

test('reports a step that throws, and runs the next one', () => {
  const report = jest.fn();
  sendReportsTo(report);
  const { visit, seen, see, show } = begin();
  const bug = new TypeError('x is undefined');
  const fail = () => {
    throw bug;
  };
  visit.runWhenInFront(fail);
  show(false);
  visit.runWhenInFront(fail);
  visit.runWhenInFront(see('the next'));
  show(true);
  expect(seen).toEqual(['the next']);
  expect(report).toHaveBeenCalledWith(bug);
});

test('after the visit has ended, throwIfEnded throws and close does nothing', () => {
  const { visit, seen, see, end } = begin();
  visit.throwIfEnded();
  expect(visit.signal.aborted).toBe(false);
  end();
  expect(visit.throwIfEnded).toThrow();
  expect(visit.signal.aborted).toBe(true);
  visit.close(see('never'));
  expect(seen).toEqual([]);
});

test('a window closed by close() passes its remaining steps to the page below, in order', () => {
  const page = begin();
  const { visit, seen, show, end } = begin(page.visit, WINDOW);
  show(false);
  page.show(false);
  visit.runWhenInFront(page.see('waited'));
  visit.close(page.see('then'));
  visit.runWhenInFront(page.see('afterwards'));
  end();
  visit.runWhenInFront(page.see('later'));
  expect(seen).toEqual(['closed']);
  expect(page.seen).toEqual([]);
  page.show(true);
  expect(page.seen).toEqual(['waited', 'then', 'afterwards', 'later']);
});

test('a page drops its waiting steps when it is closed', () => {
  const around = begin();
  const { visit, see, seen, show, end } = begin(around.visit);
  show(false);
  visit.runWhenInFront(see('never'));
  visit.close();
  end();
  show(true);
  expect(seen).toEqual(['closed']);
});

test('a nested window keeps its visit while a page covers it, and ends with the outer window', () => {
  const outer = begin(undefined, WINDOW);
  const closed = begin(outer.visit, WINDOW);
  const inner = begin(outer.visit, WINDOW);
  inner.visit.getOrCreate('text', () => 'typed');
  closed.end();
  outer.show(false);
  closed.handleUnmount();
  inner.handleUnmount();
  inner.visit.runWhenInFront(inner.see('saved'));
  outer.show(true);
  const again = resumeVisit(outer.visit, WINDOW);
  expect(again.visit.getOrCreate('text', () => '')).toBe('typed');
  again.update({ isInFront: true });
  again.proceed();
  jest.runAllTimers();
  expect(inner.seen).toEqual(['saved']);
  expect(resumeVisit(outer.visit, WINDOW).visit).not.toBe(again.visit);
  outer.show(false);
  again.handleUnmount();
  outer.end();
  expect(again.visit.signal.aborted).toBe(true);
});

test('blockClosing keeps the user from closing the window, but not close()', () => {
  const { visit, seen, requestClose } = begin();
  const release = createVisit(visit).visit.blockClosing();
  expect(requestClose()).toBe(false);
  visit.close();
  expect(seen).toEqual(['closed']);
  release();
  expect(requestClose()).toBe(true);
});

test('close() in a nested window ignores its own block, and later steps run on the page', () => {
  const page = begin();
  const { visit, seen, requestClose, end } = begin(page.visit, WINDOW);
  const inner = createVisit(visit, WINDOW);
  inner.update({ isInFront: true, leave: requestClose });
  inner.visit.blockClosing();
  inner.visit.close();
  expect(seen).toEqual(['closed']);
  end();
  inner.end();
  inner.visit.runWhenInFront(page.see('saved'));
  expect(page.seen).toEqual(['saved']);
});
