// The picture of the terminal.
import type { Context } from '../../../../art/canvas.ts'
import { paintSoon } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { ell, glow, rect, vgrad } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import { yurmRunPreview } from '../../meta/runs.ts'
import { META } from '../../meta/table.ts'
import { yurm, yurmRank, yurmRun } from '../../run/record.ts'
import { yurmDeployed } from '../../run/roster.ts'
import { RANKS } from '../../tables/ranks.ts'
import { MODES } from '../../tables/tuning.ts'
import { UNITS } from '../../tables/units.ts'
import type { YurmRun } from '../../types.ts'
import { K, kindName, LOW_HP } from '../kit/palette.ts'
import { yurmCell, yurmDiamond, yurmRankMark, yurmTicker } from '../kit/widgets.ts'
import type { HubItem, YurmHub } from './hub.ts'
import { pastRun } from './past-run.ts'

/**
 * Each line is also a key in hub.en.ts; change a letter here and the English entry no longer
 * matches.
 */
const TICKER = [
  'ПЕРИОД «ИГРА С НУЛЕВОЙ СУММОЙ»',
  'КУРС: 1 АЛМАЗ = 10 МОНЕТ ПРОЦЕНТОВ',
  'КОНКУРЕНТ НЕДЕЛИ: ОХРАННЫЙ КОРПУС «ЖЕЛЕЗНЫЙ ЩИТ»',
  'СЕРИЯ ПОБЕД ПРИНОСИТ ДОПЛАТУ',
  'ТРИ ОДИНАКОВЫХ ГЕРОЯ СОЕДИНЯЮТСЯ В ОДНОГО',
  'НЕ ТРАТЬТЕ ВСЁ: КАЖДЫЕ 10 МОНЕТ ДАЮТ 1 МОНЕТУ ПРОЦЕНТОВ',
]
/**
 * One place per mark, with 4 units between them. drawMark takes them by order, and a fourth mark
 * would find no entry and fail on the destructuring.
 */
const MARKS = [
  { x: 16, w: 92, col: '#8a3a2a' },
  { x: 112, w: 96, col: '#2a6a48' },
  { x: 212, w: 116, col: '#2c4a96' },
]
/**
 * The ninth cell ends at 30 + 240 + 24 = 294, inside the window that ends at 324.
 */
const SHOWN_CELLS = 9
const GHOSTS = 6

/**
 * The newest three runs follow the fixed lines; with no history the fixed ones stand alone.
 */
function drawTicker({ ui, game }: YurmHub, c: Context): void {
  const runs = yurm(game)
    .hist.slice(0, 3)
    .map(({ rank, cleared, hp }) => {
      const end = inLang(cleared ? 'ПОБЕДА' : 'БЕЗ ПОБЕДЫ')
      return t(`ИТОГ ${rank}: ${end}, НР ${hp}`, `RESULT ${rank}: ${end}, HP ${hp}`)
    })
  yurmTicker(ui, c, 0, [...TICKER, ...runs])
}

/**
 * progress is called here as a bare function, without hub in front, so it must not rely on this;
 * the same goes for drawButton, drawWeek and drawRank. With no plate the gold label is left out.
 */
function drawTitle({ ui, progress }: YurmHub, c: Context): void {
  ui.plate(16, 24, 'Сискайм', { plateSize: 18 })
  ui.text('Период «Игра с нулевой суммой»', 17, 52, { size: 11, col: C.sub })
  const { plate } = progress()
  if (!plate) return
  const w = ui.measure(plate, 9, true) + 12
  rect(c, K.gold, 16, 68, w, 13)
  ui.text(plate, 22, 70, { size: 9, bold: true, col: K.ink, shadow: false })
}

/** The emblem over its pedestal, and around it those who played last. */
function drawShowcase({ ui, game }: YurmHub, c: Context): void {
  for (let i = 0; i < 9; i++) {
    // Heights come from the index, not from chance, so the pillars stand the same at every paint:
    // 30, 67, 54, 41 and so on, all on the line y 260.
    const h = 30 + ((37 * i) % 50)
    rect(c, 'rgba(92, 255, 138, 0.1)', 60 + 26 * i, 260 - h, 18, h)
  }
  glow(c, 170, 170, 110, K.gold, 0.22)
  c.globalAlpha = 0.28
  yurm(game)
    .hist[0]?.team.slice(0, GHOSTS)
    .forEach(({ id }, i) => {
      // Spreads the places over the upper half of an ellipse: place 0 is at x 52, place 5 at x
      // 288, both at y 196, and those between rise as high as about y 158. A smaller team fills
      // from the left and leaves the right open.
      const angle = -Math.PI + (i * Math.PI) / (GHOSTS - 1)
      const [x, y] = [170 + 118 * Math.cos(angle), 196 + 40 * Math.sin(angle)]
      paintSoon(() => Gfx.drawSprite(c, lookOf(UNITS[id].kitOn, game), 'down', 0, x - 16, y - 16))
    })
  // The context is shared with all later drawing, which would stay faint without this.
  c.globalAlpha = 1
  for (const [y, rx, col] of [
    [244, 74, '#3a2a10'],
    [238, 58, '#6a4c1c'],
  ] as const) {
    ell(c, '#000000', 170, y + 5, rx + 1, 11)
    ell(c, col, 170, y, rx, 10)
  }
  // The one drawing here that depends on ui.t, and so the one handed to moving. The diamond floats
  // between y 156 and 164.
  moving(() => yurmDiamond(ui, 170, 160 + 4 * Math.sin(1.6 * ui.t), 50, 0.9 * ui.t))
}

