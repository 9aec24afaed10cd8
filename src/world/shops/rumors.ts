// Rumours on sale. One that is bought comes true: its id is a flag of the story.
import { RUMORS, type RumorDef } from '../../core/content/rumors.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'

/** Queblik takes a tenth off for whoever brought him the orphanage's letter. */
const priceOf = ({ who, cost }: RumorDef, { state }: Game): number =>
  who === 'queblik_mabreska' && state.flags.ri_screen_done ? Math.round(cost * 0.9) : cost

const rumors = extend(Game, {
  rumorsFor(seller: string): RumorDef[] {
    return RUMORS.filter(({ who }) => who === seller).map((rumor) => ({ ...rumor, cost: priceOf(rumor, this) }))
  },

  /** False for one that is going round already or can't be paid. */
  buyRumor(id: string): boolean {
    const { state } = this
    const rumor = RUMORS.find((row) => row.id === id)
    if (!rumor || state.flags[id] || state.credits < priceOf(rumor, this)) return false
    state.credits -= priceOf(rumor, this)
    state.flags[id] = true
    return true
  },
})

type Rumors = typeof rumors
declare module '../game.ts' {
  interface Game extends Rumors {}
}
