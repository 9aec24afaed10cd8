// The owned cones: a further copy makes one stronger or stands by itself.
import { CONES } from '../../core/content/cones.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { ConeItem } from '../goods.ts'
import { oneOf } from '../saves/checks.ts'
import { OWN_CHECKS } from '../state.ts'
import { clampHp } from './health.ts'

OWN_CHECKS.set('coneSup', oneOf('auto', 'manual'))

/** Whoever wore the cone before gives it up; null takes the hero's own off. */
export function equipCone(game: Game, key: string, uid: number | null): void {
  const { roster, inv } = game.state
  if (!roster[key] || (uid !== null && !inv.cones.some((cone) => cone.uid === uid))) return
  const touched = [key]
  for (const [other, entry] of Object.entries(roster)) {
    if (uid === null || other === key || entry.cone !== uid) continue
    entry.cone = null
    touched.push(other)
  }
  roster[key].cone = uid
  for (const hero of touched) clampHp(game, hero)
}

const cones = extend(Game, {
  /** Gives the copy that grew or was added. */
  addCone(id: string): ConeItem {
    const owned = this.state.inv.cones.filter((cone) => cone.id === id)
    const full = owned.some((cone) => (cone.sup || 1) >= 5)
    if (this.state.coneSup !== 'manual' && !full && owned.length) {
      const [first] = owned
      first.sup = (first.sup || 1) + 1
      return first
    }
    const cone: ConeItem = { uid: this.state.uid++, id, sup: 1, lvl: 1, exp: 0, asc: 0, lock: (CONES[id]?.rarity ?? 0) >= 4 }
    this.state.inv.cones.push(cone)
    return cone
  },
})

type Cones = typeof cones
declare module '../game.ts' {
  interface Game extends Cones {}
}
declare module '../state.ts' {
  interface GameState {
    /** Whether further copies of a cone merge by themselves. */
    coneSup?: 'auto' | 'manual'
  }
}
