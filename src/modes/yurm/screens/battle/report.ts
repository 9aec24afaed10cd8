// The report on a run that is over: how it went, who did the work, and what it has paid.
import type { Context } from '../../../../art/canvas.ts'
import { poly, rect, vgrad } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { plural } from '../../../../core/plural.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { TextStyle } from '../../../../shell/widgets/text.ts'
import { ENVS } from '../../envs/table.ts'
import { STRATS } from '../../strats/table.ts'
import { bondName, bondOf } from '../../tables/bonds.ts'
import { MODES, NODE } from '../../tables/tuning.ts'
import { UNITS } from '../../tables/units.ts'
import type { YurmSummary } from '../../types.ts'
import { unitName } from '../board/names.ts'
import { K } from '../kit/palette.ts'
import { yurmCell } from '../kit/widgets.ts'
import { ENV_COL, qualityCol } from '../strats/palette.ts'

/** What the run has paid beyond itself. */
export interface YurmReportRewards {
  rankFrom: number
  rankTo: number
  /** The rank was at stake. */
  promo: boolean
  asc: number
  ascBonus: number
  week: number
  notes: number
}

/** A run that is over, or one of the history. */
export type YurmReport = YurmSummary & { past?: boolean; meta?: YurmReportRewards }

const SHEET = { x: 24, y: 22, w: 592, h: 418 }
const BOTTOM = SHEET.y + SHEET.h
const LEFT = { x: SHEET.x + 18, w: 262 }
const RIGHT = { x: W / 2 + 16, w: 266 }
const CHIP = { h: 13, step: 15, gap: 20, foot: 40 }
const DAMAGE = { y: 54, step: 34, most: 6 }
const TEAM = { y: 400, step: 34, most: 8 }

const BROWN = '#6a5638'
const DIM = '#8a7858'
const RULE = 'rgba(106, 86, 56, 0.3)'
const flat = (style: TextStyle = {}): TextStyle => ({ size: 11, col: K.ink, shadow: false, ...style })

type Row = readonly [label: string, value: string]

function titleOf({ cleared, hp, mode, wins, losses }: YurmReport): string {
  if (cleared) return 'ПОБЕДА НАД КОНКУРЕНТАМИ'
  if (hp <= 0) return 'НР КОМАНДЫ КОНЧИЛИСЬ'
  // Whoever gives up before the last boss has one fight less.
  const fights = MODES[mode].planes.flat().filter((kind) => NODE[kind].pay)
  return wins + losses < fights.length ? 'ПАРТИЯ ЗАКРЫТА' : 'ПОСЛЕДНИЙ БОСС УСТОЯЛ'
}

function drawRows(ui: UI, c: Context, { x, w }: typeof LEFT, y: number, step: number, rows: readonly Row[]): void {
  rows.forEach(([label, value], i) => {
    const top = y + step * i
    const room = w - ui.measure(value, 11, true) - 8
    ui.text(label, x, top, flat({ col: BROWN, within: room }))
    ui.text(value, x + w, top, flat({ bold: true, align: 'right' }))
    rect(c, RULE, x, top + step - 4, w, 1)
  })
}

const coins = (n: number): string => `${n} ${t('мон.', 'coins')}`

function drawRankStamp(ui: UI, c: Context, gain: number): void {
  const word = `${inLang('РАНГ')} +${gain}`
  const w = ui.measure(word, 13, true) + 14
  c.save()
  c.translate(LEFT.x + LEFT.w - 34, SHEET.y + 22)
  c.rotate(-0.18)
  c.globalAlpha = 0.85
  c.strokeStyle = K.stamp
  c.lineWidth = 2
  c.strokeRect(-w / 2, -10, w, 20)
  ui.text(word, 0, -8, { size: 13, bold: true, align: 'center', col: K.stamp, shadow: false })
  c.restore()
}

type Chip = readonly [text: string, col: string]