function drawMark(hub: YurmHub, c: Context, item: HubItem & { mark: string }, n: number, i: number): void {
  const { ui } = hub
  const { x, w, col } = MARKS[n]
  const lit = hub.sel === i
  rect(c, '#000000', x, 84, w, 20)
  rect(c, lit ? K.gold : col, x + 1, 85, w - 2, 18)
  rect(c, 'rgba(255, 255, 255, 0.25)', x + 1, 85, w - 2, 1)
  const style = { size: 10, bold: true, align: 'center', shadow: !lit, within: w - 8 } as const
  ui.text(item.mark, x + w / 2, 88, { ...style, col: lit ? K.ink : '#ffffff' })
  if (item.badge) ell(c, K.red, x + w - 3, 87, 4, 4)
  ui.hit(x, 84, w, 20, () => hub.choose(i))
}

/**
 * n is the place among the tiles and sets column and row; i is the place in the whole item list,
 * which hub.sel and choose() use. Tile 3 stands at x 484, y 174. Four rows end at y 278; a fifth
 * would run into the strip at 284 that drawRank paints.
 */
function drawTile(hub: YurmHub, c: Context, item: HubItem & { tile: string; more?: string }, n: number, i: number): void {
  const { ui } = hub
  const [x, y, w, h] = [340 + 144 * (n % 2), 138 + 36 * Math.floor(n / 2), 140, 32]
  const lit = hub.sel === i
  rect(c, '#000208', x, y, w, h)
  rect(c, lit ? '#2c3a80' : '#141c4a', x + 1, y + 1, w - 2, h - 2)
  ui.frameLine(x, y, w, h, lit ? K.gold : '#3c4884')
  if (lit) ui.frameLine(x + 1, y + 1, w - 2, h - 2, K.gold)
  const size = ui.measure(item.tile, 11, true) > 120 ? 10 : 11
  ui.text(item.tile, x + 8, y + (item.more ? 4 : 9), { size, bold: true, within: 122 })
  if (item.more) ui.text(item.more, x + 8, y + 18, { size: 9, col: C.sub })
  if (item.badge) {
    ell(c, '#3a0608', x + w - 6, y + 5, 9, 9)
    ell(c, '#d8323a', x + w - 6, y + 5, 8, 8)
    ui.text(String(item.badge), x + w - 6, y - 1, { size: 10, bold: true, align: 'center', col: '#ffffff', shadow: false })
  }
  ui.hit(x, y, w, h, () => hub.choose(i))
}

function drawButton(hub: YurmHub, item: HubItem & { button: string }, n: number, i: number): void {
  const { ui, game, progress } = hub
  const active = hub.sel === i
  const act = (): void => hub.choose(i)
  // The first button is the large one, drawn below; the others follow under it at y 342, 370 and
  // so on.
  if (n) return ui.button(340, 314 + 28 * n, 284, 24, item.button, act, { active })
  // Points for a standard game at the best tier are shown only while no run is under way. The
  // label is translated before they are added, because the joined text would match no dictionary
  // key.
  const pay = yurmRun(game) ? undefined : yurmRunPreview(game, 'standard', progress().best.tier)
  const points = pay ? ` · ${fmt(pay.asc)}${pay.bonus ? ` + ${fmt(pay.bonus)}` : ''} ${t('оч.', 'pts')}` : ''
  ui.button(340, 304, 284, 34, inLang(item.button) + points, act, { active, bold: true, icon: 'warp' })
}

function drawRun({ ui }: YurmHub, c: Context, run: YurmRun): void {
  const { mode, tier, sub, plane, node, nodes, hp, hpMax, gold, lvl, promo } = run
  const parts = [MODES[mode].name, yurmRank(tier, sub).code, promo ? 'матч продвижения' : '']
  ui.text(parts.filter(Boolean).map(inLang).join(' · '), 28, 280, { size: 11, bold: true, col: K.gold, within: 286 })
  // plane and node count from 0, the numbers shown to the player from 1.
  const where = inLang(`Измерение ${plane + 1}, узел ${node + 1} из ${nodes.length}`)
  ui.text(`${where} · ${kindName(nodes[node])}`, 28, 296, { size: 10 })
  const state = t(
    `НР команды ${hp} / ${hpMax} · монеты ${gold} · уровень ${lvl}`,
    `Team HP ${hp} / ${hpMax} · coins ${gold} · level ${lvl}`,
  )
  ui.text(state, 28, 311, { size: 10, col: hp < LOW_HP ? C.bad : C.sub })
  yurmDeployed(run)
    .slice(0, SHOWN_CELLS)
    .forEach((unit, i) => {
      yurmCell(ui, c, unit, 30 + 30 * i, 334, 24)
    })
}

