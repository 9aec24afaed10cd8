// The left side of the team screen: the heroes who may fight, or the saved squads.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ELEMENT_KEYS, ELEMENTS, type ElementId } from '../../../core/elements.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { drawMark } from '../../../shell/widgets/team-places.ts'
import { PARTY } from '../../../world/levels.ts'
import { squadOf } from '../../../world/roster/squads.ts'
import { drelmHeroes } from '../teams.ts'
import { recOf } from '../waves.ts'
import { TALE } from './marks.ts'
import type { TaleTeam } from './team.ts'

/**
 * Draws the left panel of the team screen and works out which heroes it lists. drawSide paints the
 * frame and the tab buttons, then hands over to the hero grid or to the saved squads. All state
 * lives on the TaleTeam passed in: the drawing code reads its selection, filter and scroll, and
 * the click callbacks call back into its toggle, loadSquad, turnFilter and turnOrder. The grid
 * takes its heroes from screen.heroes(), which in turn runs heroesOf here.
 */
export const GRID = { x: 12, y: 72, cols: 4, rows: 7, cell: 40, pitch: 44 } as const
const SQUAD_ROW = 26
export const SQUADS_SHOWN = 12
const BOX = { x: 6, y: 6, w: 192, h: 404 }

type Filter = 'all' | 'rec' | ElementId

/**
 * The position in this table is what TaleTeam.filter stores, so 0 means all types and 2 onwards
 * are the single elements. Labels are functions, so each name is looked up when the button is
 * drawn.
 */
const FILTERS: readonly (readonly [Filter, () => string])[] = [
  ['all', () => 'Все типы'],
  ['rec', () => 'Рекомендуемые'],
  ...ELEMENT_KEYS.map((id) => [id, () => ELEMENTS[id].name] as const),
]

/**
 * Steps round the table: the last filter is followed by 0 again.
 */
export const nextFilter = (filter: number): number => (filter + 1) % FILTERS.length

/**
 * A hero's element comes from its kit, not from its roster key. The 'rec' filter depends on the
 * edited node, so the same filter can give another list once the other row is chosen. The reversal
 * happens in place, but on the fresh array that filter() made, so the list from drelmHeroes keeps
 * its order.
 */
export function heroesOf({ game, stage, node, filter, asc }: TaleTeam): string[] {
  const [of] = FILTERS[filter]
  const wanted: readonly ElementId[] = of === 'all' ? ELEMENT_KEYS : of === 'rec' ? recOf(stage.nodes[node]) : [of]
  const heroes = drelmHeroes(game).filter((key) => wanted.includes(CHARS[game.kitOf(key)].elem))
  return asc ? heroes.reverse() : heroes
}

function drawHero(screen: TaleTeam, c: Context, key: string, i: number, x: number, y: number): void {
  const { ui, game, node } = screen
  const { cell } = GRID
  const kit = game.kitOf(key)
  const { elem } = CHARS[kit]
  // Index of the node whose team holds the hero, or -1 when no team does. With node 0 edited, a
  // hero found at 1 counts as `other`: violet border, darkened card and mark 2.
  const at = screen.teams.findIndex((team) => team.includes(key))
  const other = at >= 0 && at !== node
  // The order of the cases decides: the selection hides the team colours, and a place in the other
  // team goes before one in the edited team.
  const border = i === screen.sel ? '#ffffff' : other ? TALE.violet : at >= 0 ? C.brassHi : TALE.dim
  ui.portraitCard(c, lookOf(kit, game), x, y, cell, { soon: true, border })
  if (other) rect(c, 'rgba(4, 6, 20, 0.5)', x + 1, y + 1, cell - 2, cell - 2)
  rect(c, 'rgba(2, 4, 14, 0.8)', x + 1, y + cell - 12, cell - 2, 11)
  Gfx.elemIcon(c, elem, x + 8, y + cell - 7, 5)
  ui.text(String(game.state.roster[key].lvl), x + cell - 4, y + cell - 12, { size: 9, bold: true, align: 'right' })
  if (at >= 0) drawMark(ui, at + 1, x, y, other)
  // The area is a full pitch of 44 wide and high while the card is 40, so neighbouring areas meet
  // without dead gaps. The selection moves even if toggle then refuses the hero.
  ui.hit(x, y, GRID.pitch, GRID.pitch, () => {
    screen.sel = i
    screen.toggle(key)
  })
}

