// The rules of the arena, and the switch of how it aims.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { hd } from '../../run/record.ts'
import { ARMOR_NAME, ARMOR0, ATK_ARMOR, ATK_NAME } from '../../tables/constants.ts'
import type { HdArmor, HdAttack } from '../../types.ts'
import { darkPage, markRow } from '../kit/pages.ts'
import { rulesPages } from './pages.ts'

const AIMS = { auto: 'авто', cursor: 'курсор', target: 'цель' } as const
type Aim = keyof typeof AIMS
const CYCLE = Object.keys(AIMS) as Aim[]

const LIST = { x: 16, y: 58, w: 156, step: 27 }
const PAGE = { x: 184, y: 52, w: 440, h: 392 }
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
      ui.text(ARMOR_NAME[armour], middle, y + 17, { size: 9, align: 'center', col: C.sub, within: step + 2 })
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
    const mode = `${inLang('Наведение')}: ${inLang(AIMS[hd(ui.game!).opts.aim])}`
    ui.button(LIST.x, 346, LIST.w, 26, mode, () => this.aim(), { size: 11 })

    const { title, paragraphs, table } = pages[sel]
    const { x, y, w, h } = PAGE
    ui.win(x, y, w, h, { title })
    let top = y + 20
    for (const text of paragraphs) top = paragraph(ui, text, x + 14, top, w - 28, 99, { step: 13 }) + 6
    if (table) this.drawTable(c, x + 6, top + 12)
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
