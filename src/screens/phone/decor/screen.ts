// The decor screen: the phone's skins in a grid, the phone as it would look, and what is known of the chosen one.
import type { Context } from '../../../art/canvas.ts'
import { lockIcon } from '../../../art/icons/badges.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { rect } from '../../../art/shapes.ts'
import { PHONE_SKINS } from '../../../core/content/wardrobe.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import { PHONE_MENU } from '../../../shell/menu/phone-doors.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { clickCell, gridStep } from '../../../shell/widgets/grid.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { linesOf, paragraph, rule } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { collectedText, galleryPage } from '../gallery-page.ts'
import { drawPhone } from '../menu/phone.ts'
import { ownsSkin, phoneSkinId, setPhoneSkin } from './rules.ts'
import { phoneThumb } from './wallpaper.ts'

/**
 * Shows the skins in a grid beside a preview of the phone, with details and a button for the
 * selected one. The selection lives in sel; preview, details and button read it through chosen(),
 * which asks rules.ts anew each time, so no ownership is cached here. Enter and the button both
 * end in act(), which changes the skin or refuses. Loading the module also adds the phone menu's
 * entry for this screen.
 */
const COLUMNS = 3
/**
 * The grid must end before the preview: 12 + 3 * 68 + 2 * 4 = 224, and the phone starts at 232.
 */
const NARROW = { x: 12, y: 56, w: 68, h: 96, gapX: 4, gapY: 6, phone: { x: 232, y: 40, scale: 0.8 } }
const WIDE = { x: 24, y: 70, w: 80, h: 112, gapX: 6, gapY: 8, phone: { x: 200, y: 42, scale: 0.82 } }
/** Where the main menu has the phone's body. */
const PHONE_AT = { x: 318, y: 8 }
const NOT_YET = 'Эти обои пока не получены.'
/**
 * A function rather than a constant, so that t runs at each use and not once when the module
 * loads.
 */
const setLabel = (): string => t('Установить', 'Set')
const hints = (): Hint[] => [
  ['←↑↓→', 'Обои'],
  ['Enter', setLabel()],
  ['Esc', 'Назад'],
]

class Decor implements Screen {
  readonly name = 'phone-decor'
  readonly full = true
  readonly draw: (c: Context) => void
  sel = 0

