// The moments of a battle at which features join it: one table names each. Whoever brings rules
// of its own (a pack of heroes, wearers of a cone) answers them from its own folder:
//
//   export const tromito = joins(({ allies }) => allies.some(isTromito))     // once, in a file that extends nothing
//
//   tromito({                                                                // in any file of the feature
//     dmg: (battle, src, tgt, o) => …,
//   })
//
// A battle gathers once who takes part in it, in the order in which the features were loaded. A moment that nobody answers costs
// nothing. What one hero does for itself stands in its kit (kit.ts).
import type { AbilityDef } from '../core/content/abilities.ts'
import type { EnemySkill } from '../core/content/foes.ts'
import type { ElementId } from '../core/elements.ts'
import { extend } from '../core/extend.ts'
import { Battle } from './battle.ts'
import type { ActionKind, HitOptions } from './hit-options.ts'
import type { Command } from './turns/commands.ts'
import type { BattleUnit } from './unit.ts'

type Unit = BattleUnit

/** What a hit did: whether it was the first blow of a foe's action on this ally, and the health and shield before it. */
export interface Blow {
  first: boolean
  lost: number
  shieldBefore: number
}

export interface Moments {
  /** The battle is made, and nobody is on the field; a foe comes on it. */
  made(): void
  foeIn(foe: Unit): void
  /** The battle starts: before the heroes' own starts, after them, and when everybody has what they begin with. */
  opening(): void
  start(): void
  ready(): void
  /** A later wave has come. */
  wave(): void

  /** So much action value has passed; anybody's turn is served. */
  tick(d: number): void
  served(): void
  /** An ally's turn begins, even one that is then skipped: before everybody else's rules, and after them. */
  wakes(u: Unit): void
  turn(u: Unit): void
  /** The same turn, before anything can keep the ally from it. An answer ends it. */
  held(u: Unit): 'dead' | 'skip' | undefined
  /** An ally's turn was skipped. */
  skipped(u: Unit): void
  /** An ally's command is due, or its action is over. True puts it off: `resume` goes on. */
  pause(resume: () => void): boolean
  /** An ally can act: its command is awaited next. */
  command(u: Unit): void
  /** The end of an ally's turn, before anything ages. */
  turnOver(u: Unit): void
  /** The end of any turn: buffs have aged, those that ran out are still there. */
  turnEnd(u: Unit): void
  /** A foe's turn, before its move is chosen; the move is known (`charged`: a released one). */
  foeTurn(foe: Unit): void
  foeMove(foe: Unit, skill: EnemySkill, charged: boolean): void
  /** Whether the intentions of a foe are known. */
  analyzed(foe: Unit): boolean

  /** Whether an ally can't use this command for now. */
  locked(u: Unit, command: Command): boolean
  /** Another price than skill points. */
  pay(u: Unit, kind: ActionKind, ability: AbilityDef): 'paid' | 'refused' | undefined
  /** The energy that an ultimate leaves, where it doesn't take all; the ultimate is over. */
  energyLeft(u: Unit, ability: AbilityDef): number | undefined
  ult(u: Unit): void
  /** On auto-battle: before anybody acts; true holds an ultimate back; whom it is meant for. */
  auto(): void
  holdUlt(u: Unit): boolean
  ultTarget(u: Unit): Unit | undefined

  /** An action of an ally is over: first of all, after the heroes' own answers, and last. */
  acted(u: Unit, kind: ActionKind): void
  after(u: Unit, kind: ActionKind, hits: readonly Unit[]): void
  answered(u: Unit, kind: ActionKind, hits: readonly Unit[]): void
  /** An ally has struck out of turn; so has whoever strikes for one. */
  follow(u: Unit, kind: ActionKind): void
  followed(u: Unit, hits: readonly Unit[]): void
  /** A follow-up attack whose condition has built up: true when it happened. */
  strike(): boolean
  /** Whatever waits for the end of an action. */
  settle(): void

  /** Added to the damage bonus, the crit damage, the defence reduction and the vulnerability. */
  dmg(src: Unit, tgt: Unit, o: HitOptions): number
  critD(src: Unit, tgt: Unit, o: HitOptions): number
  defDown(tgt: Unit): number
  vuln(src: Unit, tgt: Unit, o: HitOptions): number

