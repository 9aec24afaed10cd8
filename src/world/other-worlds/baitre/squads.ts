// The squads have changed places: who may leave, and how strong everybody is here.
import { extend, wrap } from '../../../core/extend.ts'
import type { AllySpec } from '../../battle-options.ts'
import { Game } from '../../game.ts'
import { traceSpec } from '../../growth/traces.ts'
import type { ScriptStep } from '../../script.ts'
import { areaOf } from '../../travel/areas.ts'
import { exchangeCard } from './card.ts'
import { exchangeSwapped } from './swap.ts'
import { MIVVEL } from './tables.ts'

const WORLD = 'grevrar'

/** The stats of somebody weaker than the floor, as if on it. */
function raisedStats(game: Game, key: string): AllySpec['stats'] {
  const entry = game.state.roster[key]
  const { lvl } = entry
  entry.lvl = MIVVEL.FLOOR
  const stats = game.charStats(key)
  entry.lvl = lvl
  return stats
}

/** Just as badly hurt as before. */
const raisedHp = (hp: number, max: number, raised: number): number =>
  hp > 0 ? Math.max(1, Math.round(raised * (max > 0 ? hp / max : 1))) : 0

const isLow = ({ state: { roster } }: Game, key: string): boolean => roster[key]?.lvl < MIVVEL.FLOOR

function exchangeFloor(game: Game): boolean {
  return !!game.map && floorAt(game.map.id) > 0
}

/** The level below which nobody fights on a map; 0 for most. The train that stops in this world isn't a part of it. */
export function floorAt(map: string): number {
  return areaOf(map)?.world.id === WORLD ? MIVVEL.FLOOR : 0
}

const squads = extend(Game, {
  /** Whoever is beaten wakes up in this place, and not at an anchor that the other squad has left. A scene runs it; it writes no steps. */
  exchangeRestHere(): ScriptStep[] {
    this.state.lastAnchor = null
    return []
  },
})

wrap(
  Game,
  'teleportFor',
  (previous) =>
    function (point) {
      const answer = previous.call(this, point)
      if (!answer.ok || !answer.dest || !exchangeSwapped(this)) return answer
      const { map } = answer.dest
      if (areaOf(map)?.world.id !== WORLD) {
        return { ok: false, dest: null, why: 'Сначала верните отряды. Зибек не отпустит.' }
      }
      // Nothing else leads back into the dungeon yet.
      if (this.cond('?ks_qc=dungeon&!ks_i2') && map !== this.map.id) {
        return { ok: false, dest: null, why: 'Сначала мастерская. Так в плане Веклайт.' }
      }
      return answer
    },
)

function raise(game: Game, spec: AllySpec): AllySpec {
  const { FLOOR } = MIVVEL
  if (spec.trial || !isLow(game, spec.key)) return spec
  const stats = raisedStats(game, spec.key)
  const max = spec.stats.hp
  const hp = raisedHp(spec.hp ?? max, max, stats.hp)
  return { ...spec, lvl: FLOOR, stats, hp, ownHp: max, tr: traceSpec(game, spec.key, FLOOR) }
}

wrap(
  Game,
  'partySpecs',
  (previous) =>
    function (trials) {
      const specs = previous.call(this, trials)
      const party = exchangeFloor(this) ? specs.map((spec) => raise(this, spec)) : specs
      const equip = exchangeSwapped(this) ? exchangeCard(this).equip : []
      if (!equip.length) return party
      const skills = equip.map((id) => MIVVEL.SKILLS[id])
      return party.map((spec) => (spec.key === 'grobrax' ? { ...spec, skills, skillsTitle: 'Навыки карточки' } : spec))
    },
)

wrap(
  Game,
  'hpHere',
  (previous) =>
    function (key) {
      const { cur, max } = previous.call(this, key)
      if (!exchangeFloor(this) || !isLow(this, key)) return { cur, max }
      const raised = raisedStats(this, key).hp
      return { cur: raisedHp(cur, max, raised), max: raised }
    },
)

type Squads = typeof squads
declare module '../../game.ts' {
  interface Game extends Squads {}
}
