// Rumours on sale. One that is bought comes true: its id is a flag of the story.
import { RUMORS, type RumorDef } from '../../core/content/rumors.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'

const rumors = extend(Game, {
  rumorsFor(seller: string): RumorDef[] {
    return RUMORS.filter(({ who }) => who === seller)
  },

  /** False for one that is going round already or can't be paid. */
  buyRumor(id: string): boolean {
    const { state } = this
    const rumor = RUMORS.find((row) => row.id === id)
    if (!rumor || state.flags[id] || state.credits < rumor.cost) return false
    state.credits -= rumor.cost
    state.flags[id] = true
    return true
  },
})

type Rumors = typeof rumors
declare module '../game.ts' {
  interface Game extends Rumors {}
}
