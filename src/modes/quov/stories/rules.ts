// What the run's scenes ask of the game beyond their own steps.
import { extend, wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import type { ScriptStep } from '../../../world/script.ts'
import { quovHurt, quovTeam } from '../run.ts'
import { quovCost } from '../shop.ts'

const PRICE = /\{(\d+)\}/g

extend(Game, {
  /** Leads a scene to its label "plain" when fewer than `n` blessings are left to enhance. */
  quovIfPlain(n = 1): ScriptStep[] {
    const plain = this.state.quov?.bless.filter(({ lvl }) => lvl === 1) ?? []
    return plain.length < n ? [{ jump: 'plain' }] : []
  },

  /** Leads a scene to its label "full" when the party's health can't rise, or its energy. */
  quovIfFull(what: 'health' | 'energy'): ScriptStep[] {
    const lacks =
      what === 'health' ? quovHurt(this) : quovTeam(this).some((key) => this.energyHere(key).cur < this.energyHere(key).max)
    return lacks ? [] : [{ jump: 'full' }]
  },

  /** Leads a scene to its label "poor" when a trader's price can't be paid. */
  quovIfPoor(price = 0): ScriptStep[] {
    return (this.state.quov?.frag ?? 0) < quovCost(this, price, 'trade') ? [{ jump: 'poor' }] : []
  },
})

// A trader names what is really to be paid.
wrap(
  Game,
  'fill',
  (previous) =>
    function (text) {
      const filled = previous.call(this, text)
      return this.state.quov ? filled.replace(PRICE, (_, base: string) => String(quovCost(this, Number(base), 'trade'))) : filled
    },
)