function drawRunWindow(hub: YurmHub, c: Context): void {
  const { ui, game } = hub
  const run = yurmRun(game)
  ui.win(16, 266, 308, 96, { title: run ? 'Партия идёт' : 'Новая партия' })
  if (run) return drawRun(hub, c, run)
  ui.text('Три измерения, три конкурента из семи.', 28, 284, { size: 11 })
  ui.text('Стандартная игра: 23 узла, Быстрая: 16.', 28, 301, { size: 11 })
  // An empty history gives undefined here, and the line about the last run is left out.
  const [last] = yurm(game).hist
  if (last) ui.text(pastRun(last), 28, 326, { size: 11, col: last.cleared ? C.ok : C.sub })
}

function drawWeek({ ui, progress }: YurmHub): void {
  const { week, weekLeft } = progress()
  ui.win(16, 372, 308, 52)
  ui.text('Очки за неделю', 28, 380, { size: 11, bold: true })
  ui.text(`${fmt(week)} / ${fmt(META.weekMax)}`, 312, 380, { size: 11, align: 'right', col: K.gold })
  ui.bar(29, 398, 282, 5, week / META.weekMax, K.gold)
  // weekLeft is in milliseconds: 5,400,000 makes 90 minutes, shown as 1 h 30 min. Rounding down
  // means the last minute reads 0 h 0 min.
  const minutes = Math.floor(weekLeft / 60_000)
  const [h, min] = [Math.floor(minutes / 60), minutes % 60]
  ui.text(t(`Сброс через ${h} ч ${min} мин`, `Resets in ${h} h ${min} min`), 28, 407, { size: 10, col: C.sub })
}

function drawRank({ ui, progress }: YurmHub, c: Context): void {
  const { best, gate, level, points, double } = progress()
  const { code, name } = RANKS[best.tier]
  ui.win(340, 30, 284, 52)
  yurmRankMark(ui, best.tier, 368, 50, 40)
  ui.text(code, 368, 68, { size: 9, bold: true, align: 'center', col: K.gold })
  ui.text(name, 396, 38, { size: 14, bold: true, serif: true, col: K.gold })
  const highest = `${inLang('Наивысший ранг')} ${code}-${best.sub}${gate ? ` · ${inLang('ждёт матч продвижения')}` : ''}`
  ui.text(highest, 396, 59, { size: 10, col: C.sub, within: 222 })

  const top = level >= META.ascMax
  ui.win(340, 88, 284, 44)
  ui.text('Уровень продвижения', 352, 97, { size: 11, bold: true })
  ui.text(top ? 'Макс. уровень' : String(level), 612, 97, { size: 12, bold: true, align: 'right', col: K.gold })
  // The bar shows progress within the current level alone: points of 2.25 times ascPer fill a
  // quarter. At the top level it is set to full, whatever the remainder.
  ui.bar(353, 117, 258, 5, top ? 1 : (points % META.ascPer) / META.ascPer, K.gold)

  const left = double > 0
  const strip = left ? `Двойные очки продвижения: осталось ${fmt(double)}` : 'Двойные очки продвижения кончились'
  rect(c, '#141c4a', 340, 284, 284, 16)
  ui.text(strip, 482, 286, { size: 10, align: 'center', col: left ? K.gold : C.dim, within: 280 })
}

export function paintHub(hub: YurmHub, c: Context): void {
  const { ui } = hub
  const sky = [
    [0, '#0a1238'],
    [1, '#02030c'],
  ] as const
  vgrad(c, 0, HGT, sky, ui.left, ui.vw)
  const grain = ui.dither()
  if (grain) {
    c.fillStyle = grain
    c.fillRect(0, 0, W, HGT)
  }
  drawTicker(hub, c)
  drawTitle(hub, c)
  drawShowcase(hub, c)
  drawRunWindow(hub, c)
  drawWeek(hub)
  drawRank(hub, c)
  const items = hub.items()
  // The list is fetched anew at each paint and may have become shorter, so sel is pulled back
  // before the drawing functions compare with it.
  hub.sel = Math.min(hub.sel, items.length - 1)
  // Each kind counts its own places while i runs over all: mark, mark, tile, button gives n 0, 1,
  // 0, 0 and i 0 to 3.
  const count = { mark: 0, tile: 0, button: 0 }
  items.forEach((item, i) => {
    if ('mark' in item) drawMark(hub, c, item, count.mark++, i)
    else if ('tile' in item) drawTile(hub, c, item, count.tile++, i)
    else drawButton(hub, item, count.button++, i)
  })
  const hints = [
    ['↑↓', 'Выбор'],
    ['Enter', 'Открыть'],
    ['R', 'Правила'],
    ['Esc', 'Закрыть'],
  ] as const
  ui.hints(hints, 624, 460, { align: 'right' })
}
