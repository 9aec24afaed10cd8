// One game of a table, the same on every client: the server numbers turns and puts the players' orders into them, and each client
// plays the turns that have come. It knows neither the link nor the page.
import type { NetMessage } from '../../../link/messages.ts'
import { Arena } from '../arena/arena.ts'
import { takenOf } from '../arena/holdings.ts'
import { draftRefresh, draftSwap } from '../run/draft.ts'
import { newRun, rollThreats } from '../run/new-run.ts'
import { rollNext, rollRefresh, rollSwap, rollTake } from '../run/offers.ts'
import type { HdTable } from '../run/results.ts'
import { DT, TUN } from '../tables/constants.ts'
import type { HdCommand, HdRun } from '../types.ts'
import { netClean, type RawCommand, type TableCommand } from './commands.ts'

export const NET = {
  /** Milliseconds to choose a hero; the build mode adds as much for each offer. */
  draftMs: 30_000,
  /** Ticks between two fingerprints. */
  hashEvery: 60,
  /** Ticks in hand up to which the game runs at its own pace, and from which it catches up unseen. */
  steady: 3,
  far: 90,
  /** The pace between the two. */
  quick: 1.5,
  /** Milliseconds of a frame that catching up may take. */
  burstMs: 12,
} as const

/** One turn: nobody's orders when `c` is missing. */
export interface Turn {
  n: number
  c?: readonly RawCommand[]
}

/** The turns up to `upto`; those without orders may be left out. */
export interface TurnLog {
  turns: readonly (readonly [n: number, ...orders: RawCommand[]])[]
  upto: number
}

export interface SessionOptions {
  mode?: string
  code: string
  seed: number
  diff: string
  /** The own player's number, which is the place among the taken seats. */
  seat: number
  /** Ticks of a turn, and its milliseconds. */
  ticks: number
  turnMs: number
  names: readonly string[]
  /** Hands an order to the server; false when it didn't go out. */
  send(command: TableCommand & { seq?: number }): boolean
  onHash?(tick: number, hash: string): void
  clock(): number
}

const halfUp = (value: number): number => Math.floor(value + 0.5)

export class NetSession implements HdTable {
  readonly mode: 'std' | 'custom'
  readonly code: string
  readonly seed: number
  readonly diff: string
  readonly seat: number
  readonly ticks: number
  readonly turnMs: number
  readonly names: readonly string[]
  readonly count: number
  readonly draftTurns: number
  readonly threats: readonly string[]
  readonly send: SessionOptions['send']
  readonly onHash: SessionOptions['onHash']
  readonly clock: SessionOptions['clock']
  /** How often the game was played anew from the log. */
  resyncs = 0
  /** Hears that an own order takes effect. */
  onAck?: (seq: number) => void
  /** The accounts by player. */
  uids: readonly string[] = []
  /** Logs that the server still owes: only the last one asked for is played. */
  asked = 0
  /** Logs that have come: an own order that went out before one and isn't in it was lost with the link. */
  logs = 0
  /** The orders of all turns, for the journal. */
  readonly kept = new Map<number, readonly RawCommand[]>()
  /** The game is played again from a journal, up to this tick and fingerprint. */
  replay?: { tick?: number; hash?: string; done: boolean }
  /** The missing turn that was last noticed. */
  private missed = 0

  /** Each player's draft; its one seat is the player's. */
  drafts!: HdRun[]
  /** Heroes taken from the cards, and those whose draft is complete. */
  shells!: (string | undefined)[]
  takes!: (string | undefined)[]
  awayAtStart!: boolean[]
  /** Orders of turns that are not open yet; a turn that came without any is here too. */
  pending!: Map<number, readonly RawCommand[]>
  /** The open turn, and the last one up to which none is missing. */
  n!: number
  last!: number
  /** Ticks left of the open turn. */
  left!: number
  /** Seconds that have passed and are not played yet. */
  acc!: number
  A?: Arena
  run?: HdRun
  catching!: boolean
  /** Turns are not heard until their log has come. */
  waitLog!: boolean
  anyAway!: boolean

