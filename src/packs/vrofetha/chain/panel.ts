// The choice of who strikes next in a chain: its panel, its keys, and the mark on the broken foe.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import type { Battle } from '../../../battle/battle.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { onEveryScreen } from '../../../battle/screen/on-screen.ts'
import type { Spot } from '../../../battle/screen/placement.ts'
import { pullEvents } from '../../../battle/screen/state.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { fmt } from '../../../core/format.ts'
import { bend, genderOf } from '../../../core/forms.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { SQUAD_YELLOW } from '../colours.ts'
import { chainAuto, chainDmg, chainGift, chainReady, strikeInChain } from './rules.ts'

const PANEL = { x: 130, y: 238, w: 380, h: 126 }
const CARD_STEP = 70
const HINTS = [
  ['←→', 'Выбор'],
  ['Enter', 'Удар'],
  ['Esc', 'Пропустить'],
] as const

/** The choice waits until everything before it has been shown. */
function asked({ bt, game }: UI): boolean {
  return !!(game?.battle && chainReady(game.battle)) && !!bt && !bt.result && !bt.ult && !bt.queue.length && !bt.cur
}

const candidates = ({ game }: UI): readonly BattleUnit[] => game?.battle?.chainCur?.cands ?? []

/** The selected candidate: at first the one that auto-battle would take. */
function chainIndex(ui: UI): number {
  const { bt } = ui
  const cands = candidates(ui)
  if (!bt) return 0
  if (bt.chainSel === undefined || bt.chainSel >= cands.length) {
    const best = ui.game?.battle && chainAuto(ui.game.battle)
    bt.chainSel = best ? cands.indexOf(best) : 0
  }
  return bt.chainSel
}

/** Nobody declines. */
function chainPick(ui: UI, u: BattleUnit | null): void {
  const battle = ui.game?.battle
  if (!ui.bt || !(battle && chainReady(battle))) return
  ui.sfx(u ? 'confirm' : 'cancel')
  ui.bt.chainSel = undefined
  strikeInChain(battle, u)
  pullEvents(ui)
}

function select(ui: UI, index: number): void {
  if (ui.bt) ui.bt.chainSel = index
  ui.sfx('select')
}

/** A first press on a candidate selects, a second one picks. */
function press(ui: UI, u: BattleUnit): void {
  const index = candidates(ui).indexOf(u)
  if (index === chainIndex(ui)) chainPick(ui, u)
  else if (index >= 0) select(ui, index)
}

/** A ring at the foe's feet, and bolts that circle it. */
function drawMark(c: Context, { x, y, s }: Spot, t: number): void {
  c.strokeStyle = `rgba(232, 240, 64, ${(0.7 + 0.2 * Math.sin(8 * t)).toFixed(2)})`
  c.lineWidth = 2
  oval(c, x, y, 0.42 * s, 13)
  for (let i = 0; i < 6; i++) {
    const angle = 2 * t + (i * Math.PI) / 3
    const boltX = x + 0.48 * s * Math.cos(angle)
    const boltY = y - 0.45 * s + 0.6 * 0.48 * s * Math.sin(angle)
    c.moveTo(boltX + 2, boltY - 6)
    c.lineTo(boltX - 2, boltY)
    c.lineTo(boltX + 2, boltY)
    c.lineTo(boltX - 2, boltY + 6)
  }
  c.stroke()
}

function drawCandidate(ui: UI, c: Context, u: BattleUnit, x: number, y: number, selected: boolean): void {
  c.fillStyle = selected ? 'rgba(232, 224, 64, 0.25)' : 'rgba(0, 0, 0, 0.4)'
  c.fillRect(x, y, 64, 54)
  Gfx.drawPortrait(c, lookOf(u.charId, ui.game), x + 8, y + 3, 48)
  ui.frameLine(x, y, 64, 54, selected ? SQUAD_YELLOW : 'rgba(255, 255, 255, 0.25)')
  if (selected) ui.frameLine(x + 1, y + 1, 62, 52, SQUAD_YELLOW)
  Gfx.elemIcon(c, u.elem, x + 56, y + 8, 6)
  const col = selected ? SQUAD_YELLOW : C.cream
  ui.text(u.name, x + 32, y + 55, { size: 9, align: 'center', bold: selected, col, within: 62, stop: true })
  ui.hit(x, y, 64, 64, () => press(ui, u))
}

