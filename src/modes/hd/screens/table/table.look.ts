// The lobby, the open tables, and a game of four.

import { lumox } from '../../../../link/client.ts'
import type { LumoxClient } from '../../../../link/lumox.ts'
import { hero, linked } from '../../../../link/test-link.ts'
import type { Looks, Scene } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { play } from '../../arena/test-arena.ts'
import { SIM } from '../../math/stamps.ts'
import type { OpenTable, TableRecord, TableSeat } from '../../net/messages.ts'
import { netRoute } from '../../net/play/game.ts'
import { NetSession } from '../../net/session.ts'
import { hdFinishNet } from '../../run/results.ts'
import { openHdCrewResult } from './crew-result.ts'
import { openHdJoin } from './join.ts'
import { openHdTables } from './tables.ts'

const WIDE = 'ШШШШШШШШШШШШШШ'
const seat = (uid: string, name: string, k: string, more: Partial<TableSeat> = {}): TableSeat => ({
  ...{ uid, name, ready: true, online: true, pauses: 0, avatar: hero(k), gender: 'f', tl: 42 },
  ...more,
})
const SEATS = [
  seat('700123456', 'Веслав', 'quainyk', { tl: 70 }),
  seat('712345678', 'Аня', 'dashas', { pauses: 2 }),
  seat('723456789', WIDE, 'veklaith', { ready: false, tl: 1000 }),
  seat('734567890', 'Мира', 'lablun', { ready: false, online: false, pauses: 3 }),
]

const table = (more: Partial<TableRecord> = {}): LumoxClient['table'] => ({
  ...{ code: 'K7M2', state: 'lobby', seats: SEATS, host: 0, diff: 'normal', mode: 'custom', open: true, ver: '1.9.2' },
  ...more,
  at: performance.now(),
})

const online =
  (open: (ui: UI) => unknown, more: () => Partial<LumoxClient> = () => ({})): Scene['show'] =>
  (ui) => {
    ui.newGame()
    ui.screens = []
    const client = linked({ seat: 0, table: undefined, ...more() })
    client.send = (op) => {
      if (op === 'tableLeave') client.table = undefined
      return true
    }
    open(ui)
  }

const row = (host: string, more: Partial<OpenTable> = {}): OpenTable => ({
  ...{ code: 'AB12', host, diff: 'normal', mode: 'std', seats: 2, ver: '1.9.2', sim: SIM },
  ...more,
})
const OPEN = [
  row('Веслав'),
  row('Аня', { mode: 'custom', diff: 'hard', seats: 3 }),
  row(WIDE, { sim: 'old', ver: '1.8.0' }),
  row('Мира', { diff: 'nightmare' }),
  ...Array.from({ length: 9 }, (_, i) => row(`Лев ${i}`)),
].map((table, i) => ({ ...table, code: `AB${10 + i}` }))

/** A game of these players as the first of them sees it. */
function session(mode: string, crew: readonly TableSeat[] = SEATS): NetSession {
  const s = new NetSession({
    ...{ code: 'K7M2', seed: 77, diff: 'normal', mode, seat: 0, ticks: 3, turnMs: 100 },
    names: crew.map(({ name }) => name.slice(0, 12)),
    send: () => true,
    clock: () => performance.now(),
  })
  s.uids = crew.map(({ uid }) => uid)
  return s
}

function inDraft(ui: UI): void {
  const s = session('std')
  ui.netSession = s
  s.feed({
    n: 1,
    c: [
      { t: 'take', p: 1, i: 1 },
      { t: 'take', p: 3, i: 0 },
    ],
  })
  netRoute(ui)
}

