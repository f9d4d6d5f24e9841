interface ReaderPage {
  evaluate<Result>(look: () => Result): Promise<Awaited<Result>>;
}

/**
 * Turns the page from the chapter that is shown to the last one. Says how far each reaches to the right:
 * where no line may break, words run off the page without making it wider.
 */
export async function chapterWidths(page: ReaderPage): Promise<Map<string, number>> {
  const widths = new Map<string, number>();
  for (;;) {
    const { chapter, width, isLast } = await page.evaluate(measureChapter);
    widths.set(chapter, width);
    if (isLast) return widths;
  }
}

/** In the page, or in the frame that stands in it. Turns to the next chapter. */
async function measureChapter() {
  const { document } = frames[0] ?? window;
  const frame = () => new Promise(requestAnimationFrame);
  // A chapter grows to its full length once its first page stands.
  for (let height = 0; height !== document.body.scrollHeight; ) {
    height = document.body.scrollHeight;
    for (let count = 0; count < 3; count += 1) await frame();
  }
  const controls = document.querySelector('.chapter-controls') as HTMLElement;
  const chapter = controls.children[1]?.ariaLabel ?? '';
  const lines = [...document.querySelectorAll('.scripture .verse-words')].flatMap((words) =>
    [...words.getClientRects()].map((line) => Math.floor(line.right)),
  );
  const width = Math.max(document.documentElement.scrollWidth, ...lines);
  const next = controls.lastElementChild as HTMLButtonElement;
  const isLast = next.disabled;
  next.click();
  while (!isLast && controls.children[1]?.ariaLabel === chapter) await frame();
  return { chapter, width, isLast };
}
