// The moments of the battle screen, in one table: how a hero, a pack or a mode shows its mechanics there and explains them in the
// details. Each answers them in one call, from its own folder, and the screen names nobody:
//
//   onScreen('grorax', {
//     pips: (u) => ({ lit: u.dChant ?? u.flags.chant ?? 0, most: TUNING.chantMax, col: '#ff6a5a' }),
//     events: { chant(ui, { u, v }) { u.dChant = v; floatAt(ui, u, `Напев ${v}`, '#ff7a6a', 11) } },
//     holds: { chant: 0.55 },
//     states: ({ flags }) => [gauge('Напев', flags.chant, TUNING.chantMax, 'Каждый шаг усиливает абсолютную технику.')],
//     conditions: { chantFull: 'Нужен полный Напев.' },
//   })
//
// The file is overlay.ts in the hero's room, and its English stands beside it. Everything is optional,
// and a second entry of one name is refused. The rules run ahead of the screen: an event writes what the player has seen into a
// field of the unit (`dChant`, merged into `BattleUnit` in the hero's file), which the gauges read first. cues.ts and apply-event.ts
// have what events share, details/status-row.ts and battle/formats.ts what rows do. What a whole kind of battle does in its own way:
// kinds.ts.
// details/explained.browser.test.ts finds what a hero has left without an explanation.
import type { Context } from '../../art/canvas.ts'
import type { FoeLike } from '../../art/foes/table.ts'
import type { Look } from '../../art/people/look.ts'
import type { BuffCondition } from '../../core/content/abilities.ts'
import type { ElementId } from '../../core/elements.ts'
import type { Key } from '../../shell/keys.ts'
import type { Point, UI } from '../../shell/ui.ts'
import type { Battle } from '../battle.ts'
import { CHANGES, type Change } from '../changes.ts'
import type { EventKind, EventOf } from '../events.ts'
import type { ActionKind } from '../hit-options.ts'
import type { Command } from '../turns/commands.ts'
import type { PreviewRow } from '../turns/preview-rows.ts'
import type { BattleBuff, BattleUnit } from '../unit.ts'
import { COND, EXTRA, MARK, NAMED, PASSING } from './details/buff-texts.ts'
import type { NewStatus } from './details/status-row.ts'
import type { ForecastWord } from './hud/forecast.ts'
import type { EnemyLayout, Spot } from './placement.ts'
import type { BattleScreenState, SubMenu } from './state.ts'
import type { SubRow } from './sub-menu.ts'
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

/** How a hero stands there while it is not itself. */
export interface Form {
  /** Another person, the picture of a foe, or nobody at all. */
  look?: Look
  foe?: FoeLike
  gone?: boolean
  alpha?: number
  /** Draws over the figure, whose feet are at (x, y). */
  sign?(ui: UI, c: Context, x: number, y: number, scale: number): void
}

/** What a hero chooses besides the action and its aim, with the keys up and down. */
export interface Choice {
  /** The action for which it is made; without one it is open at any time. */
  of?: 'basic' | 'skill'
  /** Draws it; the command panel begins at (x, y). */
  draw(ui: UI, c: Context, u: BattleUnit, x: number, y: number, battle: Battle): void
  step(ui: UI, u: BattleUnit, up: boolean): void
}

/** A menu that opens over the battle. `bt.sub` names it by its type. */
export interface Menu {
  title: string
  rows(ui: UI): SubRow[]
}

/** A choice that takes all keys until it is made. */
export interface Question {
  open(ui: UI): boolean
  key(ui: UI, key: Key | undefined, code: string): void
  /** What stands in the place of the commands meanwhile. */
  name: string
}

export interface Pain {
  tag: string
  /** The tag also stands beside the boss bar. */
  onBoss: boolean
  ails(u: BattleUnit): boolean
}

export interface OnScreen {
  // Asked of the hero alone; a summon has an entry under its own id.