  constructor({ mode, names, ...options }: SessionOptions) {
    const { seed, turnMs } = options
    this.mode = mode === 'custom' ? 'custom' : 'std'
    this.code = options.code
    this.seed = seed
    this.diff = options.diff
    this.seat = options.seat
    this.ticks = options.ticks
    this.turnMs = turnMs
    this.names = names
    this.count = names.length
    const parts = this.mode === 'custom' ? 1 + TUN.custom.rollStart.length : 1
    this.draftTurns = halfUp((NET.draftMs * parts) / turnMs)
    this.threats = rollThreats(seed)
    this.send = options.send
    this.onHash = options.onHash
    this.clock = options.clock
    this.restart()
  }

  /** Back to a fresh draft. */
  restart(): void {
    const { seed, diff, threats, mode, names } = this
    this.drafts = names.map((_, p) => newRun({ seed: seed + p, diff, threats, mode }))
    this.shells = names.map(() => undefined)
    this.takes = names.map(() => undefined)
    this.awayAtStart = names.map(() => false)
    this.pending = new Map()
    this.n = this.last = this.left = this.acc = this.missed = 0
    this.A = this.run = undefined
    this.catching = this.waitLog = this.anyAway = false
  }

  // ---- Turns

  /** What came from the server; it hears of turns only. */
  message(message: NetMessage): void {
    if (message.op === 't') {
      if (!this.waitLog) this.feed(message)
    } else if (message.op === 'log') {
      this.asked--
      if (this.asked > 0) return
      this.asked = 0
      this.logs++
      this.waitLog = false
      this.feedLog(message)
    }
  }

  /** Whether a turn is missing that nobody has been asked for yet. */
  lacks(): boolean {
    if (this.asked || this.waitLog || this.missed > this.last || !this.gap) return false
    this.missed = this.last + 1
    return true
  }

  feed({ n, c = [] }: Turn): void {
    if (n <= this.last || this.pending.has(n)) return
    this.pending.set(n, c)
    this.closeRanks()
  }

  feedLog({ turns, upto }: TurnLog): void {
    for (const [n, ...orders] of turns) if (n > this.n) this.pending.set(n, orders)
    this.last = Math.max(this.last, upto)
    this.closeRanks()
  }

  /** A turn counts once none before it is missing. */
  private closeRanks(): void {
    while (this.pending.has(this.last + 1)) this.last++
  }

  /** Whether turns have come that can't be played, because earlier ones are missing. */
  get gap(): boolean {
    for (const n of this.pending.keys()) if (n > this.last) return true
    return false
  }

  /** Ticks that can be played with the turns in hand. */
  credit(): number {
    return this.left + (this.last - this.n) * this.ticks
  }

  nextTurn(): void {
    const n = ++this.n
    const orders = this.pending.get(n) ?? []
    this.pending.delete(n)
    const { A } = this
    for (const raw of orders) {
      const c = netClean(raw, this.count)
      if (c?.t === 'away' && c.on) this.anyAway = true
      if (!A) {
        if (c) this.draftCmd(c)
        continue
      }
      if (c) A.queue.push(c as HdCommand)
      if (raw.p === this.seat && typeof raw.seq === 'number') this.onAck?.(raw.seq)
    }
    if (A) this.left = this.ticks
    else if (this.takes.every((hero) => hero !== undefined)) this.startArena()
    else if (n >= this.draftTurns) {
      this.finishDrafts()
      this.startArena()
    }
  }

  // ---- The draft

  /** Seconds left of it. */
  draftLeft(): number {
    return halfUp((Math.max(0, this.draftTurns - this.n) * this.turnMs) / 10) / 100
  }

  taken(): string[] {
    return this.shells.filter((hero) => hero !== undefined)
  }

  /** Pieces and gifts of the other players. */
  takenPieces(p: number): string[] {
    return takenOf(
      this.drafts.map(({ players: [holder] }) => holder),
      p,
    )
  }

  draftCmd(c: TableCommand & { p: number }): void {
    const { p } = c
    if (c.t === 'away') {
      this.awayAtStart[p] = c.on
      return
    }
    if (this.takes[p] !== undefined || (c.t !== 'refresh' && c.t !== 'take')) return
    const draft = this.drafts[p]
    const [holder] = draft.players
    const card = holder.hero === undefined ? draft.draft!.cards[c.i].hero : holder.roll?.cards[c.i]?.id
    if (c.t === 'take' && c.id !== undefined && c.id !== card) return
    if (holder.hero !== undefined) {
      if (c.t === 'take') this.takeRoll(p, c.i)
      else rollRefresh(draft.seed, 0, holder, c.i, this.takenPieces(p))
    } else if (c.t === 'take') this.take(p, c.i)
    else draftRefresh(draft, c.i, this.taken())
  }

