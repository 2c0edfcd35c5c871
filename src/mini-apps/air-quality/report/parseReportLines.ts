export type ReportLine = { kind: 'heading' | 'bullet' | 'paragraph'; text: string };

const RULES = ['', '---', '—'];
const HEADING = /^\*\*[^*]+\*\*$/;
const BULLET = /^(?:[•*-]|\d+[.)])\s+/;

const parseLine = (line: string): ReportLine => {
  if (HEADING.test(line) && !line.includes(':')) return { kind: 'heading', text: line.replaceAll('**', '') };
  if (BULLET.test(line)) {
    const text = line.replace(/^[•*-]\s+/, '').replace(/^\d+[.)]\s+/, '');
    return { kind: 'bullet', text };
  }
  return { kind: 'paragraph', text: line.replaceAll('**', '') };
};

/** Parses the few Markdown marks that the assistant uses. Any others stay in the text. */
export const parseReportLines = (text: string) =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => !RULES.includes(line))
    .map(parseLine);
