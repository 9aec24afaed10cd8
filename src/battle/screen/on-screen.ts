// How a hero shows its mechanics on the battle screen and explains them in the details: one call, in a file of its own.
//
//   onScreen('grorax', {
//     pips: (u) => ({ lit: u.dChant ?? u.flags.chant ?? 0, most: TUNING.chantMax, col: '#ff6a5a' }),
//     events: { chant(ui, { u, v }) { u.dChant = v; ui.floatAt(u, `Напев ${v}`, '#ff7a6a', 11) } },
//     holds: { chant: 0.55 },
//     states: ({ flags }) => [gauge('Напев', flags.chant, TUNING.chantMax, 'Каждый шаг усиливает абсолютную технику.')],
//     conditions: { chantFull: 'Нужен полный Напев.' },
//   })
//
// The file is heroes/HERO.ts (a pack's hero: overlay.ts in its folder), and its English stands beside it. Everything is optional,
// and a second entry of one name is refused. The rules run ahead of the screen: an event writes what the player has seen into a
// field of the unit (`dChant`, merged into `BattleUnit` in the hero's file), which the gauges read first. cues.ts has what events
// share, details/status-row.ts and details/formats.ts what rows do. For all else there are the hooks of pack-hooks.ts.
// details/explained.browser.test.ts finds what a hero has left without an explanation.
import type { Context } from '../../art/canvas.ts'
import type { BuffCondition } from '../../core/content/abilities.ts'
import type { UI } from '../../shell/ui.ts'
import type { Battle } from '../battle.ts'
import { CHANGES, type Change } from '../changes.ts'
import type { EventKind, EventOf } from '../events.ts'
import type { BattleBuff, BattleUnit } from '../unit.ts'
import { COND, EXTRA, MARK, NAMED } from './details/buff-texts.ts'
import type { NewStatus } from './details/status-row.ts'
import type { Spot } from './placement.ts'
import type { BattleScreenState } from './state.ts'
import { EV_TIME } from './timing.ts'
import type { Chore } from './warm-up.ts'

/** A list in which what does not apply may stand as it comes: `[flags.cover && 'Прикрытие']`. */
export type Some<T> = readonly (T | false | 0 | '' | null | undefined)[]

export type EventEffect<K extends EventKind> = (ui: UI, e: EventOf<K>, bt: BattleScreenState) => void
export type EventEffects = { [K in EventKind]?: EventEffect<K> }

export interface Pips {
  lit: number
  most: number
  col: string
  /** Pixels from the card's edge to the tags after them, where the usual gap does not serve. */
  end?: number
}

export interface HeroOnScreen {
  // Asked of the hero alone; a summon has an entry under its own id.

  /** Short tags on its card, the most important first. They are read again after an event about the unit. */
  tags?(u: BattleUnit, battle: Battle): Some<string>
  /** The row of pips at the foot of its card. */
  pips?(u: BattleUnit): Pips | undefined
  /** Draws into that foot, from `tx` on; (x, y) is the card's corner. Answers where the tags begin. */
  card?(ui: UI, c: Context, u: BattleUnit, x: number, y: number, tx: number): number
  /** Takes the place of the energy ring: 46 by 30 around (x, y). */
  gauge?(ui: UI, c: Context, u: BattleUnit, x: number, y: number, ready: boolean): void
  /** A small round sign on its card. */
  badge?(c: Context, u: BattleUnit, x: number, y: number, r: number): void
  /** First paintings of its other forms and its summons, which are done behind the curtain. */
  chores?(ui: UI, u: BattleUnit): Chore[]
  /** Its rows in the details. A row with the name of a buff adds its text to that buff. */
  states?(u: BattleUnit, battle: Battle): Some<NewStatus>

  // Asked in every battle, since what a hero leaves on others can outlive it or be taught.

  allyTags?(u: BattleUnit, battle: Battle): Some<string>
  /** Under a foe's bars and beside the boss bar. Debuffs are listed under the bars by themselves. */
  foeTags?(u: BattleUnit, battle: Battle): Some<string>
  /** Rows in the details of any unit, of either side. */
  anyStates?(u: BattleUnit, battle: Battle): Some<NewStatus>
  /** Draws at the right end of a foe's bars. */
  foeGauge?(ui: UI, c: Context, u: BattleUnit, right: number, y: number): void
  /** Draws over a foe's figure, and behind all who stand on the stage. */
  overFoe?(ui: UI, c: Context, u: BattleUnit, at: Spot, battle: Battle): void
  behind?(ui: UI, c: Context, bt: BattleScreenState): void
  /** Every frame, in real time. */
  update?(bt: BattleScreenState, dt: number): void
  /** Anybody's action begins. */
  act?: EventEffect<'act'>

  // Entries of tables.

  /** What its events change on the screen, and the seconds for which each stays on show (timing.ts has some already). */
  events?: EventEffects
  holds?: Partial<Record<EventKind, number>>
  /** What buffs do. By stat key: a stat of its own, a mark without a value. */
  stats?: Record<string, Change>
  marks?: Record<string, (buff: BattleBuff) => string>
  /** By the buff's name: its whole text, a sentence after the usual ones. */
  named?: Record<string, string>
  extra?: Record<string, string>
  conditions?: Partial<Record<BuffCondition, string>>
}

const HEROES = new Map<string, HeroOnScreen>()
const NOTHING: HeroOnScreen = {}

/** All entries, in the order of their files. */
export const ON_SCREEN: HeroOnScreen[] = []
export const EVENT_EFFECTS: EventEffects = {}

function addEntries(table: object, entries: object = {}): void {
  for (const name of Object.keys(entries)) if (Object.hasOwn(table, name)) throw new Error(`${name} is shown already`)
  Object.assign(table, entries)
}

/** For events that are no single hero's. */
export const showEvents = (effects: EventEffects): void => addEntries(EVENT_EFFECTS, effects)

export function onScreen(hero: string, shown: HeroOnScreen): void {
  if (HEROES.has(hero)) throw new Error(`${hero} is shown already`)
  addEntries(EVENT_EFFECTS, shown.events)
  addEntries(EV_TIME, shown.holds)
  addEntries(CHANGES, shown.stats)
  addEntries(MARK, shown.marks)
  addEntries(NAMED, shown.named)
  addEntries(EXTRA, shown.extra)
  addEntries(COND, shown.conditions)
  HEROES.set(hero, shown)
  ON_SCREEN.push(shown)
}

export const isOnScreen = (hero: string): boolean => HEROES.has(hero)

export const ownOf = (u: BattleUnit): HeroOnScreen => (u.side === 'ally' && HEROES.get(u.summon ? u.id : u.charId)) || NOTHING

/** What applies of a list. */
export const applying = <T>(some: Some<T> = []): T[] => some.filter(Boolean) as T[]