  /** Short tags on its card, the most important first. They are read again after an event about the unit. */
  tags?(u: BattleUnit, battle: Battle): Some<string>
  /** Those before all other tags, and those after them. */
  firstTags?(u: BattleUnit, battle: Battle): Some<string>
  lastTags?(u: BattleUnit, battle: Battle): Some<string>
  /** The row of pips at the foot of its card. */
  pips?(u: BattleUnit): Pips | undefined
  /** Draws into that foot, from `tx` on; (x, y) is the card's corner. Answers where the tags begin. */
  card?(ui: UI, c: Context, u: BattleUnit, x: number, y: number, tx: number): number
  /** Takes the place of the energy ring: 46 by 30 around (x, y). */
  gauge?(ui: UI, c: Context, u: BattleUnit, x: number, y: number, ready: boolean): void
  /** A small round sign on its card. */
  badge?(c: Context, u: BattleUnit, x: number, y: number, r: number): void
  form?(u: BattleUnit): Form | undefined
  choice?: Choice
  /** Draws beside its commands, whose panel begins at (x, y). */
  commands?(ui: UI, c: Context, u: BattleUnit, x: number, y: number, battle: Battle): void
  /** Where texts about a summon rise, its face in the turn order, and the colour around it. */
  spot?(ui: UI, u: BattleUnit): Point
  face?(ui: UI, c: Context, u: BattleUnit, x: number, y: number, size: number): void
  frame?: string
  /** Why it can't use a command for now; an ultimate, though its energy is full. */
  refusal?: Partial<Record<Command, string>>
  /** A line about a summon in the details. */
  summary?(u: BattleUnit): string
  /** First paintings of its other forms and its summons, which are done behind the curtain. */
  chores?(ui: UI, u: BattleUnit): Chore[]
  /** Its rows in the details. A row with the name of a buff adds its text to that buff. */
  states?(u: BattleUnit, battle: Battle): Some<NewStatus>

  // Asked in every battle, since what a hero leaves on others can outlive it or be taught.

  allyTags?(u: BattleUnit, battle: Battle): Some<string>
  /** What ails a unit beside ice, breaks and damage over time. Like those its tag comes into sight with its event. */
  pain?: Pain
  /** Under a foe's bars and beside the boss bar. Debuffs are listed under the bars by themselves. */
  foeTags?(u: BattleUnit, battle: Battle): Some<string>
  /** Rows in the details of any unit, of either side. */
  anyStates?(u: BattleUnit, battle: Battle): Some<NewStatus>
  /** Draws at the right end of a foe's bars. */
  foeGauge?(ui: UI, c: Context, u: BattleUnit, right: number, y: number): void
  /** The last word on anybody's tags: changes their list. */
  retag?(u: BattleUnit, tags: string[], bt: BattleScreenState | undefined): void
  /** Draws on the card of any ally, with its corner at (x, y), and may change its tags. Answers where they begin, if not at `tx`. */
  anyCard?(ui: UI, c: Context, u: BattleUnit, x: number, y: number, tags: string[], tx: number): number | undefined
  /** A weakness that a foe was given, as the player has seen it. */
  givenWeakness?(u: BattleUnit): ElementId | null | undefined
  /** Changes the words over a foe that tell what the picked action would do to it. */
  foretell?(row: PreviewRow, words: ForecastWord[]): void
  /** Draws over a foe's figure, and over its bars. */
  overFoe?(ui: UI, c: Context, u: BattleUnit, at: Spot, battle: Battle): void
  overBars?(ui: UI, c: Context, u: BattleUnit, at: Spot): void
  /** Draws behind all who stand on the stage, over them, and over the whole screen. */
  behind?(ui: UI, c: Context, bt: BattleScreenState, layout: EnemyLayout): void
  over?(ui: UI, c: Context, bt: BattleScreenState, layout: EnemyLayout): void
  above?(ui: UI, c: Context, bt: BattleScreenState): void
  /** Draws a panel at the top, under the names of actions and messages. */
  panel?(ui: UI, c: Context, bt: BattleScreenState, battle: Battle): void
  /** Draws over a cell of the turn order, and over all of it. */
  overCell?(ui: UI, c: Context, u: BattleUnit, x: number, y: number, size: number): void
  overTurns?(ui: UI, c: Context, bt: BattleScreenState): void
  /** Draws beside the skill points, whose panel begins at (x, y). Answers how far down it needs the right side. */
  points?(ui: UI, c: Context, battle: Battle, x: number, y: number): number | undefined
  /** A short note beside one of several skills. */
  skillNote?(u: BattleUnit, skill: number): { text: string; col: string } | undefined
  /** Every frame, in real time. */
  update?(bt: BattleScreenState, dt: number, ui: UI): void
  /** Anybody's action begins; an ally's command is due. */
  act?: EventEffect<'act'>
  turn?: EventEffect<'turn'>
  question?: Question

