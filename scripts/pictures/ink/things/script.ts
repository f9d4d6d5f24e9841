import { clamp, noise } from '../noise.ts';
import { letterOf } from './letters.ts';

const { floor, hypot, min } = Math;

/** A flat pattern: distance to the nearest drawn line. */
export type Pattern = (across: number, down: number) => number;

/** Straight strokes, each given by its two ends. */
export const strokes =
  (ends: readonly number[], thickness: number): Pattern =>
  (across, down) => {
    let nearest = 9;
    for (let at = 0; at < ends.length; at += 4) {
      const [ax = 0, ay = 0, bx = 0, by = 0] = ends.slice(at, at + 4);
      const [dx, dy] = [bx - ax, by - ay];
      const share = clamp(((across - ax) * dx + (down - ay) * dy) / (dx * dx + dy * dy));
      nearest = min(nearest, hypot(across - ax - share * dx, down - ay - share * dy));
    }
    return nearest - thickness;
  };

/** Psalm 23, for sheets of which nobody knows what stood there. */
export const psalm =
  'ΚΥΡΙΟΣΠΟΙΜΑΙΝΕΙΜΕΚΑΙΟΥΔΕΝΜΕΥΣΤΕΡΗΣΕΙΕΙΣΤΟΠΟΝΧΛΟΗΣΕΚΕΙΜΕΚΑΤΕΣΚΗΝΩΣΕΝΕΠΙΥΔΑΤΟΣΑΝΑΠΑΥΣΕΩΣΕΞΕΘΡΕΨΕΝΜΕΤΗΝΨΥΧΗΝΜΟΥΕΠΕΣΤΡΕΨΕΝΩΔΗΓΗΣΕΝΜΕΕΠΙΤΡΙΒΟΥΣΔΙΚΑΙΟΣΥΝΗΣΕΝΕΚΕΝΤΟΥΟΝΟΜΑΤΟΣΑΥΤΟΥΕΑΝΓΑΡΚΑΙΠΟΡΕΥΘΩΕΝΜΕΣΩΣΚΙΑΣΘΑΝΑΤΟΥΟΥΦΟΒΗΘΗΣΟΜΑΙΚΑΚΑΟΤΙΣΥΜΕΤΕΜΟΥΕΙΗΡΑΒΔΟΣΣΟΥΚΑΙΗΒΑΚΤΗΡΙΑΣΟΥΑΥΤΑΙΜΕΠΑΡΕΚΑΛΕΣΑΝΗΤΟΙΜΑΣΑΣΕΝΩΠΙΟΝΜΟΥΤΡΑΠΕΖΑΝΕΞΕΝΑΝΤΙΑΣΤΩΝΘΛΙΒΟΝΤΩΝΜΕΕΛΙΠΑΝΑΣΕΝΕΛΑΙΩΤΗΝΚΕΦΑΛΗΝΜΟΥΚΑΙΤΟΕΛΕΟΣΣΟΥΚΑΤΑΔΙΩΞΕΤΑΙΜΕΠΑΣΑΣΤΑΣΗΜΕΡΑΣΤΗΣΖΩΗΣΚΑΙΤΟΚΑΤΟΙΚΕΙΝΜΕΕΝΟΙΚΩΚΥΡΙΟΥΕΙΣΜΑΚΡΟΤΗΤΑΗΜΕΡΩΝ';

/** Isaiah 61, from which Jesus reads in Nazareth. */
export const isaiah =
  'רוח אדני יהוה עלי יען משח יהוה אתי לבשר ענוים שלחני לחבש לנשברי לב לקרא לשבוים דרור ולאסורים פקח קוח לקרא שנת רצון ליהוה ויום נקם לאלהינו לנחם כל אבלים לשום לאבלי ציון לתת להם פאר תחת אפר שמן ששון תחת אבל מעטה תהלה תחת רוח כהה וקרא להם אילי הצדק מטע יהוה להתפאר ובנו חרבות עולם שממות ראשנים יקוממו וחדשו ערי חרב שממות דור ודור ועמדו זרים ורעו צאנכם ובני נכר אכריכם וכרמיכם ואתם כהני יהוה תקראו משרתי אלהינו יאמר לכם חיל גוים תאכלו ובכבודם תתימרו תחת בשתכם משנה וכלמה ירנו חלקם לכן בארצם משנה יירשו שמחת עולם תהיה להם';

export interface Script {
  /**
   * In capitals; where it doesn't fill the place, the rest stays free. Where Greek words are given
   * apart, none is broken off at the end of a line.
   */
  text?: string;
  /** Edges of the place for it: left, top, right, bottom. */
  column: readonly [left: number, top: number, right: number, bottom: number];
  /** Into how many columns the place is divided, and the space between them. */
  columns?: number;
  gutter?: number;
  /** From one line to the next. */
  line: number;
  /** Height of the letters as a share of the line. */
  size?: number;
  /** Half the breadth of a stroke in steps of the letters' grid; large letters need less. */
  weight?: number;
  /** How unequal the letters are, from 0. */
  uneven?: number;
}

interface Written {
  /** Where the letter begins in its line, counted in steps of the letters' grid. */
  from: number;
  width: number;
  drawn: Pattern;
}

const isHebrew = (text: string) => /[א-ת]/.test(text);

/** Divides a text into lines of this width. */
function linesOf(text: string, width: number): Written[][] {
  const lines: Written[][] = [[]];
  let from = 0;
  for (const word of text.includes(' ') ? text.split(/(?<= )/) : text) {
    const letters = [...(isHebrew(text) ? word : word.trim())].map(letterOf);
    const long = letters.reduce((sum, letter) => sum + letter.width + 2.4, 0);
    if (from + long - 2.4 > width) {
      lines.push([]);
      from = 0;
    }
    for (const letter of letters) {
      const ends = letter.lines.flatMap((points) =>
        points.slice(1).flatMap((end, index) => [...(points[index] ?? end), ...end]),
      );
      lines.at(-1)?.push({ from, width: letter.width, drawn: strokes(ends, 0) });
      from += letter.width + 2.4;
    }
  }
  return lines;
}

/** As scribes wrote: Greek without gaps between the words, Hebrew from right to left. */
export function script(look: Script): Pattern {
  const { text = psalm, column, columns = 1, gutter = 0.1 } = look;
  const { line, size = 0.5, weight = 0.7, uneven = 0 } = look;
  const [left, top, right, bottom] = column;
  const pitch = (right - left + gutter) / columns;
  const step = (line * size) / 8;
  const lines = linesOf(text, (pitch - gutter) / step);
  const perColumn = Math.round((bottom - top) / line);
  const backwards = isHebrew(text);
  return (across, down) => {
    const row = floor((down - top) / line);
    if (row < 0 || row >= perColumn) return 1;
    const start = backwards ? right - across : across - left;
    const place = clamp(floor((start + gutter / 2) / pitch), 0, columns - 1);
    const along = (start - place * pitch) / step;
    const letter = lines[place * perColumn + row]?.find(
      ({ from, width }) => along > from - 1.2 && along < from + width + 1.2,
    );
    if (!letter) return 1;
    const { from, width, drawn } = letter;
    const grown = 1 + uneven * noise(from, row, 3);
    const x = backwards ? from + width - along : along - from;
    const y = (down - top - row * line) / step - 4 * uneven * noise(from, row, 7);
    return (drawn(x / grown, y / grown) * grown - weight) * step;
  };
}
