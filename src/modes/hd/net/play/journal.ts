// The journal of a table's game: a bug report carries it, and the game can be played again from it. A game that is played again
// is nobody's: the server hears nothing of it, and it brings nothing.
import { t } from '../../../../core/language.ts'
import { isRecord } from '../../../../core/outside-data.ts'
import { lumox } from '../../../../link/client.ts'
import { whole } from '../../../../link/messages.ts'
import type { UI } from '../../../../shell/ui.ts'
import { type Check, id, oneOf, strict, text } from '../../../../world/saves/checks.ts'
import { SIM } from '../../math/stamps.ts'
import { turnLog } from '../messages.ts'
import { NET, NetSession, type TurnLog } from '../session.ts'
import { netRoute } from './game.ts'

export interface TableJournal {
  sim: string
  mode?: string
  code: string
  seed: number
  diff: string
  seat: number
  count: number
  ticks: number
  turnMs: number
  /** The last turn that was opened. */
  turn: number
  /** Of the arena, unless heroes were still being chosen. */
  tick?: number
  hash?: string
  turns: TurnLog['turns']
}

const MOST_TURNS = 1e6
const fields = strict(
  {
    code: text,
    seed: whole(0, 1e11),
    diff: id,
    seat: whole(0, 3),
    count: whole(1, 4),
    ticks: whole(1, 300),
    turnMs: whole(10, 10_000),
    turn: whole(0, MOST_TURNS),
  },
  { mode: oneOf('std', 'custom'), tick: whole(0, 1e8), hash: text },
)

/** Reads a journal from a report; nothing when it is damaged. */
const readJournal: Check = (value) => {
  if (!isRecord(value)) return undefined
  const journal = fields(value) as TableJournal | undefined
  const log = turnLog({ turns: value.turns, upto: value.turn }) as TurnLog | undefined
  return journal && log && journal.seat < journal.count ? { ...journal, turns: log.turns } : undefined
}

/** A frame's part of the way to the journal's last moment. */
export function netReplayOn(ui: UI, s: NetSession): void {
  const { replay } = s
  if (!replay || replay.done) return
  const from = s.clock()
  while (!s.A && s.n < s.last) s.nextTurn()
  const { A } = s
  while (A && !A.over && A.tick < (replay.tick ?? 0) && s.credit() > 0) {
    if (s.clock() - from > NET.burstMs) return
    s.stepOne(true)
  }
  replay.done = true
  ui.toast(A?.stateHash() === replay.hash ? 'Партия из отчёта: хэш совпал' : 'Партия из отчёта: хэш не совпал')
  netRoute(ui)
}

export function netJournal(ui: UI): TableJournal | undefined {
  const s = ui.netSession
  if (!s) return undefined
  const { mode, code, seed, diff, seat, count, ticks, turnMs, n: turn, A, kept } = s
  const turns = [...kept].filter(([n]) => n <= turn).sort(([a], [b]) => a - b)
  return {
    ...{ sim: SIM, mode, code, seed, diff, seat, count, ticks, turnMs, turn },
    tick: A?.tick,
    hash: A?.stateHash(),
    turns: turns.map(([n, orders]) => [n, ...orders]),
  }
}

/** Plays a journal's game up to its last moment. False when it can't be. */
export function netReplay(ui: UI, value: unknown): boolean {
  const journal = readJournal(value) as TableJournal | undefined
  const refused = !journal ? 'Партия из отчёта повреждена' : lumox.client?.table || ui.netSession ? 'Сначала покиньте стол' : ''
  if (!journal || refused) {
    ui.toast(refused)
    ui.sfx('deny')
    return false
  }
  const { count, turns, turn, tick, hash, ...options } = journal
  const s = new NetSession({
    ...options,
    names: Array.from({ length: count }, (_, p) => t(`Место ${p + 1}`, `Seat ${p + 1}`)),
    send: () => false,
    clock: () => performance.now(),
  })
  s.feedLog({ turns, upto: turn })
  for (const [n, ...orders] of turns) s.kept.set(n, orders)
  s.replay = { tick, hash, done: false }
  ui.netSession = s
  netRoute(ui)
  return true
}