  /** What an ally still takes of a foe's blow. */
  share(src: Unit, tgt: Unit, dmg: number, e: ElementId): number | undefined
  /** A foe's blow has used up an ally's shield. */
  shieldGone(u: Unit): void
  /** A foe has lost toughness; was broken; burns, by a tick of its turn or set off. */
  tough(src: Unit, tgt: Unit, amount: number, o: HitOptions): void
  broke(src: Unit, tgt: Unit): void
  burn(foe: Unit, tick: boolean): void
  /** The break damage of an ally, before what raises it. */
  burst(src: Unit, tgt: Unit, e: ElementId, dmg: number): void
  /** Share of a foe's damage over time that strikes it once more. */
  dotEcho(foe: Unit): number
  /** A unit was frozen by an ally; has thawed; was healed by one. */
  frozen(src: Unit, tgt: Unit): void
  thawed(u: Unit): void
  healed(u: Unit, amount: number, src: Unit): void
  /** An ally was hurt, the first time in this action, or has paid health: it may be about to fall. It has borne a blow and stands. */
  hurt(u: Unit): void
  struck(u: Unit, dealt: number): void
  /** An ally's blow has landed on a foe; any hit has, on a unit that had `before`. */
  blow(src: Unit, tgt: Unit, dealt: number, o: HitOptions): void
  landed(src: Unit, tgt: Unit, o: HitOptions, blow: Blow): void
  hit(tgt: Unit, before: number): void

  /** A unit is at 0: true saves it. An ally: before its own last chances, and after them. */
  save(u: Unit): boolean
  survive(u: Unit): boolean
  lastChance(u: Unit): boolean
  /** An ally has fallen. */
  fallen(u: Unit, src: Unit | null): void
  /** The owner of a summon has fallen: true when it was seen off. */
  ownerDown(summon: Unit): boolean
  /** A foe has fallen: before it pays, after it, and last when an ally did it. */
  beaten(foe: Unit, src: Unit | null): void
  fell(foe: Unit): void
  slain(src: Unit, foe: Unit): void
}

export type Moment = keyof Moments
type Args<M extends Moment> = Parameters<Moments[M]>
type Answer<M extends Moment> = ReturnType<Moments[M]>

/** A feature's rules: any of the moments, each told the battle first. */
export type Rules = { [M in Moment]?: (battle: Battle, ...args: Args<M>) => Answer<M> }
type Rule = (...args: unknown[]) => unknown

interface Joined {
  brings(battle: Battle): boolean
  rules: Partial<Record<Moment, Rule[]>>
}

const JOINED: Joined[] = []

/** `brings` tells whether a battle has those who bring the rules into it. */
export function joins(brings: (battle: Battle) => boolean): (rules: Rules) => void {
  const feature: Joined = { brings, rules: {} }
  JOINED.push(feature)
  return (rules) => {
    for (const [moment, rule] of Object.entries(rules) as [Moment, Rule][]) {
      feature.rules[moment] = [...(feature.rules[moment] ?? []), rule]
    }
  }
}

/** For rules that hold whoever is there: what lasts on others, or can be taught. */
export const always = joins(() => true)

/** Everybody who answers each moment of this battle. */
function gather(battle: Battle): Joined['rules'] {
  const all: Joined['rules'] = {}
  for (const { brings, rules } of JOINED) {
    if (!brings(battle)) continue
    for (const [moment, own] of Object.entries(rules) as [Moment, Rule[]][]) all[moment] = [...(all[moment] ?? []), ...own]
  }
  return all
}

type Sums = { [M in Moment]: Answer<M> extends number ? M : never }[Moment]

const NOBODY: readonly Rule[] = []

// Both run at every step of a battle, and most of the time nobody answers: no list of arguments is made for them.
function ask(this: Battle, moment: Moment, a?: unknown, b?: unknown, c?: unknown, d?: unknown): unknown {
  for (const rule of this.answerers(moment)) {
    const answer = rule(this, a, b, c, d)
    if (answer !== undefined && answer !== false) return answer
  }
  return undefined
}

function sum(this: Battle, moment: Moment, a?: unknown, b?: unknown, c?: unknown): number {
  let all = 0
  for (const rule of this.answerers(moment)) all += rule(this, a, b, c) as number
  return all
}

const asking = extend(Battle, {
  /** Those who answer a moment in this battle. */
  answerers(moment: Moment): readonly Rule[] {
    this.joined ??= gather(this)
    return this.joined[moment] ?? NOBODY
  },

  /** Tells of a moment, until somebody has an answer to it. */
  ask: ask as <M extends Moment>(moment: M, ...args: Args<M>) => Answer<M> | undefined,

  /** All answers together. */
  sum: sum as <M extends Sums>(moment: M, ...args: Args<M>) => number,
})

type Asking = typeof asking
declare module './battle.ts' {
  interface Battle extends Asking {
    joined?: Joined['rules']
  }
}
