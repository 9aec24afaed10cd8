// The arena's tab of the debug menu: it changes the game that is played alone, calls bosses and hands out goods. While the menu is
// open the arena stands still, and at a table it doesn't open.
import { ENEMIES } from '../../../../core/content/foes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import type { DebugAction, DebugForm, DebugNote, DebugRow, DebugState } from '../../../../shell/debug/form.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Arena } from '../../arena/arena.ts'
import { kitPartOf, PARTS } from '../../arena/holdings.ts'
import { expNext } from '../../arena/stats.ts'
import { KIND_OF } from '../../heroes/pieces.ts'
import { PIECES } from '../../registry.ts'
import { makeRoll } from '../../run/offers.ts'
import { pieceName } from '../../run/piece-texts.ts'
import { hd } from '../../run/record.ts'
import type { ArenaScreen } from '../../screens/arena/screen.ts'
import { TUN } from '../../tables/constants.ts'
import { THREATS } from '../../tables/threats.ts'
import { WAVES } from '../../tables/waves.ts'
import type { HdHero, HdPart, HdPlayer, HdRun } from '../../types.ts'
import { hdCheckStart, hdCheckText } from '../check/run.ts'
import { type Goods, goodsOf, KINDS, stepText } from './goods.ts'

/** What the tab remembers: the goods with their kind and upgrade, and the slot of the build with its piece. */
export interface HdDebugTab {
  /**
   * Index in `KINDS`. It decides which list `i` points into and how many steps `up` has, so both
   * return to 0 when it changes.
   */
  kind: number
  i: number
  /**
   * Steps of upgrade from 0, not the number shown: 5 reads `+15` for a relic, and 4 reads `S5` for
   * a cone.
   */
  up: number
  /**
   * Index in `PARTS`. A change sets `cp` to 0, because that one counts within the pieces that fit
   * this slot.
   */
  cs: number
  cp: number
}

declare module '../../../../shell/debug/form.ts' {
  interface DebugState {
    hd?: HdDebugTab
  }
}

/** What a row or an action works on. */
interface Scene {
  ui: UI
  tab: HdDebugTab
  run: HdRun
  player: HdPlayer
  /**
   * `screen`, `A` and `h` are there together or not at all, since `hdDebugScreen` passes over a
   * screen whose arena has no hero. Without them the rows work on `run` and `player`.
   */
  screen?: ArenaScreen
  A?: Arena
  h?: HdHero
  note: DebugNote
}

const SPEEDS = [1, 2, 4] as const
const NAME_W = 150
const TOP_LEVEL = 20

/** The next index of a list that goes round. */
const turn = (i: number, by: number, length: number): number => (i + by + length) % length

/**
 * Without an arena the stored level is set within 1 to 20 and its experience starts again. With
 * one, a rise goes through the arena's own way of earning levels, and a fall is written by hand.
 */
function levelRow({ player, A, h }: Scene): DebugRow {
  const step = (by: number): void => {
    if (!A || !h) {
      player.lvl = clamp(player.lvl + by, 1, TOP_LEVEL)
      player.exp = 0
    } else if (by > 0) {
      // Exactly what is missing to the next level: if it takes 500 and the hero has 120, then 380
      // are given.
      if (h.lvl < TOP_LEVEL) A.giveExp(h, expNext(h.lvl) - h.exp)
    } else if (h.lvl > 1) {
      h.lvl--
      h.exp = 0
      // The level was changed behind the arena's back, so the hero has to be dressed again here.
      A.dress(h, false)
    }
  }
  return { label: 'Уровень', value: String((h ?? player).lvl), step }
}

/**
 * The number shown is the planned jump if there is one, else the arena's wave, else the stored
 * one. Steps count from that number as it was when the row was built, so the form must be built
 * again between two steps.
 */
function waveRow({ run, A }: Scene): DebugRow {
  const jump = A?.jumpTo
  const wave = jump ?? A?.wave ?? run.wave
  const step = (by: number): void => {
    const next = clamp(wave + by, 1, WAVES.length)
    if (!A) run.wave = next
    else if (A.phase === 'break') {
      A.wave = next
      A.jumpTo = undefined
    } else A.jumpTo = next
  }
  return { label: 'Волна', value: `${wave}${jump === undefined ? '' : t(' в перерыве', ' in the break')}`, step }
}

/** A switch of the open arena. */
function toggle(label: string, on: boolean | undefined, words: readonly [on: string, off: string], flip: () => void): DebugRow {
  // `undefined` stands for "no arena" and differs from `false`. That is why the first two callers
  // write `h && !!h.invuln`: a missing hero stays `undefined`, while an unset flag becomes
  // `false`. It also keeps the `!` in their flips from meeting a missing object.
  if (on === undefined) return { label, value: 'нужна оборона', step: () => {} }
  return { label, value: words[on ? 0 : 1], step: flip }
}

