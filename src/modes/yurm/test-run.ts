// A run of the auto-chess as a test wants it: any node, any units, and fights that end as told.
import { decideBattle } from '../../battle/turns/ending.ts'
import { Game } from '../../world/game.ts'
import type { YurmFacts } from './run/battle-fields.ts'
import { type YurmChoices, yurmBeginNode, yurmEnterPlane, yurmNew } from './run/lifecycle.ts'
import { yurmUnits } from './run/roster.ts'
import { copiesOf, emptyBoard } from './run/units.ts'
import type { NodeKind, UnitId, YurmOutcome, YurmRun, YurmUnit, Zone } from './types.ts'

/** A run with an empty board. */
export function testRun(choices: YurmChoices = {}, more: Partial<YurmRun> = {}): { game: Game; run: YurmRun } {
  const game = new Game({ seed: 1 })
  const run = yurmNew(game, { seed: 7, ...choices })
  for (const { u } of yurmUnits(run)) run.pool[u.id]++
  Object.assign(run, { board: emptyBoard(), inv: [], ...more })
  return { game, run }
}

/** Puts units into the first places of a row: an id, or an id and a star. */
export function stand(run: YurmRun, zone: Zone, ...units: (UnitId | readonly [UnitId, number])[]): YurmUnit[] {
  return units.map((given) => {
    const [id, star] = typeof given === 'string' ? [given, 1] : given
    const u = { uid: ++run.uid, id, star }
    run.pool[id] -= copiesOf(star)
    run.board[zone][run.board[zone].indexOf(null)] = u
    return u
  })
}

/** Goes to the first node of a kind, on any plane. */
export function goTo(game: Game, run: YurmRun, kind: NodeKind, plane = run.plane): void {
  if (plane !== run.plane) {
    run.plane = plane
    yurmEnterPlane(run)
  }
  run.node = run.nodes.indexOf(kind)
  yurmBeginNode(game, run)
}

/** Fights the node and ends it. `progress` is how far a lost fight came; the run waits for the player's choice after it. */
export function endFight(game: Game, win: boolean, facts: YurmFacts = {}, progress = 0): YurmOutcome | null {
  const battle = game.battle!
  battle.start()
  Object.assign(battle.yurmInfo!, facts)
  if (!win) {
    const spec = battle.yurm!
    // One wave, of which so much is gone.
    Object.assign(spec, { waves: spec.waves.slice(0, 1), stars: spec.stars.slice(0, 1) })
    battle.wave = 0
    for (const foe of battle.enemies) foe.hp = foe.maxHp * (1 - progress)
  }
  decideBattle(battle, win)
  const { yurm } = game.endBattle()!
  return yurm && 'total' in yurm ? yurm : null
}
