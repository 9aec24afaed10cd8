// Where the pack joins the battle screen: its two summons, the marks over foes, and what its heroes add to the commands.
import { gauge } from '../../battle/screen/details/status-row.ts'
import { onScreen } from '../../battle/screen/on-screen.ts'
import { coneP } from '../../battle/stats.ts'
import { extend, wrap } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import { type FivesView, onStage, type Shown } from './stage.ts'

const view = extend(UI, {
  fivesUi(): FivesView {
    const fresh = { lord: null, dethain: null }
    if (!this.bt) return fresh
    this.bt.five ??= fresh
    return this.bt.five
  },
})

/** A summon fades in, or out and away. */
function aged<S extends Shown>(shown: S, dt: number): S | null {
  shown.t += dt
  shown.a = shown.leaving ? Math.max(0, shown.a - 2 * dt) : Math.min(1, shown.a + 2.5 * dt)
  return shown.leaving && !shown.a ? null : shown
}

wrap(
  UI,
  'fivesUpdate',
  () =>
    function (dt) {
      const five = this.bt?.five
      if (!five) return
      const { lord, dethain } = five
      if (lord) {
        lord.zap = Math.max(0, lord.zap - dt)
        five.lord = aged(lord, dt)
      }
      if (dethain) {
        dethain.hop = Math.max(0, dethain.hop - dt)
        five.dethain = aged(dethain, dt)
      }
    },
)

wrap(
  UI,
  'fivesAct',
  () =>
    function ({ u }) {
      const { lord, dethain } = this.bt?.five ?? {}
      if (lord?.u === u) lord.zap = 0.6
      if (dethain?.u === u) dethain.hop = 0.5
    },
)

wrap(
  UI,
  'fivesPos',
  (previous) =>
    function (u) {
      if (u.id !== 'lord' && u.id !== 'dethain') return previous.call(this, u)
      const { x, y, s } = u.id === 'lord' ? this.lordAt() : this.dethainSpot(u)
      return { x, y: y - (u.id === 'lord' ? 0.55 : 0.5) * s }
    },
)

wrap(
  UI,
  'fivesBack',
  (previous) =>
    function (c, lay) {
      const { lord, dethain } = this.bt?.five ?? {}
      if (lord) this.drawLord(c, lord)
      if (dethain) this.drawDethain(c, dethain)
      previous.call(this, c, lay)
    },
)

wrap(
  UI,
  'fivesField',
  () =>
    function (c, lay) {
      for (const [{ buffs }, { x, y, s }] of onStage(lay)) {
        const owes = buffs.some((buff) => buff.s === 'debt')
        // Clear of the line of debuffs under the bars.
        const top = y - 0.95 * s + 14
        if (owes) this.debtBadge(c, x - 18, top)
        if (buffs.some((buff) => buff.s === 'folly')) this.follyBadge(c, x + (owes ? 2 : -18), top)
      }
    },
)

onScreen('maveson', {
  anyStates: (u) => [
    u.flags.eclipse && gauge('Затмения', u.flags.eclipse, coneP(u, 'maveson', 2), 'Раны союзников усиливают следующую атаку.'),
  ],
})

type View = typeof view
declare module '../../shell/ui.ts' {
  interface UI extends View {}
}
declare module '../../battle/screen/state.ts' {
  interface BattleScreenState {
    five?: FivesView
  }
}
