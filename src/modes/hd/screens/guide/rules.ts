// The rules of the arena, and the switch of how it aims.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { hd } from '../../run/record.ts'
import { ARMOR_NAME, ARMOR0, ATK_ARMOR, ATK_NAME } from '../../tables/constants.ts'
import type { HdArmor, HdAttack } from '../../types.ts'
import { hdCrt } from '../kit/crt.ts'
import { heroName } from '../kit/names.ts'
import { darkPage, markRow } from '../kit/pages.ts'
import { CRT } from '../kit/palette.ts'
import { drawControls } from './controls.ts'
import { rulesPages } from './pages.ts'
import { drawScene } from './scenes.ts'

const AIMS = { auto: 'авто', cursor: 'курсор', target: 'цель' } as const
type Aim = keyof typeof AIMS
const CYCLE = Object.keys(AIMS) as Aim[]

const LIST = { x: 16, y: 52, w: 156, step: 24 }
const AIM_Y = 302
const PAGE = { x: 184, y: 52, w: 440, h: 392 }
const FACE = { x: 50, y: 342, size: 88 }
/** Sizes of the text, and its lines: a long page takes the smaller ones. */
const TYPE = [
  { size: 12, step: 16 },
  { size: 11, step: 14 },
] as const
const GAP = 7
/** A lower picture shows nothing. */
const LEAST_SCENE = 72
const ARMOURS = Object.keys(ARMOR0) as HdArmor[]
const ATTACKS = Object.keys(ATK_ARMOR) as HdAttack[]

class HdRules implements Screen {
  readonly name = 'arena rules'
  readonly full = true
  readonly hd = true
  readonly rules = true
  sel = 0
  private readonly ui: UI
  readonly draw: Screen['draw']

  constructor(ui: UI) {
    this.ui = ui
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  /** The next way of aiming; a running game takes it up at once. */
  aim(): void {
    const { opts } = hd(this.ui.game!)
    opts.aim = CYCLE[(CYCLE.indexOf(opts.aim) + 1) % CYCLE.length]
    this.ui.sfx('select')
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    if (ui.listNav(this, key, rulesPages().length)) return
    if (code === 'KeyA' || key === 'ok') this.aim()
    else if (key === 'back') ui.pop()
  }

  /** Damage by kinds of attack and armour. */
  drawTable(c: Context, x: number, y: number): void {
    const { ui } = this
    const [first, step, rowH] = [108, 64, 30]
    ARMOURS.forEach((armour, i) => {
      const middle = x + first + step * i + step / 2
      Gfx.hdArmorIcon(c, armour, middle - 7, y, 14)
      ui.text(ui.clip(ARMOR_NAME[armour], step + 2, 9), middle, y + 17, { size: 9, align: 'center', col: C.sub })
    })
    ATTACKS.forEach((attack, row) => {
      const top = y + 36 + rowH * row
      rect(c, row % 2 ? 'rgba(255, 255, 255, 0.02)' : 'rgba(255, 255, 255, 0.06)', x, top, first + step * ARMOURS.length, rowH)
      Gfx.hdAtkIcon(c, attack, x + 8, top + 8, 14)
      ui.text(ATK_NAME[attack], x + 28, top + 9, { size: 11 })
      ARMOURS.forEach((armour, i) => {
        const k = ATK_ARMOR[attack][armour]
        const col = k > 1 ? C.ok : k < 1 ? C.bad : C.cream
        const middle = x + first + step * i + step / 2
        ui.text(`${Math.round(k * 100)}%`, middle, top + 8, { size: 12, bold: true, align: 'center', col })
      })
    })
  }

  /** Whoever speaks here. */
  private drawAuthor(c: Context): void {
    const { ui } = this
    const { x, y, size } = FACE
    const look = lookOf('skofyblak', ui.game)
    hdCrt(ui, c, x, y, size, size)
    Gfx.drawPortraitSoon(c, look, x, y, size)
    c.fillStyle = 'rgba(10, 40, 20, 0.28)'
    for (let row = 0; row < size; row += 2) c.fillRect(x, y + row, size, 1)
    ui.text(heroName('skofyblak'), x + size / 2, y + size + 5, { size: 10, align: 'center', col: CRT.mid })
  }

  /** Draws the paragraphs as large as the room allows; returns the y below them. */
  private drawText(paragraphs: readonly string[], x: number, y: number, w: number, h: number): number {
    const { ui } = this
    const height = ({ size, step }: (typeof TYPE)[number]): number =>
      paragraphs.reduce((sum, text) => sum + step * ui.wrap(text, w, size).length + GAP, 0)
    const type = TYPE.find((each) => height(each) <= h) ?? TYPE[1]
    return paragraphs.reduce((top, text) => paragraph(ui, text, x, top, w, 99, type) + GAP, y)
  }

  private paint(c: Context): void {
    const { ui, sel } = this
    darkPage(ui, c, 'Правила')
    const pages = rulesPages()
    pages.forEach(({ title }, i) => {
      const { x, w, step } = LIST
      const y = LIST.y + step * i
      const lit = i === sel
      if (lit) markRow(c, x, y, w, step - 4)
      ui.text(title, x + 12, y + 5, { size: 12, bold: lit, col: lit ? C.gold : C.cream })
      ui.hit(x, y - 2, w, step, () => {
        this.sel = i
        ui.sfx('select')
      })
    })
    const mode = `${t('Наведение', 'Aiming')}: ${inLang(AIMS[hd(ui.game!).opts.aim])}`
    this.drawAuthor(c)
    ui.button(LIST.x, AIM_Y, LIST.w, 26, mode, () => this.aim(), { size: 11 })

    const { title, paragraphs, table, keys, scene } = pages[sel]
    const { x, y, w, h } = PAGE
    ui.win(x, y, w, h, { title })
    const foot = y + h - 12
    let top = y + 20
    if (keys) top = drawControls(ui, x + 14, top, w - 28, 18) + 8
    top = this.drawText(paragraphs, x + 14, top, w - 28, foot - top)
    if (table) {
      this.drawTable(c, x + 6, top + 8)
      top += 142
    }
    if (scene && foot - top - 4 >= LEAST_SCENE) drawScene(ui, c, scene, x + 12, top + 4, w - 24, foot - top - 4)
    const hints = [
      ['↑↓', 'Страница'],
      ['A', 'Наведение'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, 320, 458, { align: 'center' })
  }
}

export function openHdRules(ui: UI): OpenScreen<HdRules> {
  return ui.push(new HdRules(ui))
}