function arenaRows({ screen, A, h }: Scene): DebugRow[] {
  const tough = ['неуязвим', 'обычный'] as const
  // A screen whose speed is not set counts as ×1.
  const speed = (SPEEDS as readonly number[]).indexOf(screen?.speed ?? 1)
  return [
    toggle('Герой', h && !!h.invuln, tough, () => {
      h!.invuln = !h!.invuln
    }),
    toggle('Rudazara', A && !!A.base.invuln, tough, () => {
      A!.base.invuln = !A!.base.invuln
    }),
    {
      label: 'Скорость',
      value: screen ? `×${SPEEDS[speed]}` : 'нужна оборона',
      step: (by) => {
        if (screen) screen.speed = SPEEDS[turn(speed, by, SPEEDS.length)]
      },
    },
    toggle('Поле и цели', screen?.dbgFlow, ['видно', 'скрыто'], () => {
      screen!.dbgFlow = !screen!.dbgFlow
    }),
  ]
}

/**
 * The index may come from a hero with a longer list, so it is wrapped: 7 in a list of 5 gives the
 * goods at 2.
 */
const chosen = ({ tab, player }: Scene): Goods => {
  const list = goodsOf(tab.kind, player.hero!)
  return list[tab.i % list.length]
}

function goodsRows(scene: Scene): DebugRow[] {
  const { ui, tab, player } = scene
  const { label, steps } = KINDS[tab.kind]
  return [
    {
      label: t('Выдать', 'Give'),
      value: label,
      step: (by) => Object.assign(tab, { kind: turn(tab.kind, by, KINDS.length), i: 0, up: 0 }),
    },
    {
      label: 'Что',
      value: ui.clip(inLang(chosen(scene).name), NAME_W, 11),
      step: (by) => {
        tab.i = turn(tab.i, by, goodsOf(tab.kind, player.hero!).length)
      },
    },
    {
      label: 'Улучшение',
      value: stepText(tab.kind, tab.up),
      step: (by) => {
        tab.up = turn(tab.up, by, steps)
      },
    },
  ]
}

// ---- Build mode

const slotOf = ({ tab }: Scene): HdPart => PARTS[tab.cs]
/**
 * Pieces are matched by kind and not by the slot's own name, so two slots of one kind offer the
 * same list.
 */
const piecesOf = (slot: HdPart): string[] =>
  Object.values(PIECES)
    .filter(({ kind }) => kind === KIND_OF[slot])
    .map(({ id }) => id)
const pieceOf = (scene: Scene): string => piecesOf(slotOf(scene))[scene.tab.cp]

function buildRows(scene: Scene): DebugRow[] {
  const { ui, tab, h } = scene
  // Without a build there is nothing to put pieces into, and the rows are left out.
  if (!h?.kit) return []
  const slot = slotOf(scene)
  const held = h.kit[slot]
  const piece = pieceOf(scene)
  const name = `${inLang(pieceName(piece))} · ${inLang(CHARS[kitPartOf(piece)].name)}`
  return [
    {
      label: 'Ячейка Сборки',
      value: `${slot.toUpperCase()}: ${inLang(held ? pieceName(held) : 'пусто')}`,
      step: (by) => Object.assign(tab, { cs: turn(tab.cs, by, PARTS.length), cp: 0 }),
    },
    {
      label: 'Способность',
      value: ui.clip(name, NAME_W, 11),
      step: (by) => {
        tab.cp = turn(tab.cp, by, piecesOf(slot).length)
      },
    },
  ]
}

/**
 * Reached through the build's actions, which `debugHdForm` offers when the hero has a kit; the `!`
 * here and in `rollNow` rest on that.
 */
function putPiece(scene: Scene): void {
  const { A, h, note } = scene
  const slot = slotOf(scene)
  const piece = pieceOf(scene)
  h!.kit = { ...h!.kit, [slot]: piece }
  // A slot still at 0 is raised to 1 so that the new piece can be used, and a higher level stays.
  h!.abil[slot] = Math.max(1, h!.abil[slot])
  A!.dress(h!, false)
  note(`${inLang(pieceName(piece))} ${t('в', 'in')} ${slot.toUpperCase()}`)
}