  take(p: number, i: number): void {
    const { drafts } = this
    const run = drafts[p]
    const { hero } = run.draft!.cards[i]
    this.shells[p] = hero
    run.draft!.pick = i
    const taken = this.taken()
    drafts.forEach((other, q) => {
      if (this.shells[q] !== undefined) return
      for (const card of other.draft!.cards) if (card.hero === hero) draftSwap(other, card, taken)
    })
    if (this.mode === 'std') {
      this.takes[p] = hero
      return
    }
    const [holder] = run.players
    holder.hero = hero
    holder.rollQ = [...TUN.custom.rollStart]
    rollNext(run.seed, 0, holder, this.takenPieces(p))
  }

  /** False when there was nothing to take. */
  takeRoll(p: number, i: number): boolean {
    const { drafts } = this
    const { seed, players } = drafts[p]
    const [holder] = players
    if (!rollTake(holder, i)) return false
    rollNext(seed, 0, holder, this.takenPieces(p))
    drafts.forEach((other, q) => {
      if (q !== p && other.players[0].roll) rollSwap(other.seed, 0, other.players[0], this.takenPieces(q))
    })
    if (!holder.roll) this.takes[p] = holder.hero
    return true
  }

  /** Chooses for whoever hasn't. */
  finishDrafts(): void {
    this.drafts.forEach(({ players: [holder] }, p) => {
      if (this.shells[p] === undefined) this.take(p, 0)
      while (holder.roll && this.takeRoll(p, holder.roll.sel || 0));
    })
  }

  startArena(): void {
    const { seed, diff, threats, mode, takes } = this
    const run = newRun({ seed, diff, threats, mode, heroes: takes as string[] })
    if (mode === 'custom')
      run.players.forEach((player, p) => {
        const { kit, abil, rollN } = this.drafts[p].players[0]
        Object.assign(player, { kit: { ...kit }, abil: { ...abil }, rollN, gifts: [], roll: undefined, rollQ: [] })
      })
    run.phase = 'break'
    run.draft = undefined
    const A = new Arena({ run })
    A.cmd = (command) => void this.send(command)
    this.awayAtStart.forEach((on, p) => {
      if (on) A.queue.push({ t: 'away', p, on })
    })
    this.run = run
    this.A = A
  }

  // ---- Pace

  private get running(): boolean {
    return this.A !== undefined && !this.A.over
  }

  /** A frame of so many seconds; `drain` hears of every tick that is seen. */
  advance(dt: number, drain?: () => void): void {
    while (!this.A && this.n < this.last) this.nextTurn()
    if (!this.running) return
    const start = this.credit()
    if (this.catching || start >= NET.far) {
      this.catchUp()
      return
    }
    if (start <= 0) {
      this.acc = Math.min(this.acc + dt, DT)
      return
    }
    this.acc += start > NET.steady ? dt * NET.quick : dt
    while (this.acc >= DT && this.credit() > 0 && this.running) {
      this.stepOne()
      this.acc -= DT
      drain?.()
    }
    if (this.credit() <= 0) this.acc = Math.min(this.acc, DT)
  }

  /** Plays one tick. A quiet one is neither seen nor heard. */
  stepOne(quiet = false): void {
    if (!this.left) this.nextTurn()
    const A = this.A!
    A.step()
    this.left--
    if (quiet) A.events.length = 0
    else if (A.tick % NET.hashEvery === 0) this.onHash?.(A.tick, A.stateHash())
  }

  /** Plays unseen for as long as a frame allows. */
  catchUp(): void {
    const from = this.clock()
    while (this.credit() > NET.steady && this.running) {
      this.stepOne(true)
      if (this.clock() - from > NET.burstMs) break
    }
    this.catching = this.credit() > NET.steady && this.running
    this.acc = 0
  }
}
