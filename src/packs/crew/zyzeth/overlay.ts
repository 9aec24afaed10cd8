// Zyzeth's frost, and the flame of ice on her foes.
import type { Context } from '../../../art/canvas.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { pickAct, refuseCommand } from '../../../battle/screen/choosing.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { painsSeen } from '../../../battle/screen/hud/conditions.ts'
import { ifOpen, ROW } from '../../../battle/screen/hud/selectors.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { clamp } from '../../../core/math.ts'
import { TUNING } from '../../../core/tuning.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { chargeLevels, setCharge } from './rules.ts'

/**
 * Serves as the pain's tag, the state's name and the word icefirePips searches for, so the three
 * cannot drift apart.
 */
const FROSTBITE = 'Обморожение'

/** How far the flame of ice has grown on a foe. Its pips run from `right` to the left. */
function icefirePips(ui: UI, _c: Context, u: BattleUnit, right: number, y: number): void {
  // With no battle in the game, the last one still tells whether she was in the party.
  const battle = ui.game?.battle ?? ui.lastBattle
  if (!battle?.allies.some(({ charId }) => charId === 'zyzeth')) return
  // dIce is the step that the last icefire event brought to the screen. Until one arrives, the
  // rules' own flag is shown.
  const grown = u.dIce ?? u.flags.icefire ?? 0
  const frostbitten = painsSeen(ui, u).others.includes(FROSTBITE)
  for (let i = 0; i < TUNING.icefireMax; i++) {
    // The step that brings frostbite also sets the count back to 0, so without the white case a
    // frostbitten foe would show an empty gauge.
    ui.diamond(right - 9 * i, y, 3, frostbitten ? '#ffffff' : i < grown ? '#7ad8ff' : '#203048', '#0a1020')
  }
}

/** The levels of her next basic attack. */
function chargeGauge(ui: UI, c: Context, u: BattleUnit, x: number, y: number): void {
  const charge = ui.bt?.charge ?? 0
  const most = chargeLevels(u)
  for (const level of [3, 2, 1]) {
    // Level 3 gets the top row and level 1 the bottom one, two rows lower.
    const top = y + ROW * (3 - level)
    // Lower levels light up with the chosen one: a charge of 2 fills boxes 1 and 2.
    const chosen = charge >= level
    const offered = level <= most
    c.fillStyle = chosen ? '#bfe8ff' : offered ? '#2a4a7a' : '#14182a'
    c.fillRect(x, top, 12, 10)
    c.strokeStyle = chosen ? '#ffffff' : '#3a4a8a'
    c.lineWidth = 1
    c.strokeRect(x + 0.5, top + 0.5, 11, 9)
    const col = chosen ? '#0a1020' : offered ? C.cream : C.dim
    ui.text(String(level), x + 6, top, { size: 8, bold: true, align: 'center', col, shadow: !chosen })
    // Only levels she can pay for take clicks. A click on the current top level goes one down: at
    // charge 2, box 2 gives 1, while box 3 gives 3 if she has 6 frost.
    if (offered)
      ui.hit(
        x,
        top,
        12,
        10,
        ifOpen(ui, () => chargeTo(ui, u, level === charge ? level - 1 : level)),
      )
  }
  if (most) ui.text('↑↓', x + 6, y + 40, { size: 8, align: 'center', col: C.sub })
}

/**
 * The level is kept twice: ui.bt.charge is for drawing, and setCharge writes the flag that the
 * rules read when the attack is made. Both are clamped to what her frost pays for, so with 4 frost
 * a step up from 2 stays at 2, and a step down from 0 stays at 0.
 */
function chargeTo(ui: UI, u: BattleUnit, level: number): void {
  if (!ui.bt) return
  if (ui.bt.pick !== 'basic') pickAct(ui, 'basic')
  ui.bt.charge = clamp(level, 0, chargeLevels(u))
  setCharge(u, ui.bt.charge)
  ui.sfx('select')
}

onScreen('zyzeth', {
  pain: { tag: FROSTBITE, onBoss: true, ails: ({ frostbite }) => !!frostbite },
  anyStates: ({ frostbite }) => [
    frostbite && {
      ...{ group: 'debuff', rank: 3, elem: 'ice', name: FROSTBITE, turns: frostbite.turns },
      text: 'Аномалия холода. Хаос взорвёт её ледяным уроном.',
    },
  ],
  choice: {
    of: 'basic',
    draw: (ui, c, u, x, y) => chargeGauge(ui, c, u, x - 9, y + 62),
    step(ui, u, up) {
      const battle = ui.game?.battle
      // Below 2 frost not even level 1 can be paid, so the key press is refused.
      if (!battle || !chargeLevels(u)) refuseCommand(ui, 'Для Зизет нужно 2 Изморози.', 1)
      else chargeTo(ui, u, (ui.bt?.charge ?? 0) + (up ? 1 : -1))
    },
  },
  turn(_ui, _e, bt) {
    // The rules clear their own flag when an attack is paid or the turn ends; this clears the
    // screen's copy.
    bt.charge = 0
  },
  pips: (u) => ({ lit: u.dFrost ?? u.flags.frost ?? 0, most: TUNING.frostMax, col: '#bfe8ff', end: 58 }),
  foeGauge: icefirePips,
  events: {
    // Spent frost comes with a negative add: the pips drop, but no text floats.
    frost(ui, { u, v, add }) {
      u.dFrost = v
      if (add > 0) floatAt(ui, u, `Изморозь +${add}`, '#bfe8ff', 10)
    },

    icefire(ui, { u, v }) {
      // A value of 0 means that the flame has just turned into frostbite, so there is no step to
      // announce.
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
    /**
     * Values as the screen shows them, set by the events above; the rules keep theirs in flags.
     */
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
