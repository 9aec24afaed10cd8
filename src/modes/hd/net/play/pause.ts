// Pauses of a table, and what else its screens ask about it.
import { playerName } from '../../../../link/clean.ts'
import { lumox } from '../../../../link/client.ts'
import { openNetConsent } from '../../../../shell/link/consent.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { TablePause } from '../messages.ts'
import { PAUSES_OPEN, PHRASES, SEAT_COL, seatsOf } from '../seats.ts'

/** So long nobody means to end a pause that has begun. */
const BEGUN_MS = 500

export interface PauseView extends TablePause {
  /** The number and the name of the player who paused. */
  by: number
  name: string
  mine: boolean
}

export function netPaused(ui: UI): boolean {
  return !ui.netSession?.replay && !!lumox.client?.table?.paused
}

/** The pause as it stands now. */
export function netPauseView(): PauseView | undefined {
  const { table, seat } = lumox.client ?? {}
  if (!table?.paused) return undefined
  const { by, left, resume, others } = table.paused
  const age = performance.now() - table.at
  const pauser = table.seats[by]
  return {
    by: pauser ? seatsOf(table).indexOf(pauser) : by,
    name: pauser ? playerName(pauser.name) : '',
    left: left - age,
    resume: resume === undefined ? undefined : resume - age,
    others: others - age,
    mine: by === seat,
  }
}

/** Nothing when they aren't counted. */
export function netPausesLeft(): number | undefined {
  const { table, seat = -1 } = lumox.client ?? {}
  const own = table?.open ? table.seats[seat] : undefined
  return own ? Math.max(0, PAUSES_OPEN - own.pauses) : undefined
}

/** Seconds until this player may end the pause. */
export function netPauseWait(): number {
  const view = netPauseView()
  return view && !view.mine ? Math.max(0, Math.ceil(view.others / 1000)) : 0
}

export function netPauseToggle(ui: UI): void {
  const { pausedAt = Number.NEGATIVE_INFINITY } = lumox.client?.table ?? {}
  // The second press of a double one.
  if (netPaused(ui) && performance.now() - pausedAt < BEGUN_MS) return
  lumox.client?.send('pause', { on: !netPaused(ui) })
  ui.sfx('select')
}

/** The colour of a player. */
export function netSeatCol(p: number): string {
  return SEAT_COL[p] ?? SEAT_COL[0]
}

export function netPhrase(id: number): string | undefined {
  return PHRASES[id]
}

/** The player's link is down. */
export function netOffline(ui: UI, p: number): boolean {
  const table = lumox.client?.table
  const s = ui.netSession
  if (!table || s?.replay) return false
  const seat = s ? table.seats.find((one) => one?.uid === s.uids[p]) : seatsOf(table)[p]
  return seat?.online === false
}

/** The way from the cabinet to the tables. */
export function netOpenTable(ui: UI): void {
  if (lumox.client?.hasConsent()) ui.openHdTable()
  else openNetConsent(ui, () => void ui.openHdTable())
}