/** Chips under a heading, as far as the sheet goes. Gives where the next group can begin. */
function drawChips(ui: UI, c: Context, heading: string, chips: readonly Chip[], y: number): number {
  const lowest = BOTTOM - CHIP.foot
  if (!chips.length || y + CHIP.step > lowest) return y
  ui.text(heading, LEFT.x, y, flat({ size: 10, bold: true, col: BROWN }))
  let [x, top] = [LEFT.x, y + CHIP.step]
  for (const [text, col] of chips) {
    const shown = ui.clip(text, LEFT.w - 10, 9, true)
    const w = Math.ceil(ui.measure(shown, 9, true)) + 10
    if (x > LEFT.x && x + w > LEFT.x + LEFT.w) {
      x = LEFT.x
      top += CHIP.step
    }
    if (top > lowest) break
    rect(c, '#2a2018', x, top, w, CHIP.h)
    rect(c, col, x + 1, top + 1, w - 2, CHIP.h - 2)
    ui.text(shown, x + 5, top + 2, flat({ size: 9, bold: true, col: '#1a1206' }))
    x += w + 3
  }
  return top + CHIP.gap
}

function drawRun(ui: UI, c: Context, run: YurmReport): void {
  const { cleared, mode, rank, hp, hpMax, node, nodes, wins, losses, spent, earned, lvl, rankGain } = run
  ui.text('ГОДОВОЙ ОТЧЁТ', LEFT.x, SHEET.y + 10, flat({ size: 10, bold: true, col: DIM }))
  const room = LEFT.w - (rankGain ? 40 : 0)
  ui.wrap(titleOf(run), room, 18, true, true)
    .slice(0, 2)
    .forEach((line, i) => {
      const col = cleared ? K.goldDk : K.stamp
      ui.text(line, LEFT.x, SHEET.y + 26 + 20 * i, flat({ size: 18, bold: true, serif: true, col }))
    })
  drawRows(ui, c, LEFT, SHEET.y + 74, 18, [
    [MODES[mode].name, rank],
    ['НР команды', `${hp} / ${hpMax}`],
    // The record stops before the last boss, who has fallen too.
    ['Пройдено узлов', `${cleared ? nodes : node} ${t('из', 'of')} ${nodes}`],
    ['Победы / поражения', `${wins} / ${losses}`],
    ['Вложено', coins(spent)],
    ['Доход', coins(earned)],
    ['Уровень', String(lvl)],
  ])
  if (rankGain) drawRankStamp(ui, c, rankGain)
  const bonds = run.bonds.map(({ k, tier }): Chip => [`${inLang(bondName(k))} ${tier + 1}`, bondOf(k)?.col ?? '#ffffff'])
  const strats = run.strats.map(({ id, q }): Chip => [STRATS[id]?.name ?? id, qualityCol(q)])
  const envs = run.envs.map((id): Chip => [ENVS[id]?.name ?? id, ENV_COL])
  let y = SHEET.y + 206
  y = drawChips(ui, c, 'Связи', bonds, y)
  y = drawChips(ui, c, 'Стратегии', strats, y)
  drawChips(ui, c, 'Среда', envs, y)
}

function drawDamage(ui: UI, c: Context, { dmg, team }: YurmReport): void {
  ui.text('Урон по героям', RIGHT.x, SHEET.y + 10, flat({ size: 12, bold: true, col: BROWN }))
  if (!dmg.length) ui.text('Герои не вступали в бой.', RIGHT.x, DAMAGE.y + 4, flat({ col: DIM }))
  dmg.slice(0, DAMAGE.most).forEach(({ id, v }, i) => {
    if (!UNITS[id]) return
    const y = DAMAGE.y + DAMAGE.step * i
    const x = RIGHT.x + 36
    yurmCell(ui, c, { id, star: team.find((unit) => unit.id === id)?.star ?? 1 }, RIGHT.x, y, 28)
    if (!i) yurmCrown(c, RIGHT.x + 14, y - 4)
    ui.text(unitName(ui.game!, id), x, y + 1, flat({ bold: true, within: 120 }))
    ui.text(fmt(v), RIGHT.x + RIGHT.w, y + 1, flat({ bold: true, align: 'right' }))
    const room = RIGHT.w - 36
    rect(c, 'rgba(106, 86, 56, 0.25)', x, y + 18, room, 6)
    rect(c, i ? '#5a80c0' : '#b07a20', x, y + 18, Math.round((room * v) / (dmg[0].v || 1)), 6)
  })
}

