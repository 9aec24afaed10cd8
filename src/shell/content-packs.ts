// Serves requests for paths under "content/" from packs: scripts that store a file as text, so that media also load when
// the game is opened from disk, where a page may not read files.

declare global {
  /** Loaded media by request path, as base64. */
  var ZelkorFiles: Record<string, string> | undefined
}

const loads = new Map<string, Promise<string>>()

/** The script that brings a path. */
export const packOf = (path: string): string => `music/${path.slice('content/'.length).replace(/[^A-Za-z0-9.]+/g, '-')}.js`

function run(path: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script')
    script.src = packOf(path)
    script.onload = () => {
      script.remove()
      resolve()
    }
    script.onerror = () => {
      script.remove()
      loads.delete(path)
      reject(new Error(`404 ${path}`))
    }
    document.head.append(script)
  })
}

async function read(path: string, files: Record<string, string>): Promise<string> {
  if (!Object.hasOwn(files, path)) await run(path)
  const text = Object.hasOwn(files, path) && files[path]
  if (!text) throw new Error(`empty ${path}`)
  return text
}

/** Puts itself before the page's requests. */
export function serveContentPacks(): void {
  globalThis.ZelkorFiles ??= {}
  const files = globalThis.ZelkorFiles
  const request = globalThis.fetch.bind(globalThis)
  globalThis.fetch = async (input, options) => {
    const path = typeof input === 'string' ? input : (input as Request).url
    if (typeof path !== 'string' || !path.startsWith('content/')) return request(input, options)
    let load = loads.get(path)
    if (!load) {
      load = read(path, files)
      loads.set(path, load)
    }
    const text = atob(await load)
    // A song has millions of bytes, and anything but a plain loop stops the page for seconds.
    const bytes = new Uint8Array(text.length)
    for (let i = 0; i < bytes.length; i++) bytes[i] = text.charCodeAt(i)
    return new Response(bytes, { status: 200 })
  }
}

if (typeof document !== 'undefined') {
  serveContentPacks()
  // A pack that came cut short, or as another page, is as good as missing: the page hears of that in place of a broken program.
  addEventListener(
    'error',
    (event) => {
      const script = event instanceof ErrorEvent ? document.currentScript : null
      if (!script?.getAttribute('src')?.startsWith('music/')) return
      event.stopImmediatePropagation()
      script.dispatchEvent(new Event('error'))
    },
    true,
  )
}
