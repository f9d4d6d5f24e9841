let last = { fileName: '', time: Number.NEGATIVE_INFINITY };

/** Offers a file in a browser; once, also to hands that tremble and tap twice. */
export function downloadBlob(data: Blob, fileName: string): void {
  const time = performance.now();
  if (fileName === last.fileName && time - last.time < 1000) return;
  last = { fileName, time };
  const link = document.createElement('a');
  link.href = URL.createObjectURL(data);
  link.download = fileName;
  document.body.append(link);
  link.click();
  link.remove();
  // A slow disk, or a reader who first chooses a folder, still needs the address.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