  // Entries of tables.

  /** What its events change on the screen, and the seconds for which each stays on show. */
  events?: EventEffects
  holds?: Partial<Record<EventKind, number>>
  /** Labels of damage that are not written, since something else on the screen tells them. */
  unsaid?: readonly string[]
  /** What is heard when such an action begins. */
  sounds?: Partial<Record<ActionKind, string>>
  /** Its menus over the battle. */
  menus?: Partial<Record<SubMenu['type'], Menu>>
  /** What buffs do. By stat key: a stat of its own, a mark without a value. */
  stats?: Record<string, Change>
  marks?: Record<string, (buff: BattleBuff) => string>
  /** By the buff's name: its whole text, a sentence after the usual ones. */
  named?: Record<string, string>
  extra?: Record<string, string>
  /** Names of lasting buffs that end before the battle does. */
  passing?: readonly string[]
  conditions?: Partial<Record<BuffCondition, string>>
}

const HEROES = new Map<string, OnScreen>()
const NOTHING: OnScreen = {}

/** All entries, in the order of their files. */
export const ON_SCREEN: OnScreen[] = []
export const EVENT_EFFECTS: EventEffects = {}
export const ACT_SOUNDS: Partial<Record<ActionKind, string>> = { ult: 'ult', fusion: 'ult', contact: 'text' }
/** Labels of damage that are not written. */
export const UNSAID = new Set<string>()
export const MENUS: Partial<Record<SubMenu['type'], Menu>> = {}

function addEntries(table: object, entries: object = {}): void {
  for (const name of Object.keys(entries)) if (Object.hasOwn(table, name)) throw new Error(`${name} is shown already`)
  Object.assign(table, entries)
}

/** For what is no single hero's. */
export function onEveryScreen(shown: OnScreen): void {
  addEntries(EVENT_EFFECTS, shown.events)
  addEntries(EV_TIME, shown.holds)
  addEntries(ACT_SOUNDS, shown.sounds)
  addEntries(MENUS, shown.menus)
  for (const label of shown.unsaid ?? []) UNSAID.add(label)
  for (const name of shown.passing ?? []) PASSING.add(name)
  addEntries(CHANGES, shown.stats)
  addEntries(MARK, shown.marks)
  addEntries(NAMED, shown.named)
  addEntries(EXTRA, shown.extra)
  addEntries(COND, shown.conditions)
  ON_SCREEN.push(shown)
}

export const showEvents = (events: EventEffects): void => onEveryScreen({ events })

export function onScreen(hero: string, shown: OnScreen): void {
  if (HEROES.has(hero)) throw new Error(`${hero} is shown already`)
  HEROES.set(hero, shown)
  onEveryScreen(shown)
}

export const isOnScreen = (hero: string): boolean => HEROES.has(hero)

export const ownOf = (u: BattleUnit): OnScreen => (u.side === 'ally' && HEROES.get(u.summon ? u.id : u.charId)) || NOTHING

/** The question that waits for an answer. */
export const openQuestion = (ui: UI): Question | undefined => ON_SCREEN.find(({ question }) => question?.open(ui))?.question

/** What applies of a list. */
export const applying = <T>(some: Some<T> = []): T[] => some.filter(Boolean) as T[]
