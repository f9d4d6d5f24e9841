import type { Locator } from '@playwright/test';
import type { Opening, Stage } from './stage.ts';

export interface Chapter extends Opening {
  /** What its title card says instead of the title: a name and a line below. */
  card?: [name: string, line: string];
  play: (stage: Stage) => Promise<void>;
}

/**
 * What happens in the chapters of `introVideoChapters`, by title. Each brings its own beginning, so
 * one can be filmed anew by itself.
 */
export const script: Record<string, Chapter> = {
  Willkommen: {
    card: ['Brevanto NT', 'Ein Rundgang in vier Minuten'],
    path: '/?verse=jhn.1.1',
    async prepare(film) {
      await closeVerse(film);
      await film.frame.evaluate(() => window.scrollTo(0, 0));
    },
    async play(film) {
      await film.move(0.9, { window: { y: 330 } });
    },
  },
  'Start & Lesen': {
    path: '/?verse=jhn.14.1',
    async prepare(film) {
      await closeVerse(film);
      await screen(film, 'Start').click();
    },
    async play(film) {
      await film.curtainUp();
      film.say('Die Startseite weiß, wo du zuletzt gelesen hast.');
      await film.rest(3.6);
      await film.tap(button(film, /Johannes 14,1/), { at: 0.6 });
      await film.lift();
      await film.rest(2.6);
      await film.tap(button(film, 'Versauswahl schließen'));
      await film.lift();
      film.say('Wische nach links zum nächsten Kapitel.');
      await film.rest(1.8);
      await film.swipe({ x: 350, y: 330 }, { x: 130, y: 318 });
      await film.rest(3.6);
      film.say('Tippe einen Vers an: markieren, kopieren oder teilen.');
      await film.rest(0.5);
      await film.tap(film.app.locator('.reading-verse-text').first(), { line: 1, at: 0.4 });
      await film.lift();
    },
  },
  Lesekomfort: {
    path: '/?verse=jhn.5.3',
    async prepare(film) {
      await studyFrom(film, button(film, 'SN1: Textkritische Notiz zu Vers 3'), 190);
    },
    async play(film) {
      await film.curtainUp();
      film.say('Unter „Aa“ stellst du Schrift, Farben und Abstände ein.');
      await film.rest(1);
      await film.tap(button(film, 'Lesehilfe: Schrift vergrößern'));
      await film.lift();
      await film.rest(0.8);
      await film.scroll(180, film.app.getByRole('dialog'));
      await film.rest(0.6);
      await film.tap(button(film, 'Nacht'));
      await film.lift();
      await film.rest(0.8);
      await film.tap(button(film, 'Lesehilfe schließen'));
      await film.lift();
      await film.rest(1.2);
      film.say('Zwei Finger im Text ändern die Schriftgröße.');
      await film.rest(0.5);
      await film.pinch({ x: 270, y: 250 }, 110, 165);
      await film.rest(1.6);
      film.say('Am Griff ziehst du Studienfenster größer oder kleiner.');
      await film.tap(button(film, 'SN1: Textkritische Notiz zu Vers 3'));
      await film.lift();
      await film.rest(1);
      await film.drag(film.app.locator('.study-resize-handle'), { y: 210 });
      await film.lift();
    },
  },
  'Suche & Vergleich': {
    path: '/?verse=jhn.10.11',
    async prepare(film) {
      await closeVerse(film);
      await screen(film, 'Suche').click();
    },
    async play(film) {
      await film.curtainUp();
      film.say('Das letzte Wort musst du nicht zu Ende schreiben.');
      await film.rest(0.8);
      await film.tap(film.app.getByRole('combobox'), { at: 0.3 });
      await film.lift();
      await film.write('Brot des Leb');
      await film.rest(2.4);
      film.say('Alle gefundenen Wörter sind hervorgehoben.');
      await film.scroll(175);
      await film.rest(2.4);
      await film.tap(button(film, 'Johannes 6,48 im Kapitel lesen'));
      await film.lift();
      await film.rest(3);
      await film.turnTo({
        path: '/studium.html',
        room: 'computer',
        prepare: (page) => screen(page, 'Suche').click(),
      });
      film.say('Der Studienplatz am Computer hat eine größere Suche.');
      await film.rest(1.2);
      await film.tap(button(film, 'Wahrheit'), {
        opens: film.app.locator('.search-result-card').first(),
      });
      await film.lift();
      await film.near(film.app.locator('.search-screen form').first());
      await film.rest(2);
      await film.scroll(330);
      await film.rest(3);
      await film.turnTo({
        path: '/?verse=jhn.10.11',
        async prepare(page) {
          await closeVerse(page);
          await scrollTo(page, button(page, 'Aktionen für Vers 11 öffnen'), 62);
        },
      });
      film.say('Beim Lesen zeigt dir die Lupe eine zweite Stelle.');
      await film.rest(2);
      await film.tap(button(film, 'Stelle beim Lesen suchen'));
      await film.lift();
      await film.write('Hebr 13,20');
      await film.rest(3.2);
      film.say('Dein Kapitel bleibt dabei offen.');
      await film.drag(film.app.locator('.study-resize-handle'), { y: 170 });
      await film.lift();
      await film.rest(2.2);
      await film.scroll(246, film.app.locator('.study-sheet-content'));
    },
  },
  Studienhilfen: {
    path: '/?verse=luk.2.1',
    prepare: (film) => studyFrom(film, film.app.locator('h1'), 120),
    async play(film) {
      await film.curtainUp();
      film.say('Kleine Zeichen am Vers öffnen Erklärungen.');
      await film.rest(2.4);
      await film.tap(button(film, 'SN2: Studiennotiz zu Vers 2'));
      await film.lift();
      await film.rest(1.4);
      film.say('SN2 erklärt Sprache und Hintergrund, SN1 die Handschriften.');
      await film.rest(5.6);
      await film.tap(closing(film));
      await film.lift();
      film.say('Q1 führt zu verwandten Stellen.');
      await film.rest(0.6);
      await film.tap(button(film, 'Q1: Querverweise zu Vers 2'));
      await film.lift();
      await film.rest(1);
      await film.tap(button(film, /Im Vergleich lesen/), { at: 0.6 });
      await film.lift();
      await film.rest(2);
      await film.drag(film.app.locator('.study-resize-handle'), { y: -110 });
      await film.lift();
      await film.rest(2.4);
      await film.tap(closing(film));
      await film.lift();
      film.say('Der Filter sammelt eine Art von Hinweisen im ganzen Buch.');
      await film.scroll(-330);
      await film.tap(button(film, 'Studienhinweise auswählen'));
      await film.lift();
      await film.rest(2.8);
      await film.tap(film.app.getByText('Nur Textfrage'));
      await film.lift();
      await film.rest(3.4);
      film.say('Textfragen: Hier weichen die Handschriften stark voneinander ab.');
      await film.tap(film.app.locator('.overview-list button'), { at: 0.6 });
      await film.lift();
      await film.rest(4.2);
      await film.scroll(170, film.app.locator('.study-sheet-content'));
    },
  },
  'LXX & Studienbilder': {
    path: '/?verse=1co.9.9',
    prepare: (film) => studyFrom(film, button(film, 'Aktionen für Vers 9 öffnen'), 130),
    async play(film) {
      await film.curtainUp();
      film.say('Hier zitiert Paulus das Alte Testament.');
      await film.rest(2.4);
      await film.tap(button(film, /5. Mose 25,4|Deuteronomium 25,4/));
      await film.lift();
      film.say('LXX: der griechische Text, darunter die Übersetzung.');
      await film.rest(4);
      await film.tap(closing(film));
      await film.lift();
      film.say('B1 öffnet Bilder und Karten. Zwei Finger vergrößern sie.');
      await film.rest(0.4);
      await film.tap(button(film, /^B1: .* zu Vers 9/), {
        opens: film.app.locator('.study-image-viewport img'),
      });
      await film.lift();
      await film.rest(2.2);
      await film.pinch({ x: 240, y: 390 }, 90, 140);
      await film.rest(0.8);
      await film.drag(film.app.locator('.study-image-viewport'), { x: -130, y: -40 });
      await film.lift();
    },
  },
  'Eigene Einträge': {
    path: '/?verse=jhn.15.5',
    async prepare(film) {
      await closeVerse(film);
      await scrollTo(film, button(film, 'Aktionen für Vers 5 öffnen'), 90);
    },
    async play(film) {
      await film.curtainUp();
      film.say('Die Versnummer öffnet alles, was du mit dem Vers tun kannst.');
      await film.rest(0.4);
      await film.tap(button(film, 'Aktionen für Vers 5 öffnen'));
      await film.lift();
      await film.rest(1.2);
      await film.tap(film.app.getByText('Notiz / Markierung'));
      await film.rest(0.9);
      await film.tap(button(film, 'Auf diesem Gerät speichern'));
      await film.lift();
    },
  },
  'Dokumente & Schriften': {
    path: '/?verse=jhn.1.1',
    async prepare(film) {
      await closeVerse(film);
      await screen(film, 'Studium').click();
      // The handbook opens where it was left.
      await button(film, 'Dokumente & Ausarbeitungen').click();
      await handbook(film).click();
      await film.app.getByLabel('PDF-Seite auswählen').selectOption('7');
      await film.settle();
      await closing(film).click();
      await closing(film).click();
    },
    async play(film) {
      await film.curtainUp();
      await film.rest(1);
      await film.tap(button(film, 'Dokumente & Ausarbeitungen'), {
        opens: film.app.getByRole('dialog'),
      });
      await film.lift();
      film.say('Das Handbuch zeigt alle Zitate aus dem Alten Testament.');
      await film.rest(0.8);
      await film.scroll(390, film.app.locator('.dialog-scroll'));
      await film.rest(0.6);
      await film.tap(handbook(film), { opens: film.app.locator('canvas') });
      await film.lift();
      await film.rest(1);
      await film.tap(button(film, 'PDF im Vollbild anzeigen'));
      await film.lift();
      await film.rest(4.5);
      await film.turnTo({
        path: '/',
        async prepare(page) {
          await screen(page, 'Studium').click();
          await button(page, 'Bibliothek öffnen').click();
          const enoch = film.app.getByText('Das Buch Henoch').first();
          await enoch.click();
          await scrollTo(page, enoch, 0);
        },
      });
      film.say('Henoch, Barnabas und Clemens: alte Schriften neben der Bibel.');
      await film.rest(2.4);
      await film.tap(button(film, /^Das Buch Henoch/), { opens: film.app.locator('canvas') });
      await film.lift();
      await film.rest(1.2);
      await film.tap(button(film, 'Nächste PDF-Seite'));
      await film.lift();
      await film.rest(1.4);
      await film.tap(button(film, /^Zu Seite 7$/), { at: 0.4 });
      await film.lift();
      await film.rest(2.6);
      await film.turnTo({ path: '/?verse=jhn.1.1', prepare: closeVerse });
      film.say('Griechisch Wort für Wort kommt mit einem späteren Update.');
      await film.rest(1);
      await film.tap(button(film, 'Interlinear'));
      await film.lift();
    },
  },
  'Sichern & Exportieren': {
    path: '/?verse=1pe.2.6',
    room: 'computer',
    async prepare(film) {
      await closeVerse(film);
      await screen(film, 'Studium').click();
      // The next page comes by itself, when it can be seen.
      await workspaceLink(film).evaluate((link) => {
        link.addEventListener('click', (event) => event.preventDefault());
      });
    },
    async play(film) {
      await film.curtainUp();
      film.say('Am Computer führt „Studium“ zum Studienplatz.');
      await film.rest(1.3);
      await film.tap(workspaceLink(film));
      await film.turnTo({
        path: '/studium.html?verse=1pe.2.6',
        room: 'computer',
        async prepare(page) {
          await studyFrom(page, button(page, 'SN2: Studiennotiz zu Vers 6'), 190);
          await button(page, /Jesaja 28,16/).click();
        },
      });
      film.say('Dort speicherst du, was offen ist, unter einem Namen.');
      await film.rest(0.4);
      await film.tap(film.app.getByText('Speichern & Exportieren'));
      await film.lift();
      await film.near(film.app.locator('.study-places-hint'), -13);
      await film.tap(film.app.getByLabel('Name des Studienplatzes'), { at: 0.3 });
      await film.lift();
      await film.write('Der Eckstein');
      await film.tap(button(film, 'Als neuen Studienplatz speichern'));
      await film.lift();
      await film.rest(0.8);
      film.say('Den Inhalt nimmst du als Word- oder PDF-Datei mit.');
      await film.near(film.app.locator('.study-places-export'), 34);
      await film.rest(1);
      await film.tap(button(film, 'Word (.docx)'), {
        opens: film.app.getByText('Word-Datei erstellt'),
      });
      await film.lift();
      await film.rest(1.6);
      await film.turnTo({
        path: '/',
        async prepare(page) {
          await screen(page, 'Mehr').click();
          await scrollTo(page, button(page, 'Sicherung herunterladen'), 330);
        },
      });
      film.say('Eine Sicherung bringt Notizen auf ein neues Gerät.');
      await film.rest(0.6);
      await film.tap(button(film, 'Sicherung herunterladen'));
      await film.lift();
    },
  },
  'Hilfe & Weiterlernen': {
    path: '/?verse=php.4.4',
    async prepare(film) {
      await closeVerse(film);
      await screen(film, 'Mehr').click();
      await scrollTo(film, button(film, 'Fehler melden'), 330);
    },
    async play(film) {
      await film.curtainUp();
      film.say('Fehler gefunden? Schreib uns. Von selbst wird nichts gesendet.');
      await film.rest(0.8);
      await film.tap(button(film, 'Fehler melden'));
      await film.lift();
      await film.rest(2);
      await film.tap(closing(film));
      film.say('Die installierte App geht auch ohne Internet.');
      await film.tap(screen(film, 'Bibel'));
      await film.lift();
    },
  },
  'In deinem Tempo weiterentdecken': {
    path: '/?verse=1co.13.4',
    prepare: closeVerse,
    async play(film) {
      await film.curtainUp();
      await film.rest(1.5);
      await film.scroll(245);
      await film.rest(1.8);
      await film.curtainDown(8);
      await film.title('Brevanto NT', 'Die Kurzanleitung steht auf der Startseite.');
    },
  },
};

function button(film: Stage, name: string | RegExp) {
  return film.app.getByRole('button', { name });
}

/** The button that leads to one of the app's screens: below, or at the side of a wide window. */
function screen(film: Stage, name: string) {
  return film.app.locator('.destination:visible', { hasText: name });
}

function workspaceLink(film: Stage) {
  return film.app.getByRole('link', { name: /^Studienplatz/ });
}

/** The cross of what lies on top. */
function closing(film: Stage) {
  return button(film, /schließen/i).last();
}

async function closeVerse(film: Stage): Promise<void> {
  await button(film, 'Versauswahl schließen').click();
}

function handbook(film: Stage) {
  return button(film, /^Handbuch Septuaginta/);
}

/** The chapter with its study material, from `top` pixels above `target`. */
async function studyFrom(film: Stage, target: Locator, top: number): Promise<void> {
  await closeVerse(film);
  await film.app.locator('.reader-tabs').getByText('Studium').click();
  await scrollTo(film, target, top);
}

async function scrollTo(film: Stage, target: Locator, top: number): Promise<void> {
  await film.settle();
  await target.first().evaluate((element, distance) => {
    element.scrollIntoView();
    window.scrollBy(0, -distance);
  }, top);
}
