// Encounters that bring rules of their own into their battle, or lend the whole party.
import { ENCOUNTERS, type EncounterDef } from '../../core/content/encounters.ts'
import { extend, wrap } from '../../core/extend.ts'
import type { AllySpec } from '../battle-options.ts'
import { Game } from '../game.ts'

const lentParty = extend(Game, {
  /** Heroes at the level of the player's own party. */
  lentSpecs({ min, heroes }: NonNullable<EncounterDef['lent']>): AllySpec[] {
    const { roster, party, guest, name } = this.state
    const levels = (guest?.party ?? party).flatMap((key) => roster[key]?.lvl ?? [])
    const mean = levels.length ? Math.round(levels.reduce((a, b) => a + b) / levels.length) : min
    return heroes.map((hero) => {
      const spec = this.trialSpec(hero === 'grobrax' ? this.kitOf(hero) : hero, Math.max(min, mean))
      return hero === 'grobrax' ? { ...spec, name } : spec
    })
  },
})

wrap(
  Game,
  'startBattle',
  (previous) =>
    function (o) {
      const { script, lent } = (o.encId !== undefined && ENCOUNTERS[o.encId]) || {}
      const battle = previous.call(this, lent ? { ...o, party: this.lentSpecs(lent) } : o)
      if (script) battle.script = script
      return battle
    },
)

type LentParty = typeof lentParty
declare module '../game.ts' {
  interface Game extends LentParty {}
}
