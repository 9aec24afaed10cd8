// A player who speaks with everybody and touches everything as soon as there is news, and follows the objective only then.
import { useProp } from '../src/world/field/interaction.ts'
import type { EntOf, FieldEnt } from '../src/world/field.ts'
import { Voyager } from './voyager.ts'
import { keyOf } from './walker.ts'

export class Talker extends Voyager {
  private news = ''
  private readonly heard = new Set<string>()

  protected override goOn(): void {
    const { game } = this
    const { obj, quests } = game.state
    const news = `${obj} ${JSON.stringify(quests)}`
    if (news !== this.news) this.heard.clear()
    this.news = news
    const next = game.map.ents.find(
      (ent): ent is EntOf<'npc' | 'prop'> =>
        (ent.kind === 'npc' || ent.kind === 'prop') && !this.heard.has(this.nameOf(ent)) && game.visible(ent),
    )
    if (!next) return super.goOn()
    this.heard.add(this.nameOf(next))
    if (!this.reaches(next)) return
    if (next.kind === 'npc') game.talkTo(next)
    else useProp(game, next, false)
  }

  private nameOf({ ch }: EntOf<'npc' | 'prop'>): string {
    return `${this.game.map.id} ${ch}`
  }

  /** Nothing happens on the way there. */
  private reaches(ent: FieldEnt): boolean {
    const { game } = this
    const way = this.path([ent])
    const waits = (at: string): boolean =>
      game.map.ents.some(
        (other) =>
          other.kind === 'trigger' && keyOf(other) === at && game.visible(other) && !game.state.flags[other.def.once ?? ''],
      )
    return !!way && !this.tilesOn(way).some((tile) => waits(keyOf(tile)))
  }
}
