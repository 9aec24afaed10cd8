// The page about one cone, owned or not: its card and art, superimpositions, stats, effect, wearer and lore.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { coneStatsAt } from '../../../core/cones.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { clamp } from '../../../core/math.ts'
import { C, HGT, SCROLL_W, W } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { rule } from '../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { LAST_PHASE } from '../../../world/growth/asc-table.ts'
import { coneLvlOf, coneStatsOf, toggleConeLock } from '../../../world/growth/cone-levels.ts'
import { MOST_SUP } from '../../../world/growth/cone-stock.ts'
import { MAX_LVL } from '../../../world/levels.ts'
import { STATS } from '../../growth/widgets/panel-spec.ts'
import { drawEffect, drawLockBadge, drawSupChip, effectTitle, holderOf, loreLines } from './parts.ts'

/**
 * Shows one cone as a full-screen page that flips between a text page and its full art. The
 * constructor prepares what the page reads: the open copy with its superimposition, and the
 * wrapped lore. Keys and click zones lead to the same few private methods, which change `view`,
 * `art` and `sc`, and the next drawing reads those fields. The text page is laid out from top to
 * bottom, each block handing its lower y to the next, so a longer name or effect pushes down all
 * that follows and leaves less room for the lore.
 */
export interface ConeViewOptions {
  /** Without the level-up button and the lock. */
  debug?: boolean
  /** Opens on the full art. */
  art?: boolean
}

/** The text column. */
const TX = 222
/**
 * The column runs from x 222 to 606. The window behind it starts 16 earlier and is 34 wider, so it
 * ends at 624.
 */
const TW = 384
const LORE_ROW = 13
/**
 * The y where the lore has to stop: the window reaches from 42 to 442, which leaves 16 under the
 * last line.
 */
const LORE_END = 426
const CARD = { x: 22, y: 58, w: 166, h: 230 }
const ART = { w: 326, h: 454 }

const ART_HINTS: Hint[] = [
  ['Tab', 'Сведения'],
  ['Esc', 'Назад'],
]
const HINTS: Hint[] = [
  ['←→', 'Наложение'],
  ['↑↓', 'История'],
  ['Tab', 'Арт'],
  ['Esc', 'Назад'],
]

class ConeView implements Screen {
  readonly name = 'cone view'
  readonly full = true
  readonly debug: boolean
  /** The superimposition shown. */
  view: number
  /**
   * Whether the full art is shown. Both `key` and `draw` branch on it, so the keys of the text
   * page do nothing while the art is up.
   */
  art: boolean
  /**
   * The first lore line shown, counted in lines and not in pixels.
   */
  readonly sc = { top: 0 }
  readonly draw: Screen['draw']

  private readonly ui: UI
  private readonly id: string
  /**
   * Tells what "back" does on the art: a page that opened on it closes, any other returns to the
   * text.
   */
  private readonly artFirst: boolean
  /** The open copy, and its superimposition or else the best one owned. */
  private readonly owned: () => { copy: ConeItem | undefined; sup: number }
  private readonly lore: () => string[]

  /**
   * A `uid` that is missing, null or of another cone leaves the page without a copy, and it then
   * describes the cone in general.
   */
  constructor(ui: UI, id: string, uid: number | null | undefined, { debug = false, art = false }: ConeViewOptions) {
    this.ui = ui
    this.id = id
    this.debug = debug
    this.art = this.artFirst = art
    this.owned = kept(ui, () => {
      const copies = ui.game?.state.inv.cones.filter((cone) => cone.id === id) ?? []
      const copy = copies.find((cone) => cone.uid === uid)
      // An open copy counts even if a better one is owned. Without it, copies at S1 and S3 give 3.
      // The leading 0 covers an empty list, for which `Math.max` would give -Infinity.
      return { copy, sup: copy?.sup ?? Math.max(0, ...copies.map(({ sup }) => sup)) }
    })
    // The lines are wrapped 14 narrower than the column, which keeps them clear of the scroll bar
    // at its right edge.
    this.lore = kept(ui, () => loreLines(ui, id, TW - 14, 10))
    // A cone that is not owned has 0 here, but superimpositions start at 1, so the page opens on
    // S1.
    this.view = this.owned().sup || 1
    this.draw = keptPage(ui, (c) => {
      ui.fullBg(c)
      if (this.art) this.drawArt(c)
      else this.drawPage(c)
    })
  }

  /**
   * The order of the branches matters. Tab and "back" come first because they work on both faces
   * of the page; the return for `art` then cuts off the rest.
   */
  key(key: Key | undefined, code: string): void {
    if (code === 'Tab') this.turn()
    else if (key === 'back' && this.art && !this.artFirst) this.turn()
    else if (key === 'back') this.ui.pop()
    else if (this.art) return
    else if (code === 'KeyU') this.upgrade()
    else if (code === 'KeyL') this.toggleLock()
    else if (key === 'left' || key === 'right') this.show(this.view + (key === 'left' ? -1 : 1))
    else if (key === 'up' || key === 'down') this.scroll(key === 'up' ? -1 : 1)
  }

