import react from '@vitejs/plugin-react';
import { createServer } from 'vite';

/** Serves the page with one of each surface from its sources, on a free port. */
export async function serveSurfaces(): Promise<{ url: string; close(): Promise<void> }> {
  const server = await createServer({
    configFile: false,
    plugins: [react()],
    server: { host: '127.0.0.1', port: 0 },
    logLevel: 'error',
    cacheDir: 'node_modules/.vite-surfaces',
    optimizeDeps: { entries: 'e2e/surfaces/index.html' },
  });
  await server.listen();
  const address = server.httpServer?.address();
  const port = typeof address === 'object' ? address?.port : address;
  return {
    url: `http://127.0.0.1:${port}/e2e/surfaces/index.html`,
    close: () => server.close(),
  };
}