function rollNow(scene: Scene): void {
  const { run, h, note } = scene
  // An open offer is kept, as a second one would overwrite a choice not yet made.
  if (h!.roll) return note('бросок уже открыт', 'deny')
  const slot = slotOf(scene)
  h!.roll = makeRoll(run.seed, 0, h!, slot)
  note(`${t('бросок', 'offer')} ${slot.toUpperCase()}`)
}

// ---- Actions

function grant(scene: Scene): void {
  const { A, h, tab, note } = scene
  if (!A || !h) return note('откройте оборону', 'deny')
  const { id, name, grant: what } = chosen(scene)
  // Both numbers are sent whatever the kind: `up` counts from 0 and `sup` from 1, so step 4 of a
  // cone becomes a `sup` of 5. A falsy answer is told as a full inventory.
  if (!A.grantItem(h, id, { ...what, up: tab.up, sup: tab.up + 1 })) return note('нет места в инвентаре', 'deny')
  // Relics and cones carry a `grant` and have their step named; devices and supplies go by name
  // alone.
  note(inLang(name) + (what ? ` ${stepText(tab.kind, tab.up)}` : ''))
}

/**
 * Works during a wave alone. From `TUN.lateFrom` on it is the big boss of the run's second threat,
 * before that the small one of the first.
 */
function callBoss({ A, note }: Scene): void {
  if (A?.phase !== 'wave') return note('босса можно вызвать во время волны', 'deny')
  const big = A.wave >= TUN.lateFrom
  const id = big ? THREATS[A.threats[1]].big : THREATS[A.threats[0]].small
  A.spawnFoe(id, 'n', { big })
  note(ENEMIES[id]!.name)
}

function finishFoes({ A, h, note }: Scene): void {
  if (!A || !h) return note('откройте оборону', 'deny')
  const foes = A.foes()
  // The blow is far above ordinary damage and can't be critical. It goes through the arena's `hit`
  // with the hero as its source, instead of removing foes from the field. The note counts the foes
  // that were struck.
  for (const foe of foes) A.hit(h, foe, { amt: 1e9, type: 'divine', noCrit: true })
  note(t(`врагов добито: ${foes.length}`, `foes finished off: ${foes.length}`))
}

export function hdDebugScreen(ui: UI): ArenaScreen | undefined {
  return ui.screens.find((screen): screen is ArenaScreen => 'arena' in screen && !!(screen as ArenaScreen).arena?.hero)
}

export function debugHdForm(ui: UI, state: DebugState, note: DebugNote): DebugForm {
  const check: DebugRow = { label: 'Проверка', value: hdCheckText(ui), fixed: true, open: () => hdCheckStart(ui) }
  const screen = hdDebugScreen(ui)
  const run = (ui.game && hd(ui.game))?.run
  const player = run?.players[0]
  // No game, no run, no player or no chosen hero: the check stays, since it needs none of them.
  // Past this line `player.hero` is set, which the goods rows rely on.
  if (!run || player?.hero === undefined) return { rows: [check], acts: [] }
  // Created once and then kept in `state`, so the choices survive the form being rebuilt.
  state.hd ??= { kind: 0, i: 0, up: 0, cs: 0, cp: 0 }
  const A = screen?.arena
  const h = A?.hero
  const scene: Scene = { ui: ui, tab: state.hd, run, player, screen, A, h, note }
  // While the arena is open its hero holds the current gold and points, so the steps go there and
  // not to the stored player.
  const purse = h ?? player
  const rows: DebugRow[] = [
    {
      label: 'Золото',
      value: fmt(Math.round(purse.gold)),
      // Steps are of 1000 and stop at zero: 400 less one step leaves 0, not −600.
      step: (by) => {
        purse.gold = Math.max(0, purse.gold + 1000 * by)
      },
    },
    levelRow(scene),
    {
      label: 'Очко развития',
      value: `+${purse.pts}`,
      // Points can be added but not taken back; a step down does nothing.
      step: (by) => {
        if (by > 0) purse.pts++
      },
    },
    waveRow(scene),
    ...arenaRows(scene),
    ...goodsRows(scene),
    ...buildRows(scene),
    check,
  ]
  const build: DebugAction[] = h?.kit
    ? [
        { label: t('Поставить', 'Put in'), icon: 'chars', fn: () => putPiece(scene) },
        { label: 'Бросок сейчас', icon: 'warp', fn: () => rollNow(scene) },
      ]
    : []
  const acts: DebugAction[] = [
    ...build,
    { label: t('Выдать', 'Give'), icon: 'bag', fn: () => grant(scene) },
    { label: 'Босс', icon: 'warp', fn: () => callBoss(scene) },
    { label: 'Добить всех', icon: 'chars', fn: () => finishFoes(scene) },
  ]
  return { rows, acts }
}