  private turn(): void {
    this.art = !this.art
    this.ui.sfx('select')
  }

  /**
   * The range is closed at both ends: a step left from S1 stays on S1. This changes only what is
   * displayed, never the copy.
   */
  private show(sup: number): void {
    this.view = clamp(sup, 1, MOST_SUP)
    this.ui.sfx('select')
  }

  /**
   * Only the upper end of the text is guarded here. The lower limit depends on how many lines fit,
   * which `drawLore` works out, so it clamps again.
   */
  private scroll(lines: number): void {
    this.sc.top = Math.max(0, this.sc.top + lines)
  }

  /** The copy that the player may change from here. */
  private ownCopy(): ConeItem | undefined {
    // In debug the copy still feeds the stats and the wearer, but upgrading and locking find
    // nothing to act on.
    return this.debug ? undefined : this.owned().copy
  }

  private upgrade(): void {
    const copy = this.ownCopy()
    if (copy) this.ui.openConeUp(copy.uid, { only: true })
  }

  private toggleLock(): void {
    const copy = this.ownCopy()
    if (!copy) return
    // The copy was found through `ui.game`, yet the type of that field allows undefined, hence the
    // check.
    if (this.ui.game) toggleConeLock(this.ui.game, copy.uid)
    this.ui.sfx('select')
  }

  private drawArt(c: Context): void {
    const { ui, id } = this
    shadeStage(ui, c, 0.6)
    Gfx.drawConeCard(c, id, (W - ART.w) / 2, 3, ART.w, ART.h, { info: false })
    ui.text(CONES[id].name, W / 2, ART.h + 9, { size: 13, bold: true, serif: true, align: 'center', col: C.gold })
    // The click zone spans the whole visible width from `ui.left`, not just the art, so a click
    // anywhere on the stage turns back to the text.
    ui.hit(ui.left, 0, ui.vw, HGT, () => this.turn())
    ui.hints(ART_HINTS, ui.right, HGT - 18, { align: 'right' })
  }

  private drawPage(c: Context): void {
    const { ui, id } = this
    const { game } = ui
    const { copy } = this.owned()
    ui.plate(12, 12, 'Световой конус')
    ui.closeBtn(W - 32, 10, () => ui.pop())
    // The card gets the superimposition being viewed, not the owned one, and so follows the arrow
    // keys.
    Gfx.drawConeCard(c, id, CARD.x, CARD.y, CARD.w, CARD.h, { sup: this.view })
    ui.hit(CARD.x, CARD.y, CARD.w, CARD.h, () => this.turn())
    ui.text('Tab: весь арт', CARD.x + CARD.w / 2, CARD.y + CARD.h + 10, { size: 10, align: 'center', col: C.sub })
    ui.win(TX - 16, 42, TW + 34, 400, { alpha: 0.9 })
    // The same condition as in `ownCopy`: the button and the badge appear only when their actions
    // would find a copy.
    if (copy && !this.debug) {
      ui.button(CARD.x, CARD.y + CARD.h + 32, CARD.w, 26, 'Улучшить · U', () => this.upgrade(), { icon: 'cones' })
      drawLockBadge(ui, copy, TX + TW - 18, 54, () => this.toggleLock())
    }
    let y = this.drawName(c, 56)
    y = this.drawChips(c, y)
    y = this.drawStats(c, y)
    rule(c, TX, y, TW)
    ui.text(effectTitle(id), TX, y + 7, { bold: true, serif: true, col: C.gold })
    y = drawEffect(ui, id, this.view, TX, y + 24, TW, 11, 7) + 5
    // Without a copy there is no wearer row, and the lore moves up into its place.
    if (game && copy) y = this.drawWearer(game, copy, y)
    this.drawLore(c, y)
    ui.hints(HINTS, W / 2, HGT - 26, { align: 'center' })
  }

  // Each block of the text column returns the y below it.

  private drawName(c: Context, top: number): number {
    const { ui } = this
    const { name, path, rarity } = CONES[this.id]
    let y = top
    for (const line of ui.wrap(name, TW - 28, 16, true, true).slice(0, 2)) {
      ui.text(line, TX, y, { size: 16, bold: true, serif: true, col: C.gold })
      y += 20
    }
    Gfx.pathIcon(c, path, TX, y + 1, 14, RARITY[rarity])
    ui.text(`${PATHS[path].name} · ${'★'.repeat(rarity)}`, TX + 19, y + 2, { col: RARITY[rarity] })
    return y + 24
  }

