import { hashes, verify } from '@noble/ed25519';
import { sha512 } from '@noble/hashes/sha2.js';
import { canonicalJson } from '../../core/canonical-json.ts';
import { config } from '../../core/config.ts';
import type { TextPack } from '../../core/text-pack.ts';

// Older web views have no Ed25519 of their own, and pages on plain http no cryptography at all.
hashes.sha512 = sha512;

/** Whether the publisher has signed exactly this pack. Never throws. */
export function verifyPackSignature(
  { signature, ...pack }: TextPack,
  { keyId, publicKey } = config.publisher,
): boolean {
  if (signature?.algorithm !== 'Ed25519' || !keyId || signature.keyId !== keyId) return false;
  try {
    return verify(
      decodeBase64Url(signature.value),
      new TextEncoder().encode(signatureCanonicalJson(pack)),
      decodeBase64Url(publicKey),
    );
  } catch {
    return false;
  }
}

/** The text that is signed; the signing side makes the same one by RFC 8785. */
export function signatureCanonicalJson(value: unknown): string {
  return canonicalJson(value);
}

function decodeBase64Url(text: string): Uint8Array {
  const binary = atob(text.replaceAll('-', '+').replaceAll('_', '/'));
  return Uint8Array.from(binary, (character) => character.charCodeAt(0));
}
