// What a node came to: its points by wave, who has dealt how much, and where to go from here.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { ELEMENTS } from '../../../../core/elements.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drelmStage } from '../../season.ts'
import { TUN } from '../../tuning.ts'
import type { DrelmEnd, DrelmReport } from '../../types.ts'
import { seasonOf } from '../../waves.ts'
import { TALE } from '../marks.ts'
import { drawDrelmQuit, drelmExpiredExit, drelmNextNode, drelmPlay, drelmStageEnd } from './ways.ts'

export interface DrelmAction {
  label: string
  fn(): void
  /** What the back key does. */
  leave?: boolean
}

const END_TEXT: Readonly<Record<DrelmEnd, string>> = {
  clear: 'На этом заканчивается наша история.',
  cycles: 'Циклы закончились.',
  wiped: 'История прервалась: отряд пал.',
}
const BOX = { x: 80, y: 42, w: 480, h: 396 }
const [LEFT, RIGHT] = [BOX.x + 24, BOX.x + BOX.w - 24]
const MIDDLE = W / 2
const ALLIES = { y: 252, step: 34, w: 208 }

function drawWaves(ui: UI, { byWave, values }: DrelmReport): void {
  byWave.forEach((points, i) => {
    const y = 132 + 20 * i
    const full = points >= values[i]
    ui.text(`Волна ${i + 1}`, LEFT, y, { col: full ? C.gold : C.cream })
    ui.bar(LEFT + 66, y + 3, 230, 8, points / values[i], full ? TALE.gold : TALE.blue)
    ui.text(`${fmt(points)} / ${fmt(values[i])}`, RIGHT, y, { align: 'right', col: full ? C.gold : C.cream })
  })
}

/** Who has dealt how much, the highest first. */
function drawAllies(ui: UI, c: Context): void {
  const { bt, lastBattle } = ui
  if (!bt || !lastBattle) return
  const dealt = (u: (typeof lastBattle.allies)[number]): number => bt.dmgBy.get(u) ?? 0
  const allies = [...lastBattle.allies].sort((a, b) => dealt(b) - dealt(a))
  const most = Math.max(1, dealt(allies[0]))
  allies.forEach((u, i) => {
    const [x, y] = [LEFT + 224 * (i % 2), ALLIES.y + ALLIES.step * Math.floor(i / 2)]
    rect(c, '#0c1230', x, y, 22, 22)
    Gfx.drawPortrait(c, lookOf(u.charId, ui.game), x, y, 22)
    ui.text(u.name, x + 28, y, { size: 11, col: u.dead ? C.dim : C.cream, within: 96, stop: true })
    ui.text(fmt(dealt(u)), x + ALLIES.w, y, { size: 11, bold: true, align: 'right' })
    const room = ALLIES.w - 28
    rect(c, '#141626', x + 28, y + 16, room, 4)
    rect(c, ELEMENTS[u.elem].col, x + 28, y + 16, Math.max(1, Math.round((room * dealt(u)) / most)), 4)
  })
}

function drawButtons(ui: UI, report: DrelmReport): void {
  const { bt } = ui
  const actions = drelmResultActions(ui, report)
  const w = actions.length > 2 ? 146 : 200
  const x = MIDDLE - ((w + 8) * actions.length - 8) / 2
  actions.forEach(({ label, fn }, i) => {
    const active = i === (bt?.drelmSel ?? 0)
    ui.button(x + (w + 8) * i, 372, w, 28, label, bt?.sub ? undefined : fn, { active, bold: !i })
  })
  ui.hints(
    report.expired
      ? [['Enter', 'К карте']]
      : [
          ['←→', 'Кнопка'],
          ['Enter', 'Выбрать'],
          ['Esc', 'Покинуть'],
        ],
    MIDDLE,
    412,
    { align: 'center' },
  )
}

/** What the player should make of it. */
function drelmNodeHint({ expired, end, cycles, wave }: DrelmReport): string {
  if (expired) return 'Сезон завершился, результат записан в прошлый.'
  if (end === 'clear') return 'Все волны закрыты.'
  if (end === 'wiped') return `Отряд пал на цикле ${cycles}. Выживание здесь тоже важно.`
  return `Волна ${wave + 1} не закрыта: не хватило циклов.`
}

export function drelmResultActions(ui: UI, report: DrelmReport): DrelmAction[] {
  const { expired, n, node } = report
  if (expired) return [{ label: 'К карте', fn: () => drelmExpiredExit(ui, report), leave: true }]
  const last = node >= drelmStage(ui.game!, n)!.nodes.length - 1
  return [
    last
      ? { label: 'Итог этапа', fn: () => drelmStageEnd(ui) }
      : { label: inLang(`Узел ${node + 2}`), fn: () => drelmNextNode(ui) },
    { label: 'Повторить узел', fn: () => drelmPlay(ui) },
    {
      label: 'Покинуть',
      leave: true,
      fn: () => {
        if (ui.bt) ui.bt.sub = { type: 'drelmquit', sel: 1 }
        ui.sfx('confirm')
      },
    },
  ]
}

export function drawDrelmResult(ui: UI, c: Context, report: DrelmReport): void {
  const { bt } = ui
  if (!bt) return
  const { node, score, end, expired, kills, total, cycles, maxCycles, down, caco, season, sum = score } = report
  const middle = { align: 'center' } as const
  shadeStage(ui, c, 0.66, '2, 4, 14')
  // Nothing that lies under the panel can be clicked.
  ui.hit(0, 0, W, HGT, () => {})
  const title = inLang(`Узел ${node + 1}: итог`)
  ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title, border: TALE.blue, top: '#142050', bottom: '#060a22', alpha: 1 })
  ui.text(fmt(score), MIDDLE, 60, { ...middle, size: 30, bold: true, serif: true, col: TALE.gold })
  ui.text(END_TEXT[end], MIDDLE, 100, { ...middle, size: 13, serif: true })
  drawWaves(ui, report)
  const won = end === 'clear' && !expired
  ui.text(drelmNodeHint(report), MIDDLE, 200, { ...middle, bold: true, col: won ? C.ok : TALE.yellow })
  const effect = seasonOf(season)?.caco.find(({ id }) => id === caco)?.name
  const facts = t(
    `Побеждено ${kills} из ${total} · циклы ${cycles} из ${maxCycles} · пало героев ${down}`,
    `Defeated ${kills} of ${total} · cycles ${cycles} of ${maxCycles} · heroes down ${down}`,
  )
  const told = effect ? `${facts} · ${effect}` : facts
  ui.text(told, MIDDLE, 222, { ...middle, size: 11, col: C.sub, within: RIGHT - LEFT })
  drawAllies(ui, c)
  rect(c, 'rgba(122, 200, 255, 0.3)', LEFT, 328, RIGHT - LEFT, 1)
  const stage = `${inLang('Сумма этапа')} ${fmt(sum)} · ${t('порог', 'goal')} ${fmt(TUN.clear)}`
  ui.text(stage, LEFT, 340, { size: 13, bold: true, col: sum >= TUN.clear ? TALE.gold : C.cream })
  for (let i = 0; i < TUN.stars.length; i++) ui.starMark(RIGHT - 60 + 24 * i, 347, 10, i < drelmStarsOf(sum))
  drawButtons(ui, report)
  if (bt.sub) drawDrelmQuit(ui, c)
}

/** How many of a stage's stars a total reaches. */
const drelmStarsOf = (total: number): number => TUN.stars.filter((least) => total >= least).length
