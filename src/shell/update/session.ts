// The phone edition updates itself: the steps from the check to the installation. The phone answers by calling operations here.
import { BUILD_VERSION, type PageGlobals } from '../../core/brand.ts'
import { extend } from '../../core/extend.ts'
import { phoneBridge } from '../phone-bridge.ts'
import { UI } from '../ui.ts'
import { isNewer, type ReleaseEntry, readAnswer, saveUpdateRecord, type UpdatePointer, updateRecord } from './record.ts'

export type UpdatePhase =
  | 'idle'
  | 'check'
  | 'available'
  | 'latest'
  | 'download'
  | 'ready'
  | 'permission'
  | 'waiting'
  | 'cancelled'
  | 'offline'
  | 'error'
  | 'corrupt'
  | 'space'

/** One for the whole run: the screen shows the phase that it finds. */
export interface UpdateSession {
  phase: UpdatePhase
  pointer: UpdatePointer | null
  notes: ReleaseEntry[]
  error: string
  /** Bytes. */
  done: number
  total: number
  taps: number
  tapAt: number
  /** The check that runs was not asked for. */
  auto: boolean
  /** The title was shown. */
  greeted: boolean
}

/** Packages lie on the game's own server, unless their address names another place. */
const HOST = /^wss:\/\/([^/]+)/.exec((globalThis as PageGlobals).ZelkorServer ?? '')?.[1] ?? 'update.zelkor.example'
const UPDATE_BASE = `https://${HOST}/ploxa/update/zlk/`
const DAY = 24 * 60 * 60 * 1000
const TAP_PAUSE = 1500
const TAPS = 5
/** A check would take the phase from a package that is being fetched or installed. */
const ON_ITS_WAY: ReadonlySet<UpdatePhase> = new Set(['download', 'ready', 'permission', 'waiting'])

export const updateSession: UpdateSession = {
  phase: 'idle',
  pointer: null,
  notes: [],
  error: '',
  done: 0,
  total: 0,
  taps: 0,
  tapAt: 0,
  auto: false,
  greeted: false,
}
const session = updateSession

export const canUpdate = (): boolean => Boolean(phoneBridge()?.checkUpdate)

export function updateCheck(): void {
  if (!canUpdate()) return
  session.phase = 'check'
  session.error = ''
  phoneBridge()?.checkUpdate?.(updateRecord().channel)
}

export function updateInstall(): void {
  phoneBridge()?.installUpdate?.()
}

/** Once a run, when the title is first shown: tells of a finished update, and looks for a new one once a day. */
export function updateOnTitle(ui: UI): void {
  if (session.greeted || !canUpdate()) return
  session.greeted = true
  const { ran, checkedAt } = updateRecord()
  if (ran && ran !== BUILD_VERSION) ui.toast(`Обновлено до ${BUILD_VERSION}`)
  if (ran !== BUILD_VERSION) saveUpdateRecord({ ran: BUILD_VERSION, latest: null })
  if (Math.abs(Date.now() - checkedAt) <= DAY) return
  session.auto = true
  updateCheck()
}

/** Where a package lies, if that is an address at all. Not every phone knows `URL.canParse`. */
function addressOf(url: string): URL | undefined {
  try {
    return new URL(url, UPDATE_BASE)
  } catch {
    return undefined
  }
}

export function updateDownload(): void {
  const { pointer } = session
  if (!canUpdate() || !pointer) return
  const { url, sha256, bytes } = pointer.apk
  const address = addressOf(url)
  if (address?.protocol !== 'https:') {
    session.phase = 'error'
    session.error = 'Сервер ответил непонятно'
    return
  }
  session.phase = 'download'
  session.done = 0
  session.total = bytes
  phoneBridge()?.downloadUpdate?.(address.href, sha256, String(bytes))
}

/** Five quick taps on the version switch between the stable and the test channel. */
export function updateTap(ui: UI): void {
  if (ON_ITS_WAY.has(session.phase)) return
  const now = Date.now()
  session.taps = now - session.tapAt < TAP_PAUSE ? session.taps + 1 : 1
  session.tapAt = now
  if (session.taps < TAPS) return
  session.taps = 0
  const channel = updateRecord().channel === 'test' ? 'stable' : 'test'
  saveUpdateRecord({ channel, latest: null, checkedAt: 0 })
  ui.toast(`Канал обновлений: ${channel}`)
  updateCheck()
}

const updates = extend(UI, {
  // What the phone answers

  updateInfo(answer: string): void {
    const found = readAnswer(answer)
    if (!found) {
      session.auto = false
      session.phase = 'error'
      session.error = 'Сервер ответил непонятно'
      return
    }
    Object.assign(session, found)
    saveUpdateRecord({ checkedAt: Date.now(), latest: found.pointer })
    if (session.phase !== 'cancelled' && session.phase !== 'ready') {
      session.phase = isNewer(found.pointer) ? 'available' : 'latest'
      if (session.auto && session.phase === 'available') this.sfx('anchor')
    }
    session.auto = false
  },

  updateError(code: string, message: string): void {
    session.auto = false
    session.phase = code === 'corrupt' || code === 'space' || code === 'offline' ? code : 'error'
    session.error = String(message ?? '')
  },

  updateProgress(done: number, total: number): void {
    session.phase = 'download'
    session.done = Number(done) || 0
    session.total = Number(total) || session.total
  },

  updateReady(): void {
    session.phase = 'ready'
    updateInstall()
  },

  updateNeedsPermission(): void {
    session.phase = 'permission'
  },

  updatePermissionBack(allowed: boolean): void {
    if (session.phase === 'permission' && allowed) this.updateReady()
  },

  updateWaiting(): void {
    session.phase = 'waiting'
  },

  updateResult(status: number): void {
    if (Number(status) === 0) session.phase = 'waiting'
    else if (Number(status) === 3) session.phase = 'cancelled'
    else {
      session.phase = 'error'
      session.error = `Android не установил обновление (код ${status})`
    }
  },
})

type Updates = typeof updates
declare module '../ui.ts' {
  interface UI extends Updates {}
}
