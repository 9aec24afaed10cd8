// Zyzeth's frost, and the flame of ice on her foes.
import type { Context } from '../../../art/canvas.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { pickAct, refuseCommand } from '../../../battle/screen/choosing.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { painsSeen } from '../../../battle/screen/hud/conditions.ts'
import { besideCommands, ifOpen, ROW, selectorPanel } from '../../../battle/screen/hud/selectors.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { clamp } from '../../../core/math.ts'
import { TUNING } from '../../../core/tuning.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { COST, chargeLevels, setCharge } from './rules.ts'

const FROSTBITE = 'Обморожение'
const FROST = '#bfe8ff'

/** How far the flame of ice has grown on a foe. Its pips run from `right` to the left. */
function icefirePips(ui: UI, _c: Context, u: BattleUnit, right: number, y: number): void {
  const battle = ui.game?.battle ?? ui.lastBattle
  if (!battle?.allies.some(({ charId }) => charId === 'zyzeth')) return
  const grown = u.dIce ?? u.flags.icefire ?? 0
  const frostbitten = painsSeen(ui, u).others.includes(FROSTBITE)
  for (let i = 0; i < TUNING.icefireMax; i++) {
    ui.diamond(right - 9 * i, y, 3, frostbitten ? '#ffffff' : i < grown ? '#7ad8ff' : '#203048', '#0a1020')
  }
}

/** The levels of her next basic attack, and the frost that each takes. */
function chargeList(ui: UI, c: Context, u: BattleUnit): void {
  const { charged = [] } = u.kit
  const most = chargeLevels(u)
  if (!most) return
  const w = Math.ceil(Math.max(124, ...charged.map(({ name }) => ui.measure(name, 10, true) + 40)))
  const [x, y] = besideCommands(ui, w, 17 + ROW * charged.length)
  selectorPanel(ui, c, x, y, w, charged.length, 'Заряд', 'rgba(191, 232, 255, 0.6)', FROST)
  charged.forEach(({ name }, i) => {
    const level = i + 1
    const top = y + 16 + ROW * (charged.length - level)
    const chosen = level === ui.bt?.charge
    const offered = level <= most
    if (chosen) {
      c.fillStyle = 'rgba(191, 232, 255, 0.2)'
      c.fillRect(x + 2, top - 1, w - 4, ROW)
    }
    const col = chosen ? '#ffffff' : offered ? C.cream : C.dim
    ui.text(name, x + 8, top, { size: 10, bold: chosen, col })
    ui.text(String(COST * level), x + w - 15, top, { size: 10, bold: true, align: 'right', col })
    ui.diamond(x + w - 9, top + 6, 3, offered ? FROST : '#20263e', '#0a1020')
    const choose = () => chargeTo(ui, u, chosen ? level - 1 : level)
    if (offered) ui.hit(x, top - 1, w, ROW, ifOpen(ui, choose))
  })
}

function chargeTo(ui: UI, u: BattleUnit, level: number): void {
  if (!ui.bt) return
  if (ui.bt.pick !== 'basic') pickAct(ui, 'basic')
  ui.bt.charge = clamp(level, 0, chargeLevels(u))
  setCharge(u, ui.bt.charge)
  ui.sfx('select')
}

onScreen('zyzeth', {
  signs: { [FROSTBITE]: { elem: 'ice' } },
  pain: ({ frostbite }) => frostbite && FROSTBITE,
  anyStates: ({ frostbite }) => [
    frostbite && {
      ...{ group: 'debuff', elem: 'ice', name: FROSTBITE, turns: frostbite.turns },
      text: 'Аномалия холода. Хаос взорвёт её ледяным уроном.',
    },
  ],
  choice: {
    of: 'basic',
    draw: chargeList,
    step(ui, u, up) {
      const battle = ui.game?.battle
      if (!battle || !chargeLevels(u)) refuseCommand(ui, 'Для Зизет нужно 2 Изморози.', 1)
      else chargeTo(ui, u, (ui.bt?.charge ?? 0) + (up ? 1 : -1))
    },
  },
  turn(_ui, _e, bt) {
    bt.charge = 0
  },
  pips: (u) => ({ lit: u.dFrost ?? u.flags.frost ?? 0, most: TUNING.frostMax, col: FROST, end: 58 }),
  foeGauge: icefirePips,
  events: {
    frost(ui, { u, v, add }) {
      u.dFrost = v
      if (add > 0) floatAt(ui, u, `Изморозь +${add}`, FROST, 10)
    },

    icefire(ui, { u, v }) {
      u.dIce = v
      if (v) floatAt(ui, u, `Ледяное пламя ${v}`, '#8ad8ff', 10)
    },
  },
  states: ({ flags }) => [gauge('Изморозь', flags.frost, TUNING.frostMax, 'Каждые 2 заряжают обычную атаку на уровень.')],
  stats: {
    zyzethP: { what: 'Урон заряженных атак', icon: 'dmgP' },
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dFrost?: number
    dIce?: number
  }
}
declare module '../../../battle/screen/state.ts' {
  interface BattleScreenState {
    /** The level that was chosen for the next basic attack. */
    charge?: number
  }
}
