// The grid from which a hero gets a cone.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS, type PathId } from '../../../core/elements.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, SCROLL_W, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { Key } from '../../../shell/keys.ts'
import { circlePortrait } from '../../../shell/menu/common.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { clickCell, drawGrid, walkGrid } from '../../../shell/widgets/grid.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { rule } from '../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { coneLvlOf, coneStatsOf } from '../../../world/growth/cone-levels.ts'
import { equipCone } from '../../../world/roster/cones.ts'
import { box, GOLD_TINT } from '../../relics/widgets/paint.ts'
import { drawEffect } from '../cones/parts.ts'
import { openConeView } from '../cones/view.ts'
import { drawPickerWindow, PICKER } from './parts.ts'

const CELL = { w: 64, h: 104 }
/**
 * Eight columns of 64 pixels with a gap of 6 take 560, and the scroll bar is added to that. Three
 * rows of 106 end at PICKER.y + 336, just above the strip's rule at PICKER.y + 338, so a taller
 * cell means moving STRIP as well.
 */
const GRID = { x: PICKER.x + 12, y: PICKER.y + 18, w: 8 * (CELL.w + 6) + SCROLL_W, cols: 8, rows: 3, rowH: CELL.h + 2 }
const STRIP = { x: PICKER.x + 22, y: PICKER.y + 344, w: 548 }
const LONGEST_NAME = 11

const BACK: Hint = ['Esc', 'Назад']
const HINTS: Hint[] = [['←↑↓→', 'Выбор'], ['Enter', 'Надеть'], ['U', 'Улучшить'], ['V', 'Подробнее'], BACK]

/**
 * A name of 12 letters keeps its first 10 and gets the ellipsis, which makes 11. A space left at
 * the cut is trimmed, so the ellipsis follows a letter.
 */
