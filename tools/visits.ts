import { readFileSync } from 'node:fs';
import { parse } from '@babel/parser';

/**
 * After a wait the person may be elsewhere. So what tells them something or moves on then goes through their visit to
 * the place where it began: `visit.goOn(() => showAlert(...))`. Seen are waits in the same function, `then` and the like,
 * and timers.
 */
const MOVES = ['open', 'push', 'returnTo', 'goBack', 'goHome', 'closePage'];
const NAVIGATION = /^(navigate|push|replace|popTo|popToTop|pop|goBack|reset|dispatch)$/;
const LATER = /^(then|catch|finally|setTimeout|onSuccess|onError)$/;

/** Here there is no place to come back to. */
const FREE = [
  // What concerns the whole app.
  'src/app/',
  'src/kit/',
  // The phone's own question stood in front until now.
  'src/device/permissions/',
  // It leads home from wherever they are.
  'src/features/account/settings/useLogout.ts',
];

type Node = { type: string; start: number; end: number; loc: { start: { line: number } }; [field: string]: unknown };

const isNode = (value: unknown): value is Node => value instanceof Object && 'type' in value && 'start' in value;

/** In the order in which they are written, which is that in which they happen. */
const partsOf = (node: Node) =>
  Object.values(node)
    .flat()
    .filter(isNode)
    .sort((a, b) => a.start - b.start);

const nameOf = (node: unknown): string => {
  if (!isNode(node)) return '';
  if (node.type === 'Identifier') return String(node.name);
  return /^(Optional)?MemberExpression$/.test(node.type) ? nameOf(node.property) : '';
};

const isFunction = (node: unknown): node is Node & { body: Node } =>
  isNode(node) && /^(ArrowFunctionExpression|Function\w+|\w+Method)$/.test(node.type);

const waits = (node: Node): boolean =>
  node.type === 'AwaitExpression' || partsOf(node).some((part) => !isFunction(part) && waits(part));

const leaves = (node: unknown): boolean => {
  if (!isNode(node)) return false;
  if (node.type === 'BlockStatement') return leaves((node.body as Node[]).at(-1));
  if (node.type === 'IfStatement') return leaves(node.consequent) && leaves(node.alternate);
  return /^(Return|Throw|Break|Continue)Statement$/.test(node.type);
};

export const lateMoves = (file: string, code = readFileSync(file, 'utf8')) => {
  if (FREE.some((path) => file.startsWith(path)) || !/showAlert|routes\/moves|navigation|toast/i.test(code)) return [];
  const program = parse(code, { sourceType: 'module', plugins: ['typescript', 'jsx'] }).program as unknown as Node;
  let found: string[] = [];

  const moves = new Set(['showAlert']);
  for (const part of program.body as Node[]) {
    if (part.type !== 'ImportDeclaration' || !/routes\/moves$/.test(String((part.source as Node).value))) continue;
    for (const { imported, local } of part.specifiers as { imported: Node; local: Node }[]) {
      if (MOVES.includes(nameOf(imported))) moves.add(nameOf(local));
    }
  }

  const isMove = (node: unknown): boolean => {
    if (!isNode(node)) return false;
    const name = nameOf(node);
    if (node.type === 'Identifier') return moves.has(name);
    const owner = node.object as Node;
    if (nameOf(owner) === 'navigation') return NAVIGATION.test(name);
    return name === 'show' && /toast/i.test(code.slice(owner.start, owner.end));
  };

  const report = ({ loc }: Node) =>
    found.push(`${file}:${loc.start.line}: after a wait they may be elsewhere: visit.goOn(() => ...)`);

  /** What a later moment calls. */
  const walkLater = (node: Node) => {
    if (isMove(node)) report(node);
    else if (isFunction(node)) walk(node.body, true);
    else walk(node, true);
  };

  /** The function around, and the names of all. */
  let own = '';
  const names = new Map<Node, string>();

  /** Whether there has been a wait when it ends. */
  const walk = (node: Node, isLate: boolean): boolean => {
    if (isFunction(node)) {
      const around = own;
      own = names.get(node) ?? '';
      walk(node.body, false);
      own = around;
      return isLate;
    }
    if (isFunction(node.init)) names.set(node.init, nameOf(node.id));
    if (node.type === 'IfStatement' || node.type === 'ConditionalExpression') {
      const tested = walk(node.test as Node, isLate);
      const ways = [node.consequent, node.alternate].map((way) => {
        const isWayLate = isNode(way) ? walk(way, tested) : tested;
        return isWayLate && !leaves(way);
      });
      return ways.some(Boolean);
    }
    if (/^(For|While|DoWhile)/.test(node.type) && waits(node)) isLate = true;
    if (node.type === 'ObjectProperty' && LATER.test(nameOf(node.key)) && isNode(node.value)) {
      walkLater(node.value);
      return isLate;
    }
    const isCall = /^(Optional)?CallExpression$/.test(node.type);
    const isLater = isCall && LATER.test(nameOf(node.callee));
    for (const part of partsOf(node)) {
      if (isLater && part !== node.callee) walkLater(part);
      else isLate = walk(part, isLate);
    }
    if (isCall && isMove(node.callee)) {
      if (isLate) report(node);
      else if (own) moves.add(own);
    }
    // Who has asked that at this moment may go on.
    if (isCall && nameOf(node.callee) === 'isInFront') {
      own = '';
      return false;
    }
    return isLate || node.type === 'AwaitExpression';
  };

  // Each time it knows more of the file's functions that tell or move.
  for (let known = 0; known < moves.size; ) {
    known = moves.size;
    found = [];
    walk(program, false);
  }
  return found;
};
