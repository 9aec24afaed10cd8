// What the cards make of the foes of a fight, and what they answer when it is over.
import { yurmItem } from '../items/inventory.ts'
import { ADV } from '../items/table.ts'
import { pick } from '../random.ts'
import { joinRun } from '../run/moments.ts'
import { yurmSpecial } from '../special/state.ts'
import { TUN } from '../tables/tuning.ts'
import { yurmStratOn, yurmStratRollQ, yurmStratTell } from './offers.ts'

/**
 * However far diffPlus falls, foes keep a tenth of their health and attack, so neither factor can
 * reach zero or turn negative.
 */
const LEAST = 0.1

joinRun({
  foes(_game, run, mods) {
    const { diffPlus = 0 } = run
    mods.hp *= Math.max(LEAST, 1 + TUN.diffHp * diffPlus)
    mods.atk *= Math.max(LEAST, 1 + TUN.diffAtk * diffPlus)
  },

  fought(_game, run, battle) {
    const info = battle.yurmInfo
    if (!info) return
    // Object keys are strings, hence the Number below. With no damage dealt there is no best
    // entry, and top is null.
    const [best] = Object.entries(info.dmg).sort(([, a], [, b]) => b - a)
    run.fight!.so = { top500: info.top500, encores: info.encores, top: best ? Number(best[0]) : null }
  },

  paid(game, run, out) {
    const fight = run.fight!
    const { cameo } = yurmSpecial(run)
    if (cameo && out.win && !out.near && out.kind !== 'reward') {
      cameo.gear.push(yurmItem(run, pick(run, ADV)))
      out.bondLines = [...(out.bondLines ?? []), 'Лайдут надел предмет']
    }
    yurmStratTell(run, 'after', (card, state) => card.after(game, run, out, state, fight))
    // The offer is due one step later, so it can't open at the node just fought.
    if (out.strat && out.kind !== 'reward') game.yurmStratQueue(run, yurmStratRollQ(run), 0, run.step + 1)
    const top = fight.so?.top
    // compileStrats reads this for the next fight. A fight without a top unit leaves the earlier
    // one in place.
    if (yurmStratOn(run, 'roleModel') && top) run.stratSt = { ...run.stratSt, roleModel: { top } }
  },
})
