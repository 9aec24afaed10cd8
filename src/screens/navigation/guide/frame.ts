// What surrounds every page of the guide: header, tabs, the sheet itself, and the window of rules.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ell, poly, rect, ring } from '../../../art/shapes.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { shownAlerts } from '../../../shell/field/reminders.ts'
import { moving } from '../../../shell/kept-page.ts'
import type { UI } from '../../../shell/ui.ts'
import { iconTip } from '../../../shell/widgets/marks.ts'
import { PAPER, veil, write, writeLines } from './paper.ts'
import type { GuideScreen } from './screen.ts'
import { GUIDE_SECTIONS } from './sections.ts'
import { GUIDE_RULES } from './tables.ts'
import { guideBox } from './widgets.ts'

const TAB = { fill: '#232640', locked: '#5a5e7a', pale: '#d8dcf0' }
const RULES = { x: 70, y: 56, w: 500, h: 368 }

/** A compass rose in a ring. */
function watermark(c: Context, x: number, y: number): void {
  const [tip, waist] = [54, 12 * Math.SQRT1_2]
  c.save()
  c.translate(x, y)
  c.globalAlpha *= 0.07
  ring(c, PAPER.ink, 12, 0, 0, 64)
  poly(c, PAPER.ink, [0, -tip, waist, -waist, tip, 0, waist, waist, 0, tip, -waist, waist, -tip, 0, -waist, -waist])
  c.restore()
}

export function guideLock(ui: UI, i: number): string | undefined {
  return GUIDE_SECTIONS[i].open(ui.game!)
}

export function guideHeader(ui: UI, c: Context, scr: GuideScreen): void {
  const { left, right } = ui
  Gfx.menuIcon(c, 'ipg', left + 10, 6, 28, C.brassHi)
  ui.text('Межзвёздный путеводитель', left + 44, 5, { size: 10, col: C.brass })
  ui.text(GUIDE_SECTIONS[scr.tab].label, left + 44, 18, { size: 14, bold: true, serif: true, col: C.gold })
  ui.button(right - 140, 8, 100, 22, 'Правила', () => openGuideRules(ui, scr.tab), { icon: 'info' })
  ui.closeBtn(right - 32, 10, () => scr.key?.('back', 'Escape'))
}

export function guideTabs(ui: UI, c: Context, scr: GuideScreen): void {
  const { x: first, y, w, h, step } = guideBox(ui).tab
  GUIDE_SECTIONS.forEach(({ id, label, icon }, i) => {
    const x = first + i * step
    const current = i === scr.tab
    rect(c, current ? PAPER.bg : TAB.fill, x, y, w, current ? h + 3 : h - 3)
    if (current) ell(c, PAPER.dark, x + w / 2, y + h / 2 + 1, 12, 12)
    const col = guideLock(ui, i) ? TAB.locked : current ? C.gold : TAB.pale
    Gfx.menuIcon(c, icon, x + w / 2 - 11, y + (current ? 3 : 1), 22, col)
    moving(() => {
      if (shownAlerts(ui)[`guide_${id}`]) ui.badge(x + w - 6, y + 4)
    })
    ui.hit(x, y, w, h, () => scr.setTab(i))
    iconTip(ui, label, x, y, w, h)
  })
  ui.keycap(first - 22, y + 7, 'Q')
  ui.keycap(first + GUIDE_SECTIONS.length * step + 2, y + 7, 'E')
}

export function guidePaper(ui: UI, c: Context): void {
  const { x, y, w, h } = guideBox(ui).body
  rect(c, '#0a0806', x - 3, y - 3, w + 6, h + 6)
  rect(c, C.brass, x - 2, y - 2, w + 4, h + 4)
  rect(c, PAPER.bg, x, y, w, h)
  for (let line = y + 6; line < y + h; line += 4) rect(c, PAPER.line, x, line, w, 1)
  watermark(c, x + w - 90, y + h - 90)
}

/** In the middle of the sheet, or around `x`. */
export function guideLockedBody(ui: UI, why: string, x?: number): void {
  const { body } = guideBox(ui)
  const [cx, cy] = [x ?? body.x + body.w / 2, body.y + body.h / 2]
  const sentence = t(`Раздел откроется ${why}.`, `This section opens ${inLang(why)}.`)
  const w = 2 * (body.x + body.w - 16 - cx)
  writeLines(ui, sentence, { x: cx, y: cy - 8, w, step: 17 }, { size: 13, bold: true, serif: true, align: 'center' })
}

export function openGuideRules(ui: UI, tab: number): void {
  const { label, rules } = GUIDE_SECTIONS[tab]
  const [x, w] = [RULES.x + 20, RULES.w - 40]
  const paragraph = (text: string, y: number): number => writeLines(ui, text, { x, y, w, step: 14 }, { size: 11, col: C.cream })
  ui.push({
    name: 'guide rules',
    still: true,
    draw: (c) => {
      veil(ui, 0.55)
      ui.win(RULES.x, RULES.y, RULES.w, RULES.h, { title: 'Правила', alpha: 1 })
      const y = GUIDE_RULES.intro.reduce((top, text) => paragraph(text, top) + 6, RULES.y + 20)
      write(ui, GUIDE_RULES.sign, x + w, y, { size: 11, align: 'right', col: C.sub })
      rect(c, C.brass, x, y + 22, w, 1)
      ui.text(label, x, y + 32, { size: 13, bold: true, serif: true, col: C.gold })
      paragraph(rules, y + 52)
      ui.hints([['Enter', 'Закрыть']], W / 2, RULES.y + RULES.h + 6, { align: 'center' })
      ui.hit(ui.left, 0, ui.vw, HGT, () => ui.pop())
    },
    key: (key) => {
      if (key === 'ok' || key === 'back') ui.pop()
    },
  })
}