  private drawChips(c: Context, y: number): number {
    const { ui } = this
    const { copy, sup: owned } = this.owned()
    ui.text('Наложение', TX, y + 3, { size: 11, col: C.sub })
    // The label gets at least 64 and a wider one is rounded up. A measure of 58.3 puts the first
    // chip at 222 + 64 + 10 = 296, one of 70.2 at 303.
    const left = TX + Math.max(64, Math.ceil(ui.measure('Наложение', 11))) + 10
    for (let sup = 1; sup <= MOST_SUP; sup++) {
      const x = left + (sup - 1) * 36
      // "shown" wins over "lit". With S2 owned and S1 viewed, chip 1 is shown, chip 2 lit and the
      // later ones dark.
      drawSupChip(ui, sup, x, y, 32, 18, sup === this.view ? 'shown' : sup <= owned ? 'lit' : 'dark')
      // Each zone starts 2 before its chip and is as wide as the step of 36, so neighbours touch
      // without a gap or an overlap.
      ui.hit(x - 2, y - 3, 36, 24, () => this.show(sup))
      // The gold underline marks the owned superimposition even while another is viewed. With 0
      // owned no chip matches.
      if (sup !== owned) continue
      c.fillStyle = C.gold
      c.fillRect(x, y + 20, 32, 2)
    }
    const note = copy ? `у вас S${owned}` : owned ? `в наличии S${owned}` : 'нет в наличии'
    ui.text(note, TX + TW, y + 4, { size: 10, align: 'right', col: owned ? C.ok : C.dim })
    return y + 30
  }

  private drawStats(c: Context, y: number): number {
    const { ui, id } = this
    const { game } = ui
    const { copy } = this.owned()
    // A copy shows its real stats in this game; without one the cone is shown at level 1, phase 0,
    // and the note below adds what it reaches at the top level.
    const stats = game && copy ? coneStatsOf(game, copy) : coneStatsAt(id, 1, 0)
    STATS.forEach(([key, label], i) => {
      const x = TX + i * 100
      Gfx.statIcon(c, key, x, y)
      ui.text(label, x + 16, y + 1, { size: 10, col: C.sub })
      ui.text(`+${stats[key]}`, x + 20 + ui.measure(label, 10), y, { size: 11, bold: true })
    })
    ui.text(game && copy ? grownNote(game, copy) : promiseNote(id), TX, y + 18, { size: 10, col: C.dim })
    return y + 36
  }

  private drawWearer(game: Game, copy: ConeItem, y: number): number {
    const { ui } = this
    const holder = holderOf(game.state, copy.uid)
    if (holder) {
      // The Path comes from the kit the holder uses now, not from the roster key. A wrong Path
      // does not take the cone off; the row only turns red and says that the passive is idle.
      const suits = CHARS[game.kitOf(holder)].path === CONES[this.id].path
      const passive = suits ? 'пассивка действует' : 'другой Путь, пассивка не действует'
      ui.text(`Надет: ${shortName(ui, holder)} · ${passive}`, TX, y, { size: 11, col: suits ? C.ok : C.bad })
    } else ui.text('Не надет', TX, y, { size: 11, col: C.dim })
    return y + 19
  }

  private drawLore(c: Context, ruleY: number): void {
    const { ui, sc } = this
    const lines = this.lore()
    if (!lines.length) return
    rule(c, TX, ruleY, TW)
    ui.text('История', TX, ruleY + 7, { bold: true, serif: true, col: C.gold })
    const y = ruleY + 24
    // With y at 300 there is room for floor(126 / 13) = 9 lines. At least one stays, even if the
    // blocks above have used up the space.
    const visible = Math.max(1, Math.floor((LORE_END - y) / LORE_ROW))
    // The scroll position is settled only here, where the count of visible lines is known. With 20
    // lines and 9 visible the top goes no further than 11, and it must be whole to serve as an
    // index for `slice`.
    sc.top = clamp(Math.round(sc.top), 0, Math.max(0, lines.length - visible))
    for (const [i, line] of lines.slice(sc.top, sc.top + visible).entries()) {
      ui.text(line, TX, y + i * LORE_ROW, { size: 10, col: C.sub })
    }
    if (lines.length > visible) ui.scrollBar(TX + TW - SCROLL_W, y, visible * LORE_ROW, sc, lines.length, visible)
    ui.wheelZone(TX, y, TW, visible * LORE_ROW, (step) => this.scroll(step))
  }
}

function grownNote(game: Game, copy: ConeItem): string {
  const { lvl, cap, asc } = coneLvlOf(game, copy)
  return `Ур. ${lvl}/${cap} · фаза ${asc}`
}

/**
 * The highest values, for a cone without an open copy: the stats above this note are those of
 * level 1.
 */
function promiseNote(id: string): string {
  const { hp, atk, def } = coneStatsAt(id, MAX_LVL, LAST_PHASE)
  return `На ур. 1. На ур. ${MAX_LVL}: HP +${hp}, атака +${atk}, защита +${def}`
}

/** `uid` names an owned copy of the cone. */
export function openConeView(ui: UI, id: string, uid?: number | null, options: ConeViewOptions = {}): void {
  ui.push(new ConeView(ui, id, uid, options))
}
