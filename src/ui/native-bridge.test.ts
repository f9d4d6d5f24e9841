import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { installFakePhone } from './native-bridge-fake.ts';

// The bridge looks for the phone when it is loaded, and which platform it is on at every call.
const phone = installFakePhone('ios');
const bridge = await import('./native-bridge.ts');

afterEach(() => vi.unstubAllGlobals());

describe('in the phone app', () => {
  it('copies, saves and shares through the phone', async () => {
    expect([bridge.getPlatform(), bridge.isNativeApp(), bridge.canShare()]).toEqual([
      'ios',
      true,
      true,
    ]);
    phone.answers.saveJson = { cancelled: true };
    await bridge.copyToClipboard('Im Anfang');
    expect(await bridge.saveJsonText('{}', 'a.json')).toEqual({ cancelled: true });
    await bridge.saveNotesPdf([{ text: 'n' }], 'n.pdf');
    await bridge.shareText('Johannes 1,1', 'Im Anfang');
    expect(phone.calls.map((call) => [call.method, call.options])).toEqual([
      ['copyText', { text: 'Im Anfang' }],
      ['saveJson', { name: 'a.json', text: '{}' }],
      [
        'savePdf',
        {
          name: 'n.pdf',
          title: 'Brevanto NT - Persönliche Notizen',
          entriesJson: '[{"text":"n"}]',
        },
      ],
      ['share', { title: 'Johannes 1,1', text: 'Im Anfang', dialogTitle: 'Vers teilen' }],
    ]);
  });

  it('tells a dismissed share sheet from a failed one', async () => {
    phone.answers.share = new Error('Share Canceled by user');
    await expect(bridge.shareText('', '')).rejects.toMatchObject({
      name: 'AbortError',
      message: 'Teilen abgebrochen.',
    });
    phone.answers.share = new Error('no app');
    await expect(bridge.shareText('', '')).rejects.toBe(phone.answers.share);
  });

  it('hears the back button until the listener is removed', async () => {
    const heard = vi.fn();
    const handle = await bridge.phoneApp.addListener('backButton', heard);
    phone.pressBack();
    await handle.remove();
    phone.pressBack();
    expect(heard).toHaveBeenCalledTimes(1);
  });
});

describe('in a browser', () => {
  beforeEach(() => {
    vi.stubGlobal('webkit', undefined);
  });

  it('uses what the browser offers and says when there is no clipboard', async () => {
    const writeText = vi.fn(async () => {});
    vi.stubGlobal('navigator', { clipboard: { writeText } });
    expect([bridge.getPlatform(), bridge.canShare()]).toEqual(['web', false]);
    await bridge.copyToClipboard('Wort');
    expect(writeText).toHaveBeenCalledWith('Wort');
    vi.stubGlobal('navigator', { share: () => Promise.reject(new DOMException('', 'AbortError')) });
    expect(bridge.canShare()).toBe(true);
    await expect(bridge.shareText('', '')).rejects.toMatchObject({ name: 'AbortError' });
    await expect(bridge.copyToClipboard('Wort')).rejects.toThrow('Zwischenablage nicht verfügbar.');
  });
});
