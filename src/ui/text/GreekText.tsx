import { Fragment } from 'react';

/** Words in Greek letters, with the blanks and commas between them. */
const greek =
  /(\p{Script=Greek}[\p{Script=Greek}\p{M}]*(?:[ ,·]+\p{Script=Greek}[\p{Script=Greek}\p{M}]*)*)/u;

/** German text whose Greek words are marked, so that they are pronounced as Greek. */
export function GreekText({ children: text }: { children: string }) {
  return text.split(greek).map((piece, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text keep their order
    <Fragment key={index}>{index % 2 === 1 ? <span lang="grc">{piece}</span> : piece}</Fragment>
  ));
}
