import { demoTextPack } from '../../core/demo-pack.ts';
import { formatVerseReference } from '../../core/references.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import { loadPart } from '../../ui/load-part.ts';

/** Where a page offers tools to an assistant program; few browsers have one. */
export interface AgentContext {
  registerTool?(tool: object, options: { signal: AbortSignal }): unknown;
}

interface SearchToolResult {
  scope: TextPack['status'];
  /** All hits, also those beyond the results. */
  count: number;
  results: { id: string; reference: string; text: string }[];
}

const longestQuery = 200;
const mostResults = 50;

/**
 * Offers the search of the Bible text to an assistant. It reads the text pack only, never what the
 * reader has written, and the same search appears on the screen. Returns how to withdraw the offer.
 */
export function registerSearchTool(
  context: AgentContext | undefined,
  onQuery: (query: string) => void,
  pack: TextPack = demoTextPack,
): () => void {
  if (!context?.registerTool) return () => {};
  const offer = new AbortController();
  const tool = {
    name: 'search_nt_text',
    title: 'Aktiven NT-Text durchsuchen',
    description:
      'Sucht ausschließlich im aktiven Textpaket auf diesem Gerät und öffnet die sichtbare Suchansicht. Persönliche Notizen werden nicht gelesen. Nur geladene Bücher werden durchsucht.',
    inputSchema: {
      type: 'object',
      properties: { query: { type: 'string', minLength: 1, maxLength: longestQuery } },
      required: ['query'],
      additionalProperties: false,
    },
    annotations: { readOnlyHint: false, untrustedContentHint: true },
    execute: (input: unknown) => search(input, onQuery, pack),
  };
  // The reader works without the tool, whatever the registry says.
  try {
    Promise.resolve(context.registerTool(tool, { signal: offer.signal })).catch(() => {});
  } catch {}
  return () => offer.abort();
}

async function search(
  input: unknown,
  onQuery: (query: string) => void,
  pack: TextPack,
): Promise<SearchToolResult> {
  const query = (input as { query?: unknown } | null)?.query;
  if (typeof query !== 'string' || !query.trim() || query.length > longestQuery) {
    throw new Error('Eine Suchanfrage mit 1 bis 200 Zeichen ist erforderlich.');
  }
  const { searchVerses } = await loadPart(() => import('../../search/engine/verse-search.ts'));
  const verses = searchVerses(pack, query.trim());
  onQuery(query.trim());
  return {
    scope: pack.status,
    count: verses.length,
    results: verses.slice(0, mostResults).map((verse) => ({
      id: verse.id,
      reference: formatVerseReference(verse),
      text: displayVerseText(verse),
    })),
  };
}
