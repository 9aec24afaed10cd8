// Thutuvrak's announcements: the next move over an analysed foe, and her warning.
import type { Context } from '../../../art/canvas.ts'
import { intentOf } from '../../../battle/foes/foes.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { say } from '../../../battle/screen/cues.ts'
import { signsOver } from '../../../battle/screen/hud/enemy-hud.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { Spot } from '../../../battle/screen/placement.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { EnemySkill } from '../../../core/content/foes.ts'
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import { ANALYZED } from './words.ts'

interface Intent {
  label: string
  col: string
}

/** By the type of the move. */
const INTENT: Readonly<Record<string, Intent>> = {
  single: { label: 'Удар', col: '#ffb070' },
  blast: { label: 'Удар по группе', col: '#ff9050' },
  all: { label: 'Удар по всем', col: '#ff5050' },
  charge: { label: 'Заряд', col: '#ffd040' },
  lock: { label: 'Прицел', col: '#ff70d0' },
  summon: { label: 'Подмога', col: '#c0a0ff' },
  rally: { label: 'Приказ', col: '#ffd090' },
  self: { label: 'Усиление', col: '#90d0ff' },
}

const WIDEST = 190
const BOSS_BAR_END = 88

const intentFor = ({ charging }: BattleUnit, { t }: EnemySkill): Intent =>
  INTENT[charging === null ? t : 'charge'] ?? INTENT.single

/** Half the way to the neighbours on both sides. */
function columnOf(ui: UI, { x }: Spot): number {
  const ways = [...ui.enemyLayout().values()].map((other) => Math.abs(other.x - x)).filter(Boolean)
  return Math.min(WIDEST, ...ways.map((way) => way - 4))
}

/** The tag makes way for a foe's states, and over the target for the arrow, as far as a boss's bar lets it. */
function heightOver(ui: UI, foe: BattleUnit, head: number): number {
  if (foe.data.boss) return 20
  const over = (ui.bt?.target === foe ? 74 : 46) + signsOver(ui, foe)
  return ui.game?.battle?.living.some(({ data }) => data.boss) ? clamp(head - BOSS_BAR_END, 46, over) : over
}

function drawIntent(ui: UI, c: Context, foe: BattleUnit, move: EnemySkill, at: Spot): void {
  const { x, y, s } = at
  const { label, col } = intentFor(foe, move)
  const lines = ui.wrap(`▶ ${label}: ${move.n}`, columnOf(ui, at) - 10, 9, true)
  const w = Math.ceil(Math.max(...lines.map((line) => ui.measure(line, 9, true)))) + 10
  const h = 4 + 10 * lines.length
  const left = Math.round(x - w / 2)
  // It grows upwards.
  const top = Math.round(y - s - heightOver(ui, foe, y - s)) + 14 - h
  c.fillStyle = 'rgba(30, 6, 24, 0.82)'
  c.fillRect(left, top, w, h)
  c.fillStyle = col
  c.fillRect(left, top, 2, h)
  lines.forEach((line, i) => {
    ui.text(line, x + 1, top + 2 + 10 * i, { size: 9, bold: true, align: 'center', col })
  })
}

onScreen('rise', {
  /** The first tag tells of all three. */
  retag(_u, tags) {
    for (let i = tags.length - 1; i >= 0; i--) if (tags[i].startsWith(`${ANALYZED}:`)) tags.splice(i, 1)
  },
  overBars(ui, c, foe, at) {
    const move = ui.game?.battle && intentOf(ui.game.battle, foe)
    if (move) drawIntent(ui, c, foe, move, at)
  },
  events: {
    warn(ui, { u, text }, bt) {
      floatAt(ui, u, 'Осторожно!', '#ff8ac8', 14)
      say(bt, text, 1.2, true)
      ui.sfx('shield')
    },
  },
  holds: { warn: 0.5 },
  extra: { [ANALYZED]: 'Следующий приём врага известен. О тяжёлом ударе Тутуврак предупредит и даст щит.' },
  anyStates(u, battle) {
    const move = u.side === 'enemy' && u.charging === null ? intentOf(battle, u) : null
    return [move && { name: `${intentFor(u, move).label}: ${move.n}`, text: 'Следующим ходом применит этот навык.' }]
  },
})
