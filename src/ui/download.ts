/** Offers a file in a browser. */
export function downloadBlob(data: Blob, fileName: string): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(data);
  link.download = fileName;
  document.body.append(link);
  link.click();
  link.remove();
  // A slow disk, or a reader who first chooses a folder, still needs the address.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