/** In the middle of a wave, with marks, a phrase, a dead hero and one whose player is gone. */
function inGame(ui: UI, more: Partial<TableRecord> = {}): void {
  lumox.client!.table = table({ state: 'run', ...more })
  const s = session('std')
  ui.netSession = s
  s.feed({ n: 1, c: SEATS.map((_, p) => ({ t: 'take', p, i: p % 3 })) })
  s.advance(0)
  const A = s.A!
  A.startWave()
  const { cmd } = A
  A.cmd = (command) => void A.queue.push(command)
  for (let i = 0; i < 600; i++) {
    play(A)
    A.step()
    A.events = []
  }
  A.cmd = cmd
  netRoute(ui)
  const screen = ui.openHdArena(s)!
  Object.assign(A.heroes[1], { dead: true, respawn: 6.4, hp: -3 })
  const { x, y } = A.heroes[0]
  screen.signal({ op: 'mark', p: 1, x: x + 90, y: y - 20 })
  screen.signal({ op: 'mark', p: 2, x: x - 120, y: y + 40 })
  screen.signal({ op: 'say', p: 1, id: 1 })
  screen.signal({ op: 'say', p: 2, id: 4 })
  // They stay until the field is painted.
  for (const shown of [...screen.marks, ...screen.feed]) shown.t = 30
  screen.phrases = true
}

const pause = { by: 1, left: 161_000, others: 9000 }

function inResult(ui: UI, view = false, over = true): void {
  const s = session('std')
  s.feed({ n: 1, c: SEATS.map((_, p) => ({ t: 'take', p, i: p % 3 })) })
  s.advance(0)
  const { A } = s
  A!.wave = 7
  A!.heroes.forEach((h, i) => {
    Object.assign(h.st, { dmg: 184_000 * (i + 1), heal: 9200 * i, kills: 120 + i, gold: 12_400 })
    Object.assign(h, { lvl: 20, deaths: 3 })
  })
  A!.over = 'lose'
  A!.base.hp = over ? 0 : A!.base.hp
  const summary = hdFinishNet(ui.game!, s)!
  openHdCrewResult(ui, summary, view ? { view } : { uids: s.uids, code: 'K7M2' })
}

export default {
  'hd-table-offline': {
    show: online(
      (ui) => ui.openHdTable(),
      () => ({ state: 'offline' }),
    ),
    play: '0.2',
  },
  'hd-table-none': { show: online((ui) => ui.openHdTable()), play: '0.2' },
  'hd-table-missed': {
    show: online(
      (ui) => ui.openHdTable(),
      () => ({ me: { op: 'me', uid: '700123456', table: 'K7M2' } }),
    ),
    play: '0.2 ArrowDown Enter 0.2',
  },
  'hd-table-menu': {
    show: online((ui) => inGame(ui, { paused: pause })),
    play: '3 Escape*2 0.3',
  },
  'hd-table-host': {
    show: online(
      (ui) => ui.openHdTable(),
      () => ({ table: table() }),
    ),
    play: 'Digit3 0.2',
  },
  'hd-table-guest': {
    show: online(
      (ui) => ui.openHdTable(),
      () => ({ table: table({ host: 1, seats: [...SEATS.slice(0, 2), null, null] }) }),
    ),
    play: 'Escape 0.8',
  },
  'hd-table-code': { show: online(openHdJoin), play: 'KeyK Digit7 0.2' },
  'hd-tables': {
    show: online((ui) => {
      openHdTables(ui)
      lumox.client!.tables = OPEN
    }),
    play: 'ArrowDown*2 Enter 0.2',
  },
  'hd-table-draft': { show: online(inDraft, () => ({ table: table({ state: 'run' }) })), play: '1.5' },
  'hd-table-draft-lost': {
    show: online(inDraft, () => ({ table: table({ state: 'run' }), state: 'offline' })),
    play: '1.5',
  },
  'hd-table-game': { show: online((ui) => inGame(ui)), play: '3' },
  'hd-table-pause': { show: online((ui) => inGame(ui, { paused: pause })), play: '3' },
  'hd-table-resume': { show: online((ui) => inGame(ui, { paused: { ...pause, resume: 5800 } })), play: '3' },
  'hd-table-lost': {
    show: online(
      (ui) => inGame(ui, { open: false, paused: { ...pause, others: 0 } }),
      () => ({ state: 'offline' }),
    ),
    play: '3',
  },
  'hd-crew-result': {
    show: online(
      (ui) => inResult(ui),
      () => ({ table: table() }),
    ),
    play: 'ArrowDown*2 0.3',
  },
  'hd-crew-left': { show: online((ui) => inResult(ui, false, false)), play: '0.3' },
  'hd-crew-history': { show: online((ui) => inResult(ui, true)), play: '0.3' },
} satisfies Looks