  private readonly ui: UI
  private readonly game: Game
  /**
   * sel and the cell numbers are indexes into this list, whose order is that of PHONE_SKINS.
   */
  private readonly ids = Object.keys(PHONE_SKINS)

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    // The small phone shows the stamina.
    const second = (): number => Math.floor(ui.t)
    this.draw = keptPage(ui, (c) => this.paint(c), second)
  }

  private chosen() {
    const id = this.ids[this.sel]
    // used implies owned, since phoneSkinId returns only owned ids.
    return { id, skin: PHONE_SKINS[id], owned: ownsSkin(this.game, id), used: phoneSkinId(this.game) === id }
  }

  private act(): void {
    const { ui } = this
    const { id, skin, used } = this.chosen()
    // This has to come first: setPhoneSkin would accept the skin in use once more and the toast
    // would announce a change that wasn't one.
    if (used) return refuse(ui)
    // Check and write are one call. On false the state is untouched, and the skin's own how is
    // given as the reason if it has one.
    if (!setPhoneSkin(this.game, id)) return refuse(ui, skin.how ?? NOT_YET)
    ui.sfx('confirm')
    ui.toast(`Обои установлены: «${skin.name}».`)
  }

  key(key: Key | undefined): void {
    if (key === 'back') return void this.ui.pop()
    if (key === 'ok') return this.act()
    const to = gridStep(key, this.sel, COLUMNS, this.ids.length)
    // Compared with undefined because 0 is a valid cell. Other keys leave without a sound.
    if (to === undefined) return
    this.sel = to
    this.ui.sfx('select')
  }

  private paint(c: Context): void {
    const { ui, ids } = this
    const wide = ui.wide()
    const { x, y, w, h, gapX, gapY, phone } = wide ? WIDE : NARROW
    const owned = ids.filter((id) => ownsSkin(this.game, id)).length
    galleryPage(ui, c, 'Украшения для смартфона', wide ? collectedText(owned, ids.length) : '', hints())
    if (wide) ui.win(ui.left + 12, 40, 276, 398, { title: 'Обои для смартфона' })
    else ui.text('Обои для смартфона', 16, 36, { size: 11, col: C.sub })
    for (let i = 0; i < ids.length; i++) {
      // For example, cell 4 is in column 1 of row 1: in the narrow layout 12 + 72 = 84 from
      // ui.left, and y = 56 + 102 = 158.
      this.drawCell(c, i, ui.left + x + (i % COLUMNS) * (w + gapX), y + Math.floor(i / COLUMNS) * (h + gapY), w, h)
    }
    c.save()
    c.translate(phone.x, phone.y)
    c.scale(phone.scale, phone.scale)
    // Points go through these steps from last to first: the menu's corner (318, 8) moves to the
    // origin, is scaled there, and lands exactly on phone.x, phone.y. In another order the scale
    // would shift the phone as well.
    c.translate(-PHONE_AT.x, -PHONE_AT.y)
    // The preview takes the selected skin, not the one in use, so a skin can be seen before it is
    // set or even owned.
    drawPhone(ui, c, { sel: -1, rail: -1, railSel: 0 }, { skin: this.chosen().skin, preview: true })
    c.restore()
    if (wide) this.drawWideDetails(c)
    else this.drawDetails()
  }

  private drawCell(c: Context, i: number, x: number, y: number, w: number, h: number): void {
    const { ui, game } = this
    const id = this.ids[i]
    const lit = i === this.sel
    // Drawn first and 2 larger on each side, so the thumbnail leaves only a frame of it visible.
    if (lit) rect(c, C.brassHi, x - 2, y - 2, w + 4, h + 4)
    phoneThumb(ui, c, id, x, y, w, h)
    if (!ownsSkin(game, id)) {
      // The veil goes over the thumbnail but under the name, which stays readable on a locked
      // skin.
      rect(c, 'rgba(4,6,20,0.6)', x, y, w, h)
      lockIcon(c, x + w / 2 - 4, y + h / 2 - 13)
    }
    const name = linesOf(ui, PHONE_SKINS[id].name, w - 6, 2, { size: 9 })
    // The band grows upwards from the cell's bottom edge: 16 high for one line, 27 for two.
    const band = 5 + 11 * name.length
    rect(c, 'rgba(4,6,20,0.8)', x, y + h - band, w, band)
    name.forEach((line, row) => {
      ui.text(line, x + w / 2, y + h - band + 3 + 11 * row, { size: 9, align: 'center', col: lit ? C.gold : C.cream })
    })
    if (phoneSkinId(game) === id) {
      rect(c, 'rgba(120,20,16,0.9)', x, y, w, 13)
      ui.text('Используется', x + w / 2, y + 3, { size: 8, bold: true, align: 'center', within: w })
    }
    // Locked cells take clicks too, since selecting one is how its way of being obtained is shown.
    ui.hit(x, y, w, h, () => clickCell(ui, this, i))
  }

  private drawDetails(): void {
    const { ui } = this
    const { skin, owned } = this.chosen()
    const [x, w] = [492, 136]
    // paragraph returns the y below its text, so a name of two lines pushes the quote down.
    let y = paragraph(ui, skin.name, x, 46, w, 2, { size: 14, bold: true, serif: true, col: C.gold })
    y = paragraph(ui, skin.quote ?? '', x, y + 8, w, 9, { size: 10 })
    if (!owned) paragraph(ui, skin.how ?? NOT_YET, x, y + 10, w, 3, { size: 10, col: C.bad })
    this.drawButton(x, 380, w)
  }

  private drawWideDetails(c: Context): void {
    const { ui } = this
    const { skin, owned, used } = this.chosen()
    // These defaults stand in only for undefined; an empty how would be shown as it is.
    const { rar = 4, quote = '', how = NOT_YET } = skin
    const [x, w] = [489, 232]
    ui.win(475, 40, 260, 398, { title: 'Оформление' })
    const y = paragraph(ui, skin.name, x, 62, w, 2, { size: 15, bold: true, serif: true, col: C.gold })
    ui.text(`${'★'.repeat(rar)} ${inLang('Тема смартфона')}`, x, y + 4, { size: 11, col: RARITY[rar] })
    rule(c, x, y + 26, w)
    ui.diamond(x + w / 2, y + 26.5, 3, C.brass)
    paragraph(ui, quote, x, y + 38, w, 8, { size: 11 })

    const status = !owned ? how : used ? 'Установлено на вашем смартфоне.' : 'В вашей коллекции украшений.'
    rect(c, 'rgba(4,6,20,0.5)', x, 312, w, 70)
    ui.frameLine(x, 312, w, 70, C.brassDk)
    ui.text(owned ? 'Статус' : 'Способ получения', x + 10, 320, { size: 11, bold: true, col: C.sub })
    paragraph(ui, status, x + 10, 338, w - 20, 3, { size: 10, col: owned ? C.cream : C.bad })
    this.drawButton(x, 392, w)
  }

  private drawButton(x: number, y: number, w: number): void {
    const { owned, used } = this.chosen()
    const label = used ? 'Используется' : owned ? setLabel() : 'Не получено'
    // This governs only the button. act() checks again because Enter reaches it directly.
    const active = owned && !used
    this.ui.button(x, y, w, 30, label, () => this.act(), { active, disabled: !active, bold: true })
  }
}

PHONE_MENU.push({
  at: 3,
  plan: (ui) => ({ label: 'Украшения для смартфона', icon: 'phone', fn: () => openPhoneDecor(ui) }),
})

export function openPhoneDecor(ui: UI): void {
  // Without a game there is no ownership to ask about, so nothing opens.
  if (ui.game) ui.push(new Decor(ui, ui.game))
}
