// Where the character packs take part in the battle screen. Each hook is one operation, called without a test, and answers here as
// if its pack were not there. A pack joins them from its own folder with `wrap`.
import { extend } from '../../core/extend.ts'
import type { Key } from '../../shell/keys.ts'
import { type Point, UI } from '../../shell/ui.ts'
import type { Battle } from '../battle.ts'
import type { BattleEvent, EventOf } from '../events.ts'
import type { BattleUnit } from '../unit.ts'
import type { Spot } from './placement.ts'
import type { SubRow } from './sub-menu.ts'

type C = CanvasRenderingContext2D
type Unit = BattleUnit

/** Where each foe stands: its feet, and the size of its picture. */
export type EnemyLayout = ReadonlyMap<BattleUnit, Point & { readonly s: number }>

const packHooks = extend(UI, {
  // Every frame; every action, which a pack may hold longer with `e.hold`.
  saihyUpdate(_dt: number): void {},
  tromitoUpdate(_dt: number): void {},
  vrofethaUpdate(_dt: number): void {},
  fivesUpdate(_dt: number): void {},
  tromitoAct(_e: EventOf<'act'>): void {},
  fivesAct(_e: EventOf<'act'>): void {},

  // Events that the screen does not know; true when taken. `saihyEvent` gets what nobody took.
  foursEvent: (_e: BattleEvent): boolean => false,
  tromitoEvent: (_e: BattleEvent): boolean => false,
  vrofethaEvent: (_e: BattleEvent): boolean => false,
  fivesEvent: (_e: BattleEvent): boolean => false,
  saihyEvent(_e: BattleEvent): void {},

  // Group attacks and chain attacks.
  askAllOut(): void {},
  quelmOptions: (): SubRow[] => [],
  chainOpen: (): boolean => false,
  chainKey(_key: Key | undefined, _code: string): void {},

  // Behind the units, over them, and over everything.
  tromitoBack(_c: C, _lay: EnemyLayout): void {},
  vrofethaBack(_c: C, _lay: EnemyLayout): void {},
  fivesBack(_c: C, _lay: EnemyLayout): void {},
  tromitoField(_c: C, _lay: EnemyLayout): void {},
  vrofethaField(_c: C, _lay: EnemyLayout): void {},
  fivesField(_c: C, _lay: EnemyLayout): void {},
  drawStitch(_c: C, _lay: EnemyLayout): void {},
  drawQuelm(_c: C, _lay: EnemyLayout): void {},
  intentTag(_c: C, _u: Unit, _at: Spot): void {},
  drawOneMore(_c: C): void {},
  tromitoOver(_c: C): void {},
  vrofethaOver(_c: C): void {},

  // What stands in the place of an ally who is away.
  capsuleGlyph(_c: C, _x: number, _y: number, _scale: number): void {},
  portalRing(_c: C, _x: number, _y: number, _r: number, _alpha: number): void {},

  // Where summons stand.
  gynoidPos: (): Point | undefined => undefined,
  fivesPos: (_u: Unit): Point | undefined => undefined,

  // Tags below the bars; a pack may add some and take some away.
  tromitoFoeTags(_u: Unit, _tags: string[]): void {},
  vrofethaFoeTags(_u: Unit, _tags: string[]): void {},
  saihyTags(_u: Unit, _tags: string[]): void {},

  // The turn order. True when the icon was drawn.
  fivesIcon: (_c: C, _u: Unit, _x: number, _y: number, _size: number): boolean => false,
  gynoidIcon(_c: C, _x: number, _y: number, _size: number): void {},
  tromitoRail(_c: C, _u: Unit, _x: number, _y: number, _size: number): void {},
  tromitoRailFx(_c: C): void {},

  // An ally's card. The answer is where its line of tags begins.
  foursCard: (_c: C, _u: Unit, _x: number, _y: number, _tags: string[], tx: number): number => tx,
  tromitoCard: (_c: C, _u: Unit, _x: number, _y: number, _tags: string[], tx: number): number => tx,
  vrofethaCard: (_c: C, _u: Unit, _x: number, _y: number, _tags: string[], tx: number): number => tx,
  fivesCard: (_c: C, _u: Unit, _x: number, _y: number, _tags: string[], tx: number): number => tx,
  /** True when another portrait was drawn. */
  tromitoPortrait: (_c: C, _u: Unit, _x: number, _y: number, _size: number): boolean => false,

  // The commands of the current ally.
  drawRageflethModes(_c: C, _u: Unit): void {},
  fivesCommands(_c: C, _b: Battle, _u: Unit, _x: number, _y: number): void {},
})

type PackHooks = typeof packHooks
declare module '../../shell/ui.ts' {
  interface UI extends PackHooks {}
}