function rankText({ rankFrom, rankTo, promo }: YurmReportRewards): string {
  const gain = rankTo - rankFrom
  if (gain <= 0) return 'без изменений'
  if (promo) return 'матч продвижения выигран'
  return t(
    `+${gain} ${plural(gain, 'подуровень', 'подуровня', 'подуровней')}`,
    `+${gain} ${gain === 1 ? 'sub-level' : 'sub-levels'}`,
  )
}

function drawRewards(ui: UI, c: Context, meta: YurmReportRewards, past: boolean | undefined): void {
  const { asc, ascBonus, week, notes } = meta
  const y = SHEET.y + 246
  ui.text(past ? 'Награды той партии' : 'Награды', RIGHT.x, y, flat({ size: 12, bold: true, col: BROWN }))
  const bonus = ascBonus ? t(` +${fmt(ascBonus)} двойные`, ` +${fmt(ascBonus)} doubled`) : ''
  drawRows(ui, c, RIGHT, y + 18, 18, [
    ['Очки продвижения', `+${fmt(asc)}${bonus}`],
    ['Очки Сискайм', `+${fmt(week)}`],
    ['Банкноты', `+${notes}`],
    ['Ранг', rankText(meta)],
  ])
}

/** 18 wide, around the point. */
function yurmCrown(c: Context, x: number, y: number): void {
  const crown = (by: number): number[] =>
    [-9, -4, -5, 0, 0, -6, 5, 0, 9, -4, 7, 5, -7, 5].map((at, i) => (i % 2 ? y : x) + at * (1 + by))
  poly(c, '#3a2408', crown(0.2))
  poly(c, K.gold, crown(0))
}

export function openYurmReport(ui: UI, run: YurmReport): Screen {
  const { past, meta, team } = run
  const close = (): void => {
    ui.drop(screen)
    ui.sfx('confirm')
    if (!past && !ui.screens.some(({ yurm }) => yurm)) ui.openYurmHub()
  }
  const screen: Screen = {
    name: 'run report',
    asks: true,
    full: true,
    yurm: true,
    draw: keptPage(ui, (c) => {
      const { x, y, w, h } = SHEET
      vgrad(
        c,
        0,
        HGT,
        [
          [0, '#141c4a'],
          [1, '#04061a'],
        ],
        ui.left,
        ui.vw,
      )
      const grain = ui.dither()
      if (grain) {
        c.fillStyle = grain
        c.fillRect(0, 0, W, HGT)
      }
      rect(c, 'rgba(0, 0, 0, 0.45)', x + 5, y + 6, w, h)
      rect(c, K.paper, x, y, w, h)
      rect(c, 'rgba(106, 86, 56, 0.16)', W / 2 - 4, y, 4, h)
      rect(c, 'rgba(106, 86, 56, 0.4)', W / 2, y, 1, h)
      drawRun(ui, c, run)
      drawDamage(ui, c, run)
      if (meta) drawRewards(ui, c, meta, past)
      ui.text('Команда в конце партии', RIGHT.x, TEAM.y - 16, flat({ size: 10, bold: true, col: BROWN }))
      team.slice(0, TEAM.most).forEach((unit, i) => {
        if (UNITS[unit.id]) yurmCell(ui, c, unit, RIGHT.x + TEAM.step * i, TEAM.y, 30)
      })
      rect(c, '#04061a', 0, HGT - 28, W, 28)
      ui.hints([['Enter', past ? 'Назад' : 'На главный экран']], W / 2, HGT - 21, { align: 'center' })
      ui.hit(ui.left, 0, ui.vw, HGT, close)
    }),
    key: (key) => {
      if (key === 'ok' || key === 'back') close()
    },
  }
  return ui.push(screen)
}