function drawForecast(ui: UI, battle: Battle, u: BattleUnit, tgt: BattleUnit, right: number, y: number): void {
  const range = `${fmt(chainDmg(battle, u, tgt, false))}~${fmt(chainDmg(battle, u, tgt, true))}`
  ui.text(range, right, y, { size: 10, bold: true, align: 'right', col: '#ffb0b0' })
  const energy = chainGift(battle)
  if (energy) ui.text(`+${energy} энергии`, right, y + 12, { size: 9, align: 'right', col: '#9ad0ff' })
}

function drawPanel(ui: UI, c: Context, battle: Battle, time: number): void {
  if (!battle.chainCur) return
  const { tgt, cands } = battle.chainCur
  const shown = Math.min(1, 6 * time)
  const { x, w, h } = PANEL
  const y = PANEL.y + Math.round(20 * (1 - shown))
  const selected = cands[chainIndex(ui)]
  c.save()
  c.globalAlpha = shown
  ui.win(x, y, w, h, { border: SQUAD_YELLOW, alpha: 0.94 })
  ui.text('ЦЕПОЧКА АТАК!', x + 14, y + 5, { size: 18, bold: true, serif: true, col: SQUAD_YELLOW })
  const question = t(
    bend(`${tgt.name} пробит{|а|о}. Кто бьёт следом?`, genderOf(tgt.name)),
    `${inLang(tgt.name)} is Broken. Who strikes next?`,
  )
  ui.text(question, x + 14, y + 26, { size: 10, col: C.cream, within: w - 28, stop: true })
  const first = x + (w - CARD_STEP * cands.length + 6) / 2
  for (const [i, u] of cands.entries()) drawCandidate(ui, c, u, first + CARD_STEP * i, y + 40, u === selected)
  if (alive(tgt)) drawForecast(ui, battle, selected, tgt, x + w - 14, y + 7)
  ui.hints(HINTS, x + 14, y + h - 19)
  ui.hit(x + w - 98, y + h - 21, 84, 16, () => chainPick(ui, null))
  c.restore()
}

onEveryScreen({
  events: {
    chainAsk(ui, _e, bt) {
      bt.chainSel = undefined
      bt.chainT = 0
      ui.sfx('star4')
    },

    chainSkip: (ui, { u }) => floatAt(ui, u, 'Без цепочки', C.sub, 10),

    chainEnd(_ui, _e, bt) {
      bt.chainSel = undefined
    },
  },

  question: {
    name: 'Цепочка атак',
    open: asked,
    key(ui, key, code) {
      const cands = candidates(ui)
      const index = chainIndex(ui)
      const named = /^Digit[1-4]$/.test(code) && ui.game?.battle?.allies[Number(code.at(-1)) - 1]
      if (named) press(ui, named)
      else if (key === 'left' || key === 'right') select(ui, (index + cands.length + (key === 'left' ? -1 : 1)) % cands.length)
      else if (key === 'ok') chainPick(ui, cands[index])
      else if (key === 'back') chainPick(ui, null)
    },
  },

  update(bt, dt, ui) {
    if (asked(ui)) bt.chainT = (bt.chainT ?? 0) + dt
  },

  over(ui, c, { chainT = 0 }, layout) {
    const tgt = ui.game?.battle?.chainCur?.tgt
    const spot = tgt && asked(ui) && layout.get(tgt)
    if (spot) drawMark(c, spot, chainT)
  },

  above(ui, c, { chainT = 0 }) {
    const battle = ui.game?.battle
    if (battle && asked(ui)) drawPanel(ui, c, battle, chainT)
  },

  anyCard(ui, c, u, x, y) {
    const index = asked(ui) ? candidates(ui).indexOf(u) : -1
    if (index < 0) return
    c.strokeStyle = index === chainIndex(ui) ? SQUAD_YELLOW : 'rgba(232, 224, 64, 0.45)'
    c.lineWidth = 2
    if (ui.wide()) c.strokeRect(x - 16, y + 72, 106, 26)
    else c.strokeRect(x + 1, y + 1, 106, 98)
  },
})

declare module '../../../battle/screen/state.ts' {
  interface BattleScreenState {
    /** The selected candidate of the open chain choice, and the seconds for which it has been on show. */
    chainSel?: number
    chainT?: number
  }
}
