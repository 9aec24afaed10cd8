// One battle: pure rules without a page or a clock. Features add their operations with `extend`.
import { makeRandom, type Random } from '../core/random.ts'
import { TUNING } from '../core/tuning.ts'
import type { BattleOptions, BattleResult } from '../world/battle-options.ts'
import type { BattleEvent, Deed, EventOf } from './events.ts'
import { withBattleFields } from './fields.ts'
import type { ActionKind } from './hit-options.ts'
import type { Heard } from './moments.ts'
import { alive, spdOf } from './stats.ts'
import { type BattleUnit, makeAlly } from './unit.ts'

export const noReward = (): BattleResult['reward'] => ({
  exp: 0,
  credits: 0,
  jade: 0,
  drops: [],
  gifts: [],
  contacts: [],
  foes: [],
})

export class Battle {
  readonly opts: BattleOptions
  /** The only source of chance: one seed replays one battle. */
  readonly rng: Random
  readonly allies: BattleUnit[] = []
  /** The foes of every wave as `id:level`. */
  readonly waves: string[][]
  wave = 0
  enemies: BattleUnit[] = []
  /** Skill points, and how many there can be. */
  sp: number
  spMax = TUNING.spMax
  ev: BattleEvent[] = []
  /** `input` while `current` awaits a command, `choice` while a pack asks for one of its own. */
  phase: 'run' | 'input' | 'choice' | 'over' = 'run'
  current: BattleUnit | null = null
  /** Who acts before anybody else. */
  extra: BattleUnit | null = null
  over = false
  result: BattleResult | null = null
  readonly boss: boolean
  readonly noFlee: boolean
  reward = noReward()
  fusionsUsed = new Set<string>()

  /** Turns served, ally actions finished, action value elapsed. */
  round = 0
  actions = 0
  clock = 0

  /** Whose action runs, of which kind. */
  acting: BattleUnit | null = null
  actKind: ActionKind | null = null
  /** Goes up with every ability of the party; `actN` with every action of anybody. */
  actSerial = 0
  actN = 0
  /** Those hit in the running action, and the foes whose health it brought down to half. */
  hitThisAction = new Set<BattleUnit>()
  crossed = new Set<BattleUnit>()
  /** The ability that is being carried out. */
  deed: Deed | null = null
  /** The foe whose turn it is. */
  foeOnTurn: BattleUnit | null = null
  /** Whose turn is ending, also one that was lost. */
  ending: BattleUnit | null = null

  /** Who gets one more action. */
  oneMore: BattleUnit | null = null

  summons: BattleUnit[] = []
  /** Who answers which moment, once somebody has asked. */
  heard: Heard | undefined = undefined
  /** Turns of foes in this wave, and how often the field itself struck. */
  fieldTurn = 0
  fieldStrikes = 0

  constructor(options: BattleOptions) {
    withBattleFields(this)
    this.opts = options
    this.rng = makeRandom(options.seed || 1)
    // Not with `map`: once V8 has compiled that, its lists are of another kind, and all that reads them is compiled anew.
    for (const spec of options.party) this.allies.push(makeAlly(spec, this.allies.length))
    this.waves = (options.waves ?? [options.enemies ?? []]).map((wave) => [...wave])
    this.sp = options.sp ?? TUNING.spStart
    this.boss = !!options.boss
    this.noFlee = !!options.noFlee
    this.gather(false)
    this.tell('made')
    this.spawnWave(true)
    // Whoever makes the battle may still bring something into it.
    this.heard = undefined
  }

  /** Reports something. Every event goes through here. */
  push(event: BattleEvent): void {
    this.ev.push(event)
    if (!this.deed) return
    const helps = event.t === 'heal' || event.t === 'shield' || event.t === 'status' || event.t === 'revive'
    if (helps && event.u.side === 'ally') this.deed.reached.add(event.u)
  }

  /** Hands over what has happened since the last call. */
  drain(): BattleEvent[] {
    const events = this.ev
    this.ev = []
    return events
  }

  get living(): BattleUnit[] {
    return this.enemies.filter(alive)
  }

  get livingAllies(): BattleUnit[] {
    return this.allies.filter(alive)
  }

  get livingSummons(): BattleUnit[] {
    return this.summons.filter(alive)
  }

  /** The living ally with this kit. */
  ally(charId: string): BattleUnit | undefined {
    return this.allies.find((u) => u.charId === charId && alive(u))
  }

  /** Those beside `u` in the list. */
  adjacent(list: readonly BattleUnit[], u: BattleUnit): BattleUnit[] {
    const at = list.indexOf(u)
    if (at < 0) return []
    return this.ask('crowded', u) ? list.filter((other) => other !== u) : list.filter((_, i) => Math.abs(i - at) === 1)
  }

  /** How far everybody is from their next turn. */
  orderSnap(cur: BattleUnit | null): EventOf<'order'> {
    const av = new Map<BattleUnit, number>()
    for (const list of [this.allies, this.enemies, this.summons]) for (const u of list) if (alive(u)) av.set(u, u.av)
    const order: EventOf<'order'> = { t: 'order', av, cur }
    this.tell('order', order)
    return order
  }

  /** Brings the next turn closer by a share of a whole one. */
  advance(u: BattleUnit, share: number): void {
    u.av = Math.max(0, u.av - (share * TUNING.avBase) / spdOf(u))
    this.tell('advanced', u, share)
  }

  delay(u: BattleUnit, share: number): void {
    u.av += (share * TUNING.avBase) / spdOf(u)
  }

  /** `u` begins an action. Every action begins here; its `act` event is the caller's. */
  beginAction(u: BattleUnit, kind: ActionKind): void {
    this.tell('action', u, kind)
    this.acting = u
    this.actKind = kind
    this.deed = null
    // What opens the battle comes before the first counted action.
    if (kind === 'tech' || kind === 'first') return
    this.actN++
    // These go on with the tallies of the action before them.
    if (kind === 'follow' || kind === 'contact') return
    if (this.hitThisAction.size) this.hitThisAction.clear()
    if (kind === 'enemy') return
    this.actSerial++
    if (this.crossed.size) this.crossed.clear()
  }

  endAction(): void {
    this.acting = null
    this.actKind = null
  }
}
