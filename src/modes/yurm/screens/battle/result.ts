// How a fight of the run ended: what the node has come to, or the choice to fight it again.

import type { Context } from '../../../../art/canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import type { Battle } from '../../../../battle/battle.ts'
import { veilBattle } from '../../../../battle/screen/result-panel.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drawNiche, NICHE } from '../../../../shell/widgets/niche.ts'
import type { BattleOutcome } from '../../../../world/battle-options.ts'
import type { YurmLost } from '../../run/battle-fields.ts'
import { COST_COL, UNITS } from '../../tables/units.ts'
import type { YurmFightUnit, YurmOutcome } from '../../types.ts'
import { unitName } from '../board/names.ts'
import { K } from '../kit/palette.ts'
import { yurmCoin, yurmLeader } from '../kit/widgets.ts'
import { inYurm, isRunFight, type RunFight } from './shown.ts'

const MIDDLE = W / 2
const LOST = { x: MIDDLE - 230, y: 140, w: 460, h: 170, middle: MIDDLE + 50 }
const NODE = { x: MIDDLE - 210, y: 102, w: 420 }
/** Beside the one who has dealt most. */
const TOLD = { x: NODE.x + NICHE.w + 16, w: NODE.w - NICHE.w - 32 }
const ROWS = { y: NODE.y + 80, step: 36, face: 30 }
/** What the node has paid, and the way on under it. */
const PAY = { y: NODE.y + 192, h: 26, gap: 8 }
const DONE = { h: 26, below: 14 }
const RED = '#d86060'

const middle = { align: 'center' } as const

export const isLost = (told: YurmOutcome | YurmLost): told is YurmLost => 'choice' in told

/** The three who have dealt most. */
export function yurmFightTop(battle: Battle | undefined): { u: YurmFightUnit; v: number }[] {
  if (!isRunFight(battle)) return []
  const { yurm, yurmInfo } = battle
  return Object.entries(yurmInfo.dmg)
    .flatMap(([uid, v]) => (yurm.units[Number(uid)] ? [{ u: yurm.units[Number(uid)], v }] : []))
    .sort((a, b) => b.v - a.v)
    .slice(0, 3)
}

function drawTop(ui: UI, c: Context, fight: RunFight, h: number): void {
  const top = yurmFightTop(fight)
  top.forEach(({ u: { id, place, cost }, v }, i) => {
    const y = ROWS.y + ROWS.step * i
    const { kitOn, kitOff } = UNITS[id]
    const look = lookOf(place === 'off' ? kitOff : kitOn, ui.game)
    if (!i) drawNiche(ui, c, look, NODE.x, NODE.y + 20, h - 36)
    const { x, w } = TOLD
    const left = x + ROWS.face + 8
    ui.portraitCard(c, look, x, y, ROWS.face, { elem: CHARS[kitOn]?.elem, border: COST_COL[cost] })
    ui.text(ui.clip(unitName(ui.game!, id), 150, 12), left, y + 1, { col: i ? C.cream : K.gold })
    ui.text(fmt(Math.round(v)), x + w, y + 1, { bold: true, align: 'right' })
    ui.bar(left, y + 20, x + w - left, 6, v / (top[0].v || 1), i ? '#6a9ae8' : K.gold)
  })
}

function drawPay(ui: UI, c: Context, { total, exp, encExp = 0 }: YurmOutcome): void {
  const { x, w } = TOLD
  rect(c, 'rgba(4, 6, 20, 0.6)', x, PAY.y, w, PAY.h)
  yurmCoin(ui, x + 16, PAY.y + PAY.h / 2, 6)
  ui.text(t(`Монеты +${total}`, `Coins +${total}`), x + 28, PAY.y + 6, { bold: true, col: K.gold })
  ui.text(t(`Опыт +${exp + encExp}`, `Experience +${exp + encExp}`), x + w - 10, PAY.y + 6, { bold: true, align: 'right' })
}

