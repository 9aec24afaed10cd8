// What a report tells of the machine, the build and the desktop.
import { type BuildRecord, type PageGlobals, VERSION } from '../../core/brand.ts'
import { clip, seconds } from '../trace/tables.ts'

interface ReportGlobals extends PageGlobals {
  Drennic?: { edition?: string }
}

const page = globalThis as ReportGlobals
const SPAN = 2000
/** The page's own server answers soon, or not at all: a report doesn't wait for it. */
export const OWN_WAIT = 5000

const frames: number[] = []
export function countFrames(): void {
  const next = (time: number): void => {
    frames.push(time)
    while (frames.length > 1 && time - frames[0] > SPAN) frames.shift()
    requestAnimationFrame(next)
  }
  requestAnimationFrame(next)
}

function fps(): number | null {
  const span = (frames.at(-1) ?? 0) - (frames[0] ?? 0)
  return frames.length > 1 && span > 0 ? Math.round(((frames.length - 1) * 1000) / span) : null
}

let renderer: string | null | undefined
function webglRenderer(): string | null {
  if (renderer !== undefined) return renderer
  renderer = null
  try {
    const gl = document.createElement('canvas').getContext('webgl')
    const info = gl?.getExtension('WEBGL_debug_renderer_info')
    if (gl) renderer = String(gl.getParameter(info ? info.UNMASKED_RENDERER_WEBGL : gl.RENDERER))
    gl?.getExtension('WEBGL_lose_context')?.loseContext()
  } catch {
    // No 3-D here.
  }
  return renderer
}

function storageKB(): number | null {
  try {
    let letters = 0
    for (let i = 0; i < localStorage.length; i++) {
      const key = localStorage.key(i) ?? ''
      letters += key.length + (localStorage.getItem(key)?.length ?? 0)
    }
    return Math.round((letters * 2) / 1024)
  } catch {
    return null
  }
}

export function systemInfo() {
  const { memory } = performance as Performance & { memory?: { usedJSHeapSize: number } }
  return {
    ua: navigator.userAgent ?? '',
    lang: navigator.language ?? '',
    viewport: [innerWidth || 0, innerHeight || 0],
    screen: [globalThis.screen?.width ?? 0, globalThis.screen?.height ?? 0],
    dpr: devicePixelRatio || 1,
    uptime: seconds(),
    fps: fps(),
    heapMB: memory ? Math.round(memory.usedJSHeapSize / 1_048_576) : null,
    storageKB: storageKB(),
    gl: webglRenderer(),
  }
}

export function channelOf(local: boolean): string {
  if (page.ZelkorStandalone) return `zlk-${page.ZelkorStandalone}`
  if (page.Drennic) return `drennic-${page.Drennic.edition ?? 'apk'}`
  if (/Electron\//.test(navigator.userAgent)) return 'exe'
  return local ? 'browser-dev' : 'browser'
}

export const onWeb = (): boolean => /^https?:$/.test(location.protocol)

let build: Promise<Partial<BuildRecord>> | undefined
async function fetchBuild(): Promise<Partial<BuildRecord>> {
  if (page.PloxaBuild) return page.PloxaBuild
  if (!onWeb()) return {}
  try {
    const answer = await fetch('build.json', { cache: 'no-store', signal: AbortSignal.timeout(OWN_WAIT) })
    return answer.ok ? ((await answer.json()) as Partial<BuildRecord>) : {}
  } catch {
    return {}
  }
}

export async function buildInfo(): Promise<Partial<BuildRecord> & { zlk: string }> {
  build ??= fetchBuild()
  return { ...(await build), zlk: VERSION }
}

interface DesktopWindow {
  id: string
  title?: string
  minimized?: boolean
  maximized?: boolean
  element?: HTMLElement
}

/** The desktop's windows, the topmost first; elsewhere there are none. */
export function windows() {
  const manager = globalThis.winManager
  const all = manager?.windows
  const list = (all instanceof Map ? [...all.values()] : Array.isArray(all) ? all : []) as DesktopWindow[]
  return list
    .map(({ id, title, minimized, maximized, element }) => {
      const box = element?.getBoundingClientRect()
      return {
        id,
        title: clip(title, 80),
        active: manager?.activeWindow === id,
        min: !!minimized,
        max: !!maximized,
        z: Number(element?.style.zIndex) || 0,
        rect: box ? [box.left, box.top, box.width, box.height].map(Math.round) : null,
      }
    })
    .sort((a, b) => b.z - a.z)
}
