// The card of a stage: its goals, what the memory does, who waits in it, and what it pays.
import type { Context } from '../../../art/canvas.ts'
import { t } from '../../../core/language.ts'
import { counted, plural } from '../../../core/plural.ts'
import { rewardCell } from '../../../screens/phone/events/rewards.ts'
import { C } from '../../../shell/constants.ts'
import { elementRow } from '../../../shell/widgets/marks.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { memoryReward } from '../goods.ts'
import { vuskRec, vuskWeak } from '../teams.ts'
import type { VuskBattleDef } from '../types.ts'
import type { MemoryHall } from './hall.ts'
import { opensWhen } from './marks.ts'
import { KIND_TEXT, MEMORY } from './palette.ts'
import { vuskFoes } from './widgets.ts'

const BOX = { x: 420, y: 44, w: 208, h: 342 }
const [LEFT, RIGHT] = [BOX.x + 10, BOX.x + BOX.w - 10]
const ROOM = RIGHT - LEFT
const FOE = 18
/** Room for the label of a battle. */
const LABEL = 46

function drawGoals({ ui, game, stage }: MemoryHall, y: number): number {
  const { n, goals } = stage
  const held = vuskRec(game, n)?.stars
  const texts = [...goals.map((left) => `Победа, осталось циклов: ${left}`), 'Пало не больше 1 персонажа']
  texts.forEach((text, k) => {
    const at = y + 15 * k
    ui.starMark(LEFT + 6, at + 7, 6, held?.[k])
    ui.text(text, LEFT + 18, at, { size: 11, col: held?.[k] ? MEMORY.star : C.cream, within: ROOM - 18 })
  })
  return y + 15 * texts.length
}

function drawNode(hall: MemoryHall, c: Context, battles: readonly VuskBattleDef[], node: number, y: number): number {
  const { ui, stage } = hall
  ui.text(stage.nodes.length > 1 ? `Узел ${node + 1}` : 'Враги', LEFT, y, { size: 11, bold: true, col: MEMORY.blue })
  const weak = vuskWeak(stage, node)
  elementRow(c, weak, RIGHT - 17 * weak.length + 3, y)
  let at = y + 16
  battles.forEach(({ waves }, i) => {
    if (battles.length > 1) ui.text(`Бой ${i + 1}`, LEFT, at + 3, { size: 10, col: C.sub })
    at = vuskFoes(ui, c, waves, battles.length > 1 ? LEFT + LABEL : LEFT, at, FOE)
  })
  return at
}

function drawFoot({ ui, game, stage, series }: MemoryHall, c: Context, locked: boolean): void {
  const { n, i } = stage
  const foot = BOX.y + BOX.h - 6
  if (locked) {
    const text = i === 1 ? opensWhen(series) : `Сначала пройдите этап ${i - 1}.`
    const lines = ui.wrap(text, ROOM, 11)
    lines.forEach((line, k) => {
      ui.text(line, LEFT, foot - 14 * (lines.length - k), { size: 11, col: C.bad })
    })
    return
  }
  const record = vuskRec(game, n)
  if (record?.clear) {
    const { best } = record
    const text = t(
      `Пройден · лучший запас: ${best} ${plural(best, 'цикл', 'цикла', 'циклов')}`,
      `Cleared · most cycles left: ${best}`,
    )
    ui.text(text, LEFT, foot - 14, { size: 11, col: C.ok, within: ROOM })
    return
  }
  const { credits = 0, items } = memoryReward(n)
  ui.text('За первое прохождение', LEFT, foot - 46, { size: 11, col: C.gold })
  Object.entries({ credits, ...items }).forEach(([id, count], k) => {
    rewardCell(ui, c, id, count, LEFT + 36 * k, foot - 32, 32)
  })
}

export function drawCard(hall: MemoryHall, c: Context): void {
  const { ui, stage } = hall
  const { i, lvl, budget, kind, turb, nodes } = stage
  ui.barredBox(BOX.x, BOX.y, BOX.w, BOX.h)
  ui.text(`Этап ${i}`, LEFT, BOX.y + 8, { size: 17, bold: true, serif: true, col: C.gold })
  ui.text(`${t('ур.', 'Lv.')} ${lvl} · ${counted(budget, 'цикл|цикла|циклов', 'cycle|cycles')}`, RIGHT, BOX.y + 14, {
    size: 11,
    align: 'right',
    col: C.cream,
  })
  let y = paragraph(ui, KIND_TEXT[kind], LEFT, BOX.y + 31, ROOM, 2, { size: 10, col: C.sub }) + 2
  y = drawGoals(hall, y) + 2
  ui.text('Турбулентность памяти', LEFT, y, { size: 11, bold: true, col: MEMORY.blue })
  y = paragraph(ui, turb.text, LEFT, y + 14, ROOM, 4, { size: 10 }) + 2
  nodes.forEach((battles, node) => {
    y = drawNode(hall, c, battles, node, y)
  })
  drawFoot(hall, c, hall.locked(stage))
}
