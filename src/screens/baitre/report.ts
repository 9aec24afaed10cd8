// The doll's report: what the exchanged squads got done, and with how many blunders.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { keptPage } from '../../shell/kept-page.ts'
import { shadeStage } from '../../shell/stage.ts'
import { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import { exchangeEfficiency, exchangeStats } from '../../world/other-worlds/baitre/battles.ts'
import type { SquadKey, SquadStats } from '../../world/other-worlds/baitre/state.ts'
import type { PendingOf } from '../../world/script.ts'
import { ink } from './parts.ts'

const [VIOLET, RED, GREEN] = ['#6a4a8a', '#a83a3a', '#2a7a4a']
/**
 * Left and top edge of the sheet and its width, centred on the stage. The column centres in SQUADS
 * are measured from X too, so the columns move along with the sheet.
 */
const [X, Y, WIDTH] = [W / 2 - 240, 30, 480]

interface Squad {
  key: SquadKey
  name: string
  /** The middle of its column. */
  x: number
  /** Each is set when a job is done. */
  jobs: readonly string[]
}

/**
 * The order counts: leaders, stats, the values in a row and the colours of the percentages are all
 * matched to the squads by index.
 */
const SQUADS: readonly Squad[] = [
  { key: 'ax', name: 'Отряд Байтре', x: X + 200, jobs: ['ks_toads', 'ks_blast', 'ks_lake'] },
  { key: 'kz', name: 'Отряд Экспресса', x: X + 350, jobs: ['ks_i1', 'ks_i2', 'ks_i3'] },
]

/**
 * The counter is typed as a key of SquadStats, so a misspelt one is caught by the type checker.
 * The last row appears only in the final report.
 */
const ROWS: readonly (readonly [label: string, counter: keyof SquadStats])[] = [
  ['Бои', 'fights'],
  ['Ходы в боях', 'turns'],
  ['Промахи Рагепло', 'miss'],
  ['Провалы Зибек', 'fail'],
  ['Обмороки Гроракс', 'collapse'],
  ['Проглочены', 'swallow'],
  ['Прикрытие', 'cover'],
]

/**
 * Counts the squad's flags that are set, from 0 to 3.
 */
const jobsDone = ({ state: { flags } }: Game, { jobs }: Squad): number => jobs.filter((flag) => flags[flag]).length

/**
 * Works downwards with y, which grows by 26 a row. The final report has one more row and a second
 * percentage, and its sheet is 50 taller to hold them. The interim one has 7 rows and reaches its
 * percentage at Y + 270; the final one has 8 and gets there at Y + 296, with the second 26 lower.
 */
function drawSheet(ui: UI, c: Context, game: Game, final: boolean): void {
  const height = final ? 410 : 360
  ui.fullBg(c)
  shadeStage(ui, c, 0.78, '2, 3, 12')
  rect(c, '#f4f2ec', X, Y, WIDTH, height)
  rect(c, VIOLET, X, Y, WIDTH, 30)
  ui.text('Отчёт куклы Кайскин: обмен отрядами', X + 14, Y + 7, ink(14, '#fff', { bold: true, serif: true }))

  const name = game.heroName()
  // In the order of SQUADS. The hero's name is asked for at each drawing and goes into both
  // languages.
  const leaders = [t(`командир: ${name}`, `leader: ${name}`), 'носильщик: Пугригре']
  SQUADS.forEach((squad, i) => {
    ui.text(squad.name, squad.x, Y + 44, ink(11, '#3a2a4a', { bold: true, align: 'center' }))
    ui.text(leaders[i], squad.x, Y + 58, ink(9, '#6a5a7a', { align: 'center' }))
  })

  const stats = SQUADS.map(({ key }) => exchangeStats(game, key))
  // Leaves out the cover counter while the report isn't final, in step with the percentage with
  // cover further down.
  const counted = final ? ROWS : ROWS.filter(([, counter]) => counter !== 'cover')
  // The first row is counted from flags and the rest from the stats, but both take the form of a
  // label and one value per squad, so a single loop draws them.
  const rows = [
    ['Дела выполнены', SQUADS.map((squad) => jobsDone(game, squad))] as const,
    ...counted.map(([label, counter]) => [label, stats.map((squad) => squad[counter])] as const),
  ]
  let y = Y + 80
  rows.forEach(([label, values], i) => {
    rect(c, i % 2 ? 'rgba(106,74,138,0.06)' : 'rgba(106,74,138,0.12)', X + 12, y, WIDTH - 24, 24)
    ui.text(label, X + 22, y + 6, ink(11, '#3a2a4a'))
    for (const [k, value] of values.entries()) {
      ui.text(String(value), SQUADS[k].x, y + 5, ink(12, '#2a1a3a', { bold: true, align: 'center' }))
    }
    y += 26
  })

  rect(c, VIOLET, X + 12, y + 2, WIDTH - 24, 1)
  y += 8
  // Draws one percentage under each squad. The flag cover is passed to exchangeEfficiency, so the
  // same stats can give two results.
  const efficiency = (top: number, cover: boolean, colours: readonly string[]): void => {
    for (const [k, squad] of stats.entries()) {
      const style = ink(18, colours[k], { bold: true, serif: true, align: 'center' })
      ui.text(`${exchangeEfficiency(squad, cover)}%`, SQUADS[k].x, top, style)
    }
  }
  ui.text('КПД', X + 22, y + 3, ink(14, '#3a2a4a', { bold: true, serif: true }))
  // Without cover the squads get different colours, red and green. In the final line below, which
  // takes cover into account, both are green.
  efficiency(y, false, [RED, GREEN])
  if (final) {
    ui.text('КПД с прикрытием', X + 22, y + 30, ink(12, VIOLET, { bold: true, serif: true }))
    efficiency(y + 26, true, [GREEN, GREEN])
  }
  const footnote = 'КПД: доля ходов без промахов, провалов, обмороков и проглатываний.'
  ui.text(footnote, W / 2, Y + height - 22, ink(9, '#8a7a9a', { align: 'center' }))
}

const report = extend(UI, {
  // final may be missing from the request and then counts as false, the shorter report. A loaded
  // game is required.
  openUi_ksreport({ final = false }: PendingOf<'ui'>): void {
    const game = this.game!
    // Shared by the close button and both keys. The screen is dropped first, and then the pending
    // request is finished, here without a result, unlike the blast rating, which hands over its
    // points.
    const leave = (): void => {
      this.drop(screen)
      this.finishPending()
    }
    // The close button and the hint are drawn together with the sheet, so they belong to the page
    // that keptPage is given.
    const paint = (c: Context): void => {
      drawSheet(this, c, game, final)
      this.closeBtn(this.right - 32, 10, leave)
      this.hints([['Enter', 'Закрыть']], W / 2, HGT - 30, { align: 'center', col: C.cream })
    }
    const screen = this.push({
      name: 'squad report',
      full: true,
      draw: keptPage(this, paint),
      key: (key) => {
        if (key === 'ok' || key === 'back') leave()
      },
    })
  },
})

type Report = typeof report
declare module '../../shell/ui.ts' {
  interface UI extends Report {}
}
