import { execFileSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'
import { defineConfig } from 'vite'

const { version } = JSON.parse(readFileSync(new URL('package.json', import.meta.url), 'utf8')) as { version: string }

function git(...args: string[]): string {
  try {
    return execFileSync('git', args, { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim()
  } catch {
    return ''
  }
}

/** The page's globals, and one classic script in place of modules: those are refused when the page is opened from disk. */
function page(): Plugin {
  return {
    name: 'page',
    transformIndexHtml: {
      order: 'post',
      handler(html, { bundle }) {
        const build = {
          version,
          commit: git('rev-parse', '--short', 'HEAD'),
          date: new Date().toISOString().slice(0, 10),
          dirty: git('status', '--porcelain') !== '',
        }
        const edition = process.env.ZELKOR_EDITION ?? 'pc'
        const server = process.env.ZELKOR_SERVER
        const globals = Object.entries({ ZelkorStandalone: edition, PloxaBuild: build, ...(server && { ZelkorServer: server }) })
          .map(([name, value]) => `globalThis.${name} = ${JSON.stringify(value)}`)
          .join('; ')
        const plain = bundle ? html.replace(/<script type="module" crossorigin/g, '<script defer') : html
        return plain.replace('<head>', `<head>\n    <script>${globals}</script>`)
      },
    },
  }
}

export default defineConfig({
  base: './',
  plugins: [page()],
  build: {
    target: 'es2022',
    modulePreload: false,
    chunkSizeWarningLimit: 1e6,
    rolldownOptions: { output: { format: 'iife', strict: true, entryFileNames: 'zelkor.js', assetFileNames: '[name][extname]' } },
  },
})
