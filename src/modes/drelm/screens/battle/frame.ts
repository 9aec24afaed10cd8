// What goes on by itself in a battle of the score attack, and its key: the list of foes opens when the battle comes to rest.

import type { BattleScreenState } from '../../../../battle/screen/state.ts'
import { alive } from '../../../../battle/stats.ts'
import { extend, wrap } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'
import { type DrelmShown, inDrelm, shownOf } from './shown.ts'

/** Seconds in which a foe rises into its place. */
const ENTRY = 0.25

function age(shown: DrelmShown, dt: number): void {
  const rest = shown.score - shown.disp
  shown.disp = Math.abs(rest) < 1 ? shown.score : shown.disp + rest * Math.min(1, 12 * dt)
  shown.starT.forEach((left, i) => {
    shown.starT[i] = Math.max(0, left - 2 * dt)
  })
  if (!shown.feathers.length) return
  for (const feather of shown.feathers) {
    feather.t -= dt
    feather.y += feather.v * dt
    feather.x += Math.sin(7 * feather.t + feather.ph) * 24 * dt
  }
  shown.feathers = shown.feathers.filter(({ t }) => t > 0)
}

/** The aim stays on its place as foes come and go. */
function keepAim(bt: BattleScreenState): void {
  const { target, foes } = bt
  const place = target?.drelmSlot
  if (!target || alive(target)) return
  const heir = foes.find((u) => u.appear && alive(u) && u.drelmSlot === place)
  if (heir) bt.target = heir
}

const frame = extend(UI, {
  /** Opens the list of foes as soon as it can, or closes it. */
  drelmAsk(): void {
    this.askMenu({ type: 'drelmlist', sel: 0 })
  },

  /** The next battle begins with auto-battle when this one would have gone on with it. */
  drelmKeepAuto(): void {
    const { bt } = this
    if (!bt) return
    bt.auto = this.keepsAuto()
    bt.autoLater = false
    bt.autoSticky = bt.auto
  },
})

wrap(
  UI,
  'updateBattle',
  (previous) =>
    function (dt) {
      const { bt } = this
      if (!bt || !inDrelm(this)) return previous.call(this, dt)
      age(shownOf(bt), dt)
      for (const { data } of bt.foes) {
        if (data.drelmIn !== undefined && data.drelmIn < 1) data.drelmIn = Math.min(1, data.drelmIn + dt / ENTRY)
      }
      if (!bt.result) keepAim(bt)
      previous.call(this, dt)
    },
)

wrap(
  UI,
  'battleKey',
  (previous) =>
    function (key, code) {
      const { bt } = this
      if (!bt || !inDrelm(this)) return previous.call(this, key, code)
      const report = bt.result?.drelm
      if (report) {
        if (bt.sub) return this.subKey(key, code)
        const actions = this.drelmResultActions(report)
        const sel = bt.drelmSel ?? 0
        if (key === 'left' || key === 'right') {
          bt.drelmSel = (sel + (key === 'right' ? 1 : actions.length - 1)) % actions.length
          this.sfx('select')
        } else if (key === 'ok') actions[sel].fn()
        else if (key === 'back') actions.find(({ leave }) => leave)?.fn()
      } else if (code === 'KeyZ' && (!bt.sub || bt.sub.type === 'drelmlist')) this.drelmAsk()
      else previous.call(this, key, code)
    },
)

type Frame = typeof frame
declare module '../../../../shell/ui.ts' {
  interface UI extends Frame {}
}