function drawList(screen: TaleTeam, c: Context): void {
  const { ui, sc, sel } = screen
  const { x, y, cols, rows, pitch } = GRID
  const heroes = screen.heroes()
  const count = Math.ceil(heroes.length / cols)
  // Scrolling counts rows, not heroes: with four columns a selection of 13 asks for row 3. The
  // value returned here decides which heroes are cut out below.
  const top = ui.listTop(sc, Math.floor(sel / cols), count, rows)
  const h = rows * pitch
  if (!heroes.length) ui.text('Никого нет', BOX.x + BOX.w / 2, y + 60, { align: 'center', col: C.sub })
  ui.wheelZone(BOX.x, y, BOX.w, h, (step) => {
    sc.top = (sc.top ?? 0) + step
  })
  // The index passed on must count from the start of the whole list, because it is compared with
  // and stored in screen.sel. With top = 2, the sixth visible card (i = 5) is hero 13, drawn in
  // column 1 of the second visible row, at x 56 and y 116.
  heroes.slice(top * cols, (top + rows) * cols).forEach((key, i) => {
    drawHero(screen, c, key, top * cols + i, x + pitch * (i % cols), y + pitch * Math.floor(i / cols))
  })
  if (count > rows) ui.scrollBar(x + cols * pitch - 1, y, h - 4, sc, count, rows)
  ui.button(12, 384, 108, 21, FILTERS[screen.filter][1](), () => screen.turnFilter(), { size: 10, within: 100 })
  const order = `${inLang('Уровень')} ${screen.asc ? '↑' : '↓'}`
  ui.button(124, 384, 68, 21, order, () => screen.turnOrder(), { size: 10 })
}

function drawSquads(screen: TaleTeam, c: Context): void {
  const { ui, game, ssel, node } = screen
  const heroes = drelmHeroes(game)
  for (let i = 0; i < SQUADS_SHOWN; i++) {
    const y = GRID.y + SQUAD_ROW * i
    const squad = squadOf(game, i)
    const lit = i === ssel
    rect(c, lit ? 'rgba(242, 220, 154, 0.22)' : 'rgba(20, 30, 70, 0.5)', 12, y, 180, SQUAD_ROW - 2)
    if (lit) rect(c, C.brassHi, 12, y, 2, SQUAD_ROW - 2)
    ui.text(String(i + 1), 34, y + 6, { bold: lit, align: 'right', col: squad.length ? C.cream : C.dim })
    // Heroes missing from drelmHeroes are skipped, but k still counts them, so their place stays
    // blank and the others don't move up.
    squad.slice(0, PARTY).forEach((key, k) => {
      if (heroes.includes(key)) ui.portraitCard(c, lookOf(game.kitOf(key), game), 48 + 32 * k, y + 1, 22, { soon: true })
    })
    // The area is the full 26 high although the bar is painted 24 high, so the rows touch. Empty
    // squads can be clicked too; loadSquad answers those with a refusal.
    ui.hit(12, y, 180, SQUAD_ROW, () => screen.loadSquad(i))
  }
  const told = t(`Клик раскладывает отряд в ряд ${node + 1}`, `A click puts the squad into row ${node + 1}`)
  paragraph(ui, told, BOX.x + BOX.w / 2, 385, 180, 99, { size: 10, align: 'center', col: C.sub, step: 11 })
}

export function drawSide(screen: TaleTeam, c: Context): void {
  const { ui, tab } = screen
  ui.barredBox(BOX.x, BOX.y, BOX.w, BOX.h)
  ui.text('Гриплут', 14, 11, { size: 10, col: TALE.blue })
  ui.text('Отряд', 14, 22, { size: 18, bold: true, serif: true, col: C.gold })
  ui.button(12, 46, 88, 20, 'Список', () => screen.setTab('list'), { size: 11, active: tab === 'list' })
  ui.button(104, 46, 88, 20, 'Шаблоны', () => screen.setTab('squads'), { size: 11, active: tab === 'squads' })
  if (tab === 'list') drawList(screen, c)
  else drawSquads(screen, c)
}