/** Over the head of the one who has dealt most. */
function drawStamp(ui: UI, c: Context): void {
  const words = inLang('ИДЕАЛЬНАЯ ПОБЕДА').split(' ')
  const w = Math.max(...words.map((word) => ui.measure(word, 9, true))) + 10
  c.save()
  c.translate(NODE.x + 56, NODE.y + 52)
  c.rotate(-0.2)
  rect(c, 'rgba(42, 26, 6, 0.9)', -w / 2, -14, w, 28)
  c.strokeStyle = K.gold
  c.lineWidth = 2
  c.strokeRect(-w / 2, -14, w, 28)
  words.forEach((word, i) => {
    ui.text(word, 0, 11 * i - 11, { ...middle, size: 9, bold: true, col: K.gold, shadow: false })
  })
  c.restore()
}

function drawLost(ui: UI, c: Context, result: BattleOutcome, { progress }: YurmLost): void {
  const { bt } = ui
  ui.win(LOST.x, LOST.y, LOST.w, LOST.h, { title: 'Узел не пройден', border: RED })
  yurmLeader(ui, c, LOST.x, LOST.y + 18, LOST.h - 30)
  const done = Math.round(100 * progress)
  const told = t(`Отсчёт закончился. Прогресс ${done}%.`, `The countdown has run out. Progress ${done}%.`)
  ui.text(told, LOST.middle, LOST.y + 28, { ...middle, bold: true })
  ui.text('Можно переставить героев и сыграть тот же бой снова.', LOST.middle, LOST.y + 50, { ...middle, size: 11, col: C.sub })
  ui.loseOptions(result).forEach(({ label }, i) => {
    ui.button(LOST.middle - 150, LOST.y + 82 + 34 * i, 300, 28, label, () => ui.loseChoice(i), { active: i === bt?.loseSel })
  })
}

function drawNode(ui: UI, c: Context, out: YurmOutcome, fight: RunFight | undefined): void {
  const { kind, win, coins, near } = out
  const reward = kind === 'reward'
  // A reward node has told its coins already.
  const on = PAY.y + (reward ? 0 : PAY.h + PAY.gap)
  const h = on + DONE.h + DONE.below - NODE.y
  ui.win(NODE.x, NODE.y, NODE.w, h, {
    title: win ? 'Узел пройден' : 'Узел не пройден',
    border: win ? K.gold : RED,
  })
  const first = reward ? t(`Монеты с врагов: +${coins}`, `Coins from foes: +${coins}`) : 'Враги повержены до конца отсчёта.'
  const at = TOLD.x + TOLD.w / 2
  let y = NODE.y + 24
  ui.text(first, at, y, { ...middle, bold: true, col: reward ? K.gold : C.cream })
  y += 20
  const tell = (line: string): void => {
    ui.text(line, at, y, { ...middle, size: 11, col: C.sub })
    y += 14
  }
  const { left = null, finale } = fight?.yurmInfo ?? {}
  if (win && !reward && left !== null) {
    const seconds = Math.max(0, Math.ceil(left))
    tell(t(`Осталось отсчёта: ${seconds}`, `Countdown left: ${seconds}`))
    // The stamp leaves no room beside it.
    if (finale) tell('Миг финала')
  }
  if (near) tell(t(`«О гибели» сработало: ${near}`, `Saved from death: ${near}`))
  if (fight) drawTop(ui, c, fight, h)
  if (win && !reward && !near) drawStamp(ui, c)
  if (!reward) drawPay(ui, c, out)
  ui.button(TOLD.x, on, TOLD.w, DONE.h, '', () => ui.closeResult())
  ui.hints([['Enter', 'Квитанция']], at, on + 7, middle)
}

export function drawYurmResult(ui: UI, c: Context, out: BattleOutcome): void {
  const { yurm } = out
  if (!yurm) return
  veilBattle(ui, c, 0.62, '2, 3, 12')
  // A click on the panel of a defeat means one of its buttons.
  if (isLost(yurm)) {
    ui.hit(0, 0, W, HGT, () => {})
    drawLost(ui, c, out, yurm)
  } else drawNode(ui, c, yurm, inYurm(ui))
}
