// The part of a player who dives into the simulation: beats the guards, looks into the frames, leaves by the nearest portal.
import { Player } from './player.ts'
import { FRAME } from './walker.ts'

export class Diver extends Player {
  override turn(): void {
    const { game, ui } = this
    const chooses = game.pending?.type === 'ui' && /^quov_(bless|curio|end)$/.test(game.pending.ui)
    if (chooses && ui.top()) this.press('Enter')
    else super.turn()
  }

  protected override explore(): void {
    const { game } = this
    if (!game.state.quov) return super.explore()
    // The last step may lead into a portal.
    if (!this.way.length && game.player.moving) return this.pass(FRAME)
    const { d, dom } = game.state.quov
    const goals = game.map.ents.filter((ent) =>
      dom.cleared
        ? ent.kind === 'portal' && game.visible(ent)
        : ent.kind === 'quov_frame' || (ent.kind === 'enemy' && ent.ch === '1'),
    )
    if (!this.way.length && !this.goTo(goals)) throw new Error(`Nothing leads on in domain ${d}`)
    const [dir] = this.way
    if (dir) this.step(dir)
  }
}
