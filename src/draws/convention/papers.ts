// What is to be read around the hall: the title, the channels, the programme, the visitor's badge and the queue.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { RARITY } from '../../art/icons/rarity.ts'
import { ell, path, rect } from '../../art/shapes.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { PATHS } from '../../core/elements.ts'
import { inLang, t } from '../../core/language.ts'
import { percent } from '../../core/trace-texts.ts'
import { TUNING } from '../../core/tuning.ts'
import { C } from '../../shell/constants.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import type { ResolvedBanner } from '../../world/draws/banners.ts'
import { drawTitle, PALE_GOLD, portrait, titleLines, titleSize } from '../pages/kit.ts'
import type { Choose } from '../screen/families.ts'
import { coneOf, type Odds, quoted } from '../screen/terms.ts'
import { INK, PAPER, PHOTO_GROUND, PINK, STAMP_RED, stripes, TRUSS } from './hall.ts'
import { COL } from './tromito.ts'

const PANEL = 'rgba(8, 8, 28, 0.85)'
const MAGENTA = '#b02a7a'
const LANYARD = '#3a6ad0'

const PRINTED = { col: INK, shadow: false }
const CHANNELS = [
  ['con', 'Главная сцена', 0, 104],
  ['alley', 'Аллея', 108, 64],
] as const

function programme({ star = '', cone, rate5 = TUNING.rate5 }: ResolvedBanner, { pity5, pity4, five, four }: Odds): string[] {
  const [rate, rate4, share5, share4] = [rate5, TUNING.rate4, five, four].map(percent)
  const prize = cone ? quoted(CONES[cone].name) : CHARS[star].name
  const otherwise = cone
    ? t('иначе конус из стандарта', 'else a standard cone')
    : t('иначе герой стандарта', 'else a standard hero')
  const below = cone ? t('из трёх ниже', 'one of the three below') : t('тройка ниже', 'the three below')
  return [
    t(`5★ ${rate}, точно за ${pity5}.`, `5★ ${rate}, certain in ${pity5}.`),
    t(`${share5} это ${prize}, ${otherwise}.`, `${share5} it is ${prize}, ${otherwise}.`),
    t(`4★ ${rate4}, каждый ${pity4}-й. ${share4} ${below}.`, `4★ ${rate4}, every ${pity4}th. ${share4} ${below}.`),
  ]
}

export function conPlate(
  ui: UI,
  c: Context,
  x: number,
  y: number,
  w: number,
  { star = '', cone, title = '' }: ResolvedBanner,
): void {
  const { name, fullName = name, elem, path } = CHARS[star]
  const [left, lines] = [x + 9, titleLines(title)]
  rect(c, PANEL, x, y, w, 92)
  rect(c, COL[star], x, y, 3, 92)
  drawTitle(ui, lines, left, y + 8, titleSize(ui, lines, w - 14, 16))
  const stars = `★★★★★ · ${PATHS[cone ? CONES[cone].path : path].name}`
  ui.text(stars, left, y + (cone ? 56 : 73), { size: 9, col: RARITY[5] })
  if (cone) {
    const signed = ui.fitText(inLang('Подпись: ') + name, 10, w - 12, true)
    ui.text(signed, left, y + 71, { size: 10, bold: true, col: PALE_GOLD })
    return
  }
  Gfx.elemIcon(c, elem, left + 6, y + 60, 6)
  ui.text(fullName, left + 16, y + 54, { size: 11, bold: true, col: PALE_GOLD, within: w - 28, stop: true })
  Gfx.pathIcon(c, path, left + ui.measure(stars, 9) + 4, y + 71, 11, RARITY[5])
}

export function conChannels(ui: UI, c: Context, x: number, y: number, ban: string, chan: Choose): void {
  for (const [id, label, from, w] of CHANNELS) {
    const on = id === ban
    rect(c, on ? MAGENTA : '#12122c', x + from, y, w, 18)
    ui.frameLine(x + from, y, w, 18, on ? PINK : TRUSS)
    ui.text(label, x + from + w / 2, y + 4, { size: 10, bold: on, align: 'center', col: on ? '#fff' : C.sub })
    ui.hit(x + from, y - 3, w, 24, () => chan(id))
  }
}

