// Everything about one bond: its steps, its members, and what it gathers over the run.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { counted, plural } from '../../../../core/plural.ts'
import { C } from '../../../../shell/constants.ts'
import type { Key } from '../../../../shell/keys.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmTrack, yurmTracked } from '../../goals/goals.ts'
import { yurmBonds } from '../../run/bonds.ts'
import { yurmMentorOpen } from '../../special/state.ts'
import { STRATS } from '../../strats/table.ts'
import { BOND_KEYS, BONDS, type BondKey, bondOf, ORDERS } from '../../tables/bonds.ts'
import { COST_COL, POOL, UNITS } from '../../tables/units.ts'
import type { YurmBondState, YurmRun } from '../../types.ts'
import { K } from '../kit/palette.ts'
import type { YurmBoard } from './board.ts'
import { stepColour } from './bond-strip.ts'
import type { BoardView } from './view.ts'

const LIST = { x: 24, y: 58, w: 172, rowH: 14.5 }
const DETAIL = { x: 212, w: 398 }
/** The bonds of a place or a crew stand above those of a way to fight. */
const FIRST_SCHOOL = BOND_KEYS.findIndex((key) => BONDS[key].kind !== 'faction')
const KIND: Readonly<Record<string, string>> = { faction: 'Фракция', special: 'Особая связь', school: 'Направление' }

type Bonds = BoardView['bonds']

const chosen = ({ bondInfo }: YurmBoard, bonds: Bonds): BondKey =>
  bondInfo?.k ?? BOND_KEYS.find((key) => bonds[key].n > 0) ?? BOND_KEYS[0]

/** How far a bond is that grants something at certain points. */
function nextReward(key: 'scholars' | 'brigevro', at: number): string {
  const reward = BONDS[key].rewards[at]
  return reward
    ? t(`, следующая награда на ${reward[0]}`, `, next reward at ${reward[0]}`)
    : t(', все награды получены', ', all rewards received')
}

function ordered({ bond, step }: YurmRun): string[] {
  const order = ORDERS.find(({ id }) => id === bond.order)
  const lines = [order ? `${inLang('Заказ')}: ${inLang(order.text)}` : 'Заказ не выбран.']
  if (!bond.debt) return lines
  const { amount, due } = bond.debt
  const left = Math.max(0, due - step)
  const owed = t(
    `Долг агентству: ${amount} ${plural(amount, 'монета', 'монеты', 'монет')} через ${left} ${plural(left, 'узел', 'узла', 'узлов')}.`,
    `Owed to the agency: ${amount} coin${amount === 1 ? '' : 's'} in ${left} node${left === 1 ? '' : 's'}.`,
  )
  return [...lines, owed]
}

/** What the bond has gathered in this run. */
function progress(run: YurmRun, key: BondKey): string[] {
  const { dna, dnaAt, geo, geoAt, echoes } = run.bond
  switch (key) {
    case 'scholars':
      return [inLang(`ДНК: ${dna}`) + nextReward(key, dnaAt)]
    case 'brigevro':
      return [t(`Жила: ${geo} трумбит`, `Vein: ${geo} trumbit`) + nextReward(key, geoAt)]
    case 'glusy': {
      const names = echoes.map(({ id }) => inLang(ENEMIES[id]?.name ?? id).split(',')[0])
      return [
        t(`Эхо в запасе: ${echoes.length}`, `Echoes in store: ${echoes.length}`) + (names.length ? ` (${names.join(', ')})` : ''),
      ]
    }
    case 'vrofetha':
      return ordered(run)
    case 'mentor': {
      if (yurmMentorOpen(run)) return []
      const strats = BONDS.mentor.strats.map((id) => inLang(`«${STRATS[id].name}»`))
      return [
        t('Закрыта: её откроет стратегия ', 'Closed: it is opened by the strategy ') + `${strats.join(t(' или ', ' or '))}.`,
      ]
    }
    default:
      return []
  }
}

function drawList(board: YurmBoard, c: Context, { bonds }: BoardView, selected: BondKey): void {
  const { ui } = board
  const { x, w, rowH } = LIST
  BOND_KEYS.forEach((key, i) => {
    const y = Math.round(LIST.y + rowH * i)
    const { n, tier, next } = bonds[key]
    const { name, col } = BONDS[key]
    const active = tier >= 0
    if (i === FIRST_SCHOOL) rect(c, K.line, x + 2, y - 2, 168, 1)
    if (key === selected) rect(c, 'rgba(255, 212, 113, 0.2)', x, y - 1, w, 14)
    Gfx.yurmBondIcon(c, key, x + 4, y, 10, active ? col : C.dim)
    const count = n ? `${n}${next === null ? '' : `/${next}`}` : ''
    const bold = key === selected
    const nameCol = active ? col : n ? C.cream : C.dim
    ui.text(name, x + 17, y, { size: 9, bold, col: nameCol, within: 168 - 17 - ui.measure(count, 9, true) - 4 })
    if (n) ui.text(count, x + 168, y, { size: 9, bold: true, align: 'right', col: active ? C.cream : C.sub })
    ui.hit(x, y - 1, w, 14, () => {
      board.bondInfo = { k: key }
      ui.sfx('select')
    })
  })
}

