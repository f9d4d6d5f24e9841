/** Texts from earlier editions name the app as it was called then. */
export function rewriteLegacyProductName(text: string): string {
  return text
    .replaceAll('Vessil Neues Testament', 'Brevanto NT')
    .replace(/(?<![\p{L}\p{N}_])ZAF-(?=\p{L})/gu, 'Brevanto-NT-')
    .replace(/(?<![\p{L}\p{N}_])ZAF(?![\p{L}\p{N}_])/gu, 'Brevanto NT');
}