export function conProgram(ui: UI, c: Context, x: number, y: number, w: number, banner: ResolvedBanner, odds: Odds): void {
  const { cone, four = [] } = banner
  still(ui, c, `programme ${banner.five}`, { bx: x, by: y, bw: w + 3, bh: 179 }, (g) => {
    rect(g, 'rgba(0, 0, 0, 0.45)', x + 3, y + 3, w, 176)
    rect(g, PAPER, x, y, w, 176)
    rect(g, STAMP_RED, x, y, w, 18)
    rect(g, 'rgba(60, 40, 20, 0.06)', x + w / 2, y, w / 2, 176)
    rect(g, 'rgba(60, 40, 20, 0.1)', x + w / 2, y, 1, 176)
    const heading = cone ? 'ПРОГРАММКА · АЛЛЕЯ' : 'ПРОГРАММКА · СЦЕНА'
    ui.text(heading, x + w / 2, y + 5, { size: 9, bold: true, align: 'center', col: '#fff', shadow: false })
    let top = y + 24
    for (const line of programme(banner, odds)) {
      top = paragraph(ui, line, x + 6, top, w - 12, 99, { ...PRINTED, size: 9, step: 11 })
    }
    if (cone) return
    const cameo = percent(TUNING.pugrigreCameo)
    const note = t(`Пугригре: ${cameo} среди 4★`, `Pugrigre: ${cameo} of 4★`)
    ui.text(note, x + w / 2, y + 160, { ...PRINTED, size: 8, align: 'center' })
  })
  const step = w > 128 ? 48 : 40
  four.forEach((pick, i) => {
    const [left, top] = [x + w / 2 - 16 + (i - 1) * step, y + (cone ? 132 : 121)]
    const print = coneOf(pick)
    rect(c, RARITY[4], left - 2, top - 2, 36, 36)
    rect(c, PHOTO_GROUND, left, top, 32, 32)
    if (print) Gfx.drawConeCard(c, print, left + 5, top + 1, 22, 30, { info: false })
    else portrait(ui, c, pick, left, top, 32)
  })
}

/** `sure`: the next five-star is the chosen heroine. */
export function conVisitor(ui: UI, c: Context, x: number, y: number, sure: boolean): void {
  path(c, LANYARD, 4, [x + 20, y - 66, x + 43, y - 4, x + 66, y - 66])
  rect(c, 'rgba(0, 0, 0, 0.45)', x + 2, y + 2, 86, 66)
  rect(c, PAPER, x, y, 86, 66)
  stripes(c, x, y, 86, 5)
  rect(c, '#b8bcd0', x + 38, y - 7, 10, 11)
  rect(c, PHOTO_GROUND, x + 5, y + 13, 30, 30)
  portrait(ui, c, '@', x + 5, y + 13, 30)
  ui.text(ui.game?.heroName() ?? '', x + 39, y + 16, { ...PRINTED, size: 10, bold: true, within: 44, stop: true })
  ui.text('Тромито', x + 39, y + 30, { ...PRINTED, size: 9 })
  rect(c, sure ? RARITY[5] : LANYARD, x, y + 50, 86, 16)
  const band = { size: 9, bold: true, align: 'center', col: sure ? INK : '#fff', shadow: false } as const
  ui.text(sure ? 'ГАРАНТИЯ' : 'УЧАСТНИК', x + 43, y + 54, band)
}

/** `left` draws until a five-star is certain; a figure stands for six. */
export function conQueue(ui: UI, c: Context, x: number, y: number, left: number): void {
  const [waiting, near] = [Math.min(10, Math.ceil(left / 6)), left <= 10]
  rect(c, PANEL, x, y - 4, 300, 20)
  ui.frameLine(x, y - 4, 300, 20, TRUSS)
  for (let i = 0; i < 10; i++) {
    const col = i >= waiting ? TRUSS : i === 0 && near ? RARITY[5] : C.cream
    ell(c, col, x + 13 + 14 * i, y + 2, 2.5, 2.5)
    rect(c, col, x + 9 + 14 * i, y + 6, 8, 6)
  }
  const queue = t('Очередь к сцене: ', 'Queue to the stage: ') + left
  ui.text(queue, x + 156, y + 1, { size: 10, bold: near, col: near ? C.gold : C.cream })
}
