// The foes of the auto-chess's rivals.
import { Gfx } from '../../../art/gfx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { yurmFight } from '../run/fight.ts'
import { yurmEnterPlane, yurmNew } from '../run/lifecycle.ts'
import type { OpponentId } from '../types.ts'

/**
 * These serve as labels and as keys into the foes' table, so each id needs an entry there:
 * painting reads its boss mark straight away.
 */
const IDS = ['kashtorn', 'trirasom_x', 'thequenes_x', 'timekiller', 'dazazar_big', 'tresodrun_hand']

/** A fight with a rival's boss, on any plane. */
const boss = (rival: OpponentId, plane: number) => ({
  // The order matters: plane and rival are written into the run before the plane is entered, and
  // the boss's node is looked up afterwards, just before the fight starts. The script and anything
  // pending are cleared first, so that they don't stand in the way.
  show: (ui: UI) => {
    ui.newGame()
    const game = ui.game!
    game.script = null
    game.pending = null
    const run = yurmNew(game, { seed: 11 })
    run.plane = plane
    run.opps[plane] = rival
    yurmEnterPlane(run)
    run.node = run.nodes.indexOf('boss')
    yurmFight(game)
    ui.drainGameEvents()
  },
  play: '0.9',
})

export default {
  'yurm-boss-golem': boss('baitre', 0),
  'yurm-boss-swarm': boss('swarm', 2),
  'yurm-boss-kashtorn': boss('kashtorn', 1),
  'yurm-foes': () =>
    IDS.map((id) => ({
      label: id,
      size: [276, 212],
      back: '#39405c',
      paint: (g, t) => {
        // Bosses are drawn at 200, the rest at 120, from the same spot.
        Gfx.drawEnemy(g, ENEMIES[id], 104, 206, ENEMIES[id].boss ? 200 : 120, { t })
        Gfx.foeIcon(g, ENEMIES[id], 212, 4, 60)
      },
    })),
} satisfies Looks
