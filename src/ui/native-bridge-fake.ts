interface PhoneCall {
  plugin: string;
  method: string;
  options: unknown;
}

export interface FakePhone {
  /** Every call that reached the phone, in order. */
  calls: PhoneCall[];
  /** What the phone answers to a method; an `Error` is a rejection. */
  answers: Record<string, unknown>;
  pressBack(): void;
}

/**
 * Pretends to be the phone around the app, at the place where the real one plugs in. For tests; call
 * it before the app's first module loads, also through Playwright's `page.addInitScript`, for which
 * the function refers to nothing outside itself. The fake is then found at `globalThis.fakePhone`.
 */
export function installFakePhone(platform: 'android' | 'ios' = 'android'): FakePhone {
  const backListeners = new Map<string, () => void>();
  let lastListener = 0;
  const phone: FakePhone = {
    calls: [],
    answers: {},
    pressBack: () => {
      for (const listener of [...backListeners.values()]) listener();
    },
  };

  const methods = (promises: string[], callbacks: string[] = []) => [
    ...promises.map((name) => ({ name, rtype: 'promise' })),
    ...callbacks.map((name) => ({ name, rtype: 'callback' })),
  ];
  const bridge = {
    PluginHeaders: [
      { name: 'App', methods: methods(['minimizeApp', 'removeListener'], ['addListener']) },
      { name: 'Share', methods: methods(['share']) },
      { name: 'VessilFiles', methods: methods(['copyText', 'openCntr', 'saveJson', 'savePdf']) },
    ],
    async nativePromise(plugin: string, method: string, options: { callbackId?: string }) {
      if (method === 'removeListener') {
        backListeners.delete(options.callbackId ?? '');
        return;
      }
      phone.calls.push({ plugin, method, options });
      const answer = phone.answers[method];
      if (answer instanceof Error) throw answer;
      return answer;
    },
    async nativeCallback(_plugin: string, _method: string, _options: object, listener: () => void) {
      const id = String(++lastListener);
      backListeners.set(id, listener);
      return id;
    },
  };

  const nativeSide =
    platform === 'android'
      ? { androidBridge: {} }
      : { webkit: { messageHandlers: { bridge: {} } } };
  Object.assign(globalThis, nativeSide, { Capacitor: bridge, fakePhone: phone });
  return phone;
}