/** Draws a text and gives the y below it. */
function lines(
  ui: UI,
  text: string,
  x: number,
  y: number,
  w: number,
  step: number,
  style: { col: string; bold?: boolean },
): number {
  const wrapped = ui.wrap(text, w, 10, style.bold)
  wrapped.forEach((line, i) => {
    ui.text(line, x, y + step * i, { size: 10, ...style })
  })
  return y + step * wrapped.length
}

function drawMembers({ ui, game }: YurmBoard, c: Context, key: BondKey, { members }: YurmBondState): void {
  const { x } = DETAIL
  const all = bondOf(key)?.members ?? POOL.filter((id) => UNITS[id].bonds.includes(key))
  const counted = (id: string): number => Number(members.includes(id))
  const order = [...all].sort((a, b) => counted(b) - counted(a) || UNITS[a].cost - UNITS[b].cost)
  ui.text('Члены связи', x, 366, { size: 10, bold: true })
  order.forEach((id, j) => {
    const { kitOn, cost } = UNITS[id]
    c.globalAlpha = counted(id) ? 1 : 0.35
    const options = { soon: true, elem: CHARS[kitOn].elem, border: COST_COL[cost] }
    ui.portraitCard(c, lookOf(kitOn, game), x + 28 * (j % 14), 380 + 28 * Math.floor(j / 14), 24, options)
    c.globalAlpha = 1
  })
}

export function drawBondInfo(board: YurmBoard, c: Context, view: BoardView): void {
  const { ui, game } = board
  const { run, bonds } = view
  const key = chosen(board, bonds)
  const state = bonds[key]
  const { n, tier, next } = state
  const { name, col, kind, text, tiers } = BONDS[key]
  shadeStage(ui, c, 0.6)
  ui.win(16, 36, 608, 414, { title: 'Связи', border: K.gold, alpha: 1 })
  // What lies under the panel is out of reach.
  ui.hit(16, 36, 608, 414, () => {})
  ui.wheelZone(16, 36, 608, 414, () => {})
  drawList(board, c, view, key)
  rect(c, K.line, 204, 48, 1, 382)

  const { x, w } = DETAIL
  Gfx.yurmBondIcon(c, key, x, 50, 22, col)
  ui.text(name, x + 28, 51, { size: 15, bold: true, serif: true, col })
  const upTo =
    next === null
      ? counted(n, 'член|члена|членов', 'member|members')
      : t(`${n} из ${next} до следующей ступени`, `${n} of ${next} to the next tier`)
  ui.text(`${inLang(KIND[kind])} · ${upTo}`, x, 70, { size: 10, col: C.sub })
  let y = lines(ui, text, x, 90, w, 13, { col: C.cream }) + 6
  tiers.forEach((about, j) => {
    const reached = j <= tier
    ui.diamond(x + 4, y + 5, 4, stepColour(j, tier), '#000000')
    y = lines(ui, about, x + 14, y, w - 14, 12, { col: reached ? stepColour(j, tier) : C.sub }) + 2
  })
  y += 6
  for (const line of progress(run, key)) y = lines(ui, line, x, y, w, 13, { col: K.gold, bold: true })
  drawMembers(board, c, key, state)
  if (kind !== 'special') {
    const tracked = yurmTracked(run).bonds.includes(key)
    const track = (): void => {
      yurmTrack(game, 'bonds', key)
      ui.sfx(tracked ? 'cancel' : 'confirm')
    }
    ui.button(478, 360, 132, 18, tracked ? 'Отслеживается' : 'Отслеживать связь', track, { size: 9, active: tracked })
  }
  const hints = [
    ['↑↓', 'Связь'],
    ['Esc', 'Закрыть'],
  ] as const
  ui.hints(hints, 320, 432, { align: 'center' })
}

function turn(board: YurmBoard, bonds: Bonds, step: number): void {
  const at = BOND_KEYS.indexOf(chosen(board, bonds))
  board.bondInfo = { k: BOND_KEYS[(at + step + BOND_KEYS.length) % BOND_KEYS.length] }
  board.ui.sfx('select')
}

export function bondKey(board: YurmBoard, run: YurmRun, key: Key | undefined, code: string): void {
  if (key === 'up' || key === 'down') turn(board, yurmBonds(run), key === 'up' ? -1 : 1)
  else if (key === 'ok' || key === 'back' || code === 'KeyB') {
    board.bondInfo = undefined
    board.ui.sfx('cancel')
  }
}