const shortened = (name: string): string => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME - 1).trimEnd()}…` : name)

/** Those of the Path first, then the rarer. */
function inOrder(cones: readonly ConeItem[], path: PathId): ConeItem[] {
  // The bonus of 10 outweighs the stars: a three-star cone of the Path ranks 13, a five-star one
  // of another Path 5.
  const rank = ({ id }: ConeItem): number => CONES[id].rarity + (CONES[id].path === path ? 10 : 0)
  // The first map makes a new array, so sorting leaves the order of the inventory itself alone.
  // Equal ranks keep their inventory order, since the sort is stable.
  return cones
    .map((cone) => ({ cone, rank: rank(cone) }))
    .sort((a, b) => b.rank - a.rank)
    .map(({ cone }) => cone)
}

/**
 * The picker for one hero. Input and drawing both take their list from `shown`, which also repairs
 * `sel`, so an index is used only against the list it was checked for. Enter equips the selected
 * cone and closes the screen; U and V open other screens above it.
 */
class ConePick implements Screen {
  readonly name = 'cone pick'
  readonly still = true
  sel = 0
  readonly sc: ScrollState = {}

  private readonly ui: UI
  private readonly game: Game
  private readonly hero: string
  private readonly path: PathId
  /**
   * The list and the wearers are functions, not stored values: they are asked for anew at each
   * use, because a cone can be fed away or change hands while the picker is open.
   */
  private readonly cones: () => ConeItem[]
  private readonly holders: () => Map<number | null, string>

  constructor(ui: UI, game: Game, hero: string) {
    this.ui = ui
    this.game = game
    this.hero = hero
    this.path = CHARS[game.kitOf(hero)].path
    this.cones = kept(ui, () => inOrder(game.state.inv.cones, this.path))
    // From a cone's uid to the key of its wearer. Heroes without a cone all fall on the one key
    // null, which does no harm, since lookups go by a uid.
    this.holders = kept(ui, () => new Map(Object.entries(game.state.roster).map(([key, { cone }]) => [cone, key])))
  }

  /** Enter may take a cone from somebody else. */
  get asks(): Screen['asks'] {
    // True when the selected cone has a wearer, otherwise 'clicks'. In an empty list the uid is
    // undefined, which is not in the map.
    return this.holders().has(this.shown()[this.sel]?.uid) || 'clicks'
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    const cones = this.shown()
    // With nothing to choose, Enter closes the picker just as Esc does.
    if (key === 'back' || (key === 'ok' && !cones.length)) return void ui.pop()
    // An arrow that moved the selection ends here. The test for an empty list must also stay ahead
    // of the next line, which takes the selected cone apart.
    if (!cones.length || walkGrid(ui, this, key, GRID.cols, cones.length)) return
    const { id, uid } = cones[this.sel]
    if (code === 'KeyV') openConeView(ui, id, uid)
    else if (code === 'KeyU') ui.openConeUp(uid)
    else if (key === 'ok') {
      equipCone(this.game, this.hero, uid)
      ui.sfx('confirm')
      ui.drop(this)
    }
  }

  draw(c: Context): void {
    const { ui } = this
    const cones = this.shown()
    const title = `${inLang('Световые конусы')} — ${PATHS[this.path].name}`
    drawPickerWindow(ui, title, cones.length ? HINTS : [BACK])
    // The empty list ends the drawing here, since the strip below needs a selected cone.
    if (!cones.length) {
      ui.text('Нет конусов. Они выпадают в Звёздном прыжке и продаются в магазинах.', W / 2, 226, { align: 'center', col: C.sub })
      return
    }
    drawGrid(ui, GRID, cones, this, (cone, index, x, y) => this.drawCell(c, cone, index, x, y))
    this.drawStrip(cones[this.sel])
  }

  /** The cones, with the selection brought back among them when some were fed to another. */
  private shown(): ConeItem[] {
    const cones = this.cones()
    // With 4 cones left, a selection of 5 becomes 3. The inner maximum keeps the upper bound at 0
    // for an empty list, where it would otherwise be -1.
    this.sel = clamp(this.sel, 0, Math.max(0, cones.length - 1))
    return cones
  }

  private drawCell(c: Context, cone: ConeItem, index: number, x: number, y: number): void {
    const { ui, game } = this
    const { name, path } = CONES[cone.id]
    const selected = index === this.sel
    const holder = this.holders().get(cone.uid)
    // The selection's background is painted before the card, so the card covers its middle and the
    // gold shows around it.
    if (selected) box(ui, x, y, CELL.w, CELL.h, GOLD_TINT, C.brassHi)
    Gfx.drawConeCard(c, cone.id, x + 4, y + 4, 56, 78, { sup: cone.sup })
    box(ui, x + 7, y + 57, 33, 11, 'rgba(6, 8, 20, 0.72)')
    ui.text(`ур. ${coneLvlOf(game, cone).lvl}`, x + 9, y + 58, { size: 9, shadow: false })
    // The green diamond marks a cone of the hero's own Path, the one whose passive will work.
    if (path === this.path) ui.diamond(x + 8, y + 8, 5, C.ok, '#08200e')
    // The wearer's portrait is found through the kit, as a roster key and the kit it plays can
    // differ.
    if (holder) circlePortrait(c, lookOf(game.kitOf(holder), game), x + 42, y + 45, 22, C.brass)
    ui.text(shortened(name), x + CELL.w / 2, y + 89, { size: 9, align: 'center', col: selected ? C.gold : C.cream })
    ui.hit(x, y, CELL.w, CELL.h, () => clickCell(ui, this, index))
  }

  /**
   * Describes the selected cone below the grid. On another Path a warning stands at the right and
   * the effect is drawn dim, while the stats are listed the same in both cases.
   */
  private drawStrip(cone: ConeItem): void {
    const { ui, game } = this
    const { x, y, w } = STRIP
    const { name, rarity, path } = CONES[cone.id]
    const { lvl, cap } = coneLvlOf(game, cone)
    const { hp, atk, def } = coneStatsOf(game, cone)
    const suits = path === this.path
    rule(ui.ctx, x, y - 6, w)
    ui.text(`${name} · S${cone.sup} · ${'★'.repeat(rarity)}`, x, y, { bold: true, col: RARITY[rarity] })
    ui.text(`Ур. ${lvl}/${cap}:  HP +${hp}  Атака +${atk}  Защита +${def}`, x, y + 18, { size: 11 })
    if (!suits) {
      const warning = t(`Путь ${PATHS[path].name}: пассивка не действует`, `${PATHS[path].name} Path: passive inactive`)
      ui.text(warning, x + w, y + 19, { size: 10, align: 'right', col: C.bad })
    }
    drawEffect(ui, cone.id, cone.sup, x, y + 36, w, 10, 2, suits ? { col: C.ok } : { col: C.dim, hot: C.sub })
  }
}

export function openConePick(ui: UI, k: string): void {
  // Outside a running game there is no inventory to choose from, so nothing opens.
  if (ui.game) ui.push(new ConePick(ui, ui.game, k))
}
