// Sconces that are lit in their order, and teleport screens.
import { extend } from '../../../core/extend.ts'
import type { EntOf } from '../../field.ts'
import { Game } from '../../game.ts'
import { DIRS } from '../../map-def.ts'
import { SCONCES_IN_SEAL } from './state.ts'

const sealFlag = (seal: string): string => `lf_seal_${seal}`

const seals = extend(Game, {
  sconceLit({ def: { seal, n } }: EntOf<'sconce'>): boolean {
    return !!this.state.flags[sealFlag(seal)] || n <= (this.grethaxState().sconce?.[seal] ?? 0)
  },

  useSconce({ def: { seal, n, fail, then } }: EntOf<'sconce'>): boolean {
    if (this.state.flags[sealFlag(seal)]) {
      this.toast('Эта печать уже снята.')
      return true
    }
    const lf = this.grethaxState()
    lf.sconce ??= {}
    if (n !== (lf.sconce[seal] ?? 0) + 1) {
      lf.sconce[seal] = 0
      this.sfx('deny')
      this.toast('Огни гаснут.')
      if (fail) this.runScript(fail)
      return true
    }
    lf.sconce[seal] = n
    this.sfx('lever')
    if (n < SCONCES_IN_SEAL) return true
    this.sfx('warp')
    this.toast('Печать снята')
    if (then) this.runScript(then, { again: true })
    return true
  },

  /** The screen works. */
  screenOn({ def }: EntOf<'screen'>): boolean {
    return this.cond(def.if)
  },

  /** The other screen of a pair. */
  screenPair({ def }: EntOf<'screen'>): EntOf<'screen'> | null {
    const place = this.map.marks[def.to]?.[0]
    const pair = place && this.map.ents.find((ent) => ent.kind === 'screen' && ent.x === place.x && ent.y === place.y)
    return pair?.kind === 'screen' ? pair : null
  },

  /** Takes the hero to the other screen. False when there is none. */
  useScreen(screen: EntOf<'screen'>): boolean {
    if (!this.screenOn(screen)) {
      this.toast(this.fill(screen.def.lockText ?? 'Ширма телепортации не работает.'))
      this.sfx('deny')
      return true
    }
    const pair = this.screenPair(screen)
    if (!pair) return false
    const { out = 'down' } = screen.def
    const [dx, dy] = DIRS[out]
    this.placePlayer(...this.freeNear(pair.x + dx, pair.y + dy))
    this.player.dir = out
    this.state.dir = out
    this.sfx('warp')
    return true
  },
})

type Seals = typeof seals
declare module '../../game.ts' {
  interface Game extends Seals {}
}
