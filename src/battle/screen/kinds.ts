// Whose battle is on the screen: what the screen does for it in another way than for any other. Each kind has one record, beside
// the one of its rules (src/world/battles/kinds.ts). An entry is put around the screen's own operation, as `wrap` does, but only
// its own battles hear of it:
//
//   battleScreen('trial', {
//     drawBattle: (previous) =>
//       function (c) {
//         previous.call(this, c)
//         if (!this.bt?.result) drawTutorialCoachBanner(this, c)
//       },
//     …
//   })
import type { Context } from '../../art/canvas.ts'
import type { OperationOf } from '../../core/extend.ts'
import type { UI } from '../../shell/ui.ts'
import type { BattleKindId } from '../../world/battles/kinds.ts'
import type { Game } from '../../world/game.ts'
import type { Battle } from '../battle.ts'
import type { BattleUnit } from '../unit.ts'
import type { BattleScreenState } from './state.ts'

/** Every kind answers these: its keys, its part of the display, its result and the ways on from it. Null: as in any battle. */
const ASKED = ['battleKey', 'drawBattle', 'drawResult', 'closeResult', 'loseOptions'] as const

/** These only some of them do in their own way. */
const OTHERS = [
  'updateBattle',
  'applyEvent',
  'commandKey',
  'loseChoice',
  'makeFilm',
  'followCineOn',
  'glaiklorFilmOn',
  'subOptions',
  'subKey',
  'drawSub',
  'enemyLayout',
  'enemyHud',
  'bossHud',
  'targetMark',
  'withHeroTags',
  'standingOf',
  'drawTurnOrder',
  'turnIcon',
  'unitPos',
  'drawDamageBoard',
  'drawActionBanner',
  'drawBattleMessage',
] as const

export const OWN_WAYS = [...ASKED, ...OTHERS]

type Own<K extends keyof UI> = (previous: OperationOf<UI, K>) => OperationOf<UI, K>

export type KindOnScreen = { readonly [K in (typeof ASKED)[number]]: Own<K> | null } & {
  readonly [K in (typeof OTHERS)[number]]?: Own<K>
} & {
  /** Whether its battles go on by themselves, where it has a memory of its own for that. Null: the one that ordinary battles share. */
  readonly auto: { get(ui: UI): boolean; set(ui: UI, on: boolean): void } | null
  /** The player's hero whose cone an ally wears, where its fighters have keys of their own. */
  heroOf?(game: Game, u: BattleUnit): string | null | undefined
  /** The first press on its result may decide something. */
  readonly resultAsks?: true
  /** Draws a gauge of its own beside the skill points, with its middle at (x, y). True where it stands in the way. */
  gauge?(ui: UI, c: Context, battle: Battle, x: number, y: number): boolean
  /** The battle is there, and nothing of it was played yet. */
  begin?(ui: UI, bt: BattleScreenState): void
}

const KINDS = new Map<BattleKindId, KindOnScreen>()

export function battleScreen(id: BattleKindId, kind: KindOnScreen): void {
  if (KINDS.has(id)) throw new Error(`Battles of the kind ${id} are shown already`)
  KINDS.set(id, kind)
}

export const shownAs = (id: BattleKindId): KindOnScreen | undefined => KINDS.get(id)
