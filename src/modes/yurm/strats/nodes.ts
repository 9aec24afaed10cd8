// What the cards change from node to node: what they bring at its start, supplies, and the end of the run.
import { yurmInv, yurmInvAdd } from '../items/inventory.ts'
import { pick } from '../random.ts'
import { yurmOpp } from '../run/lifecycle.ts'
import { joinRun } from '../run/moments.ts'
import { earn } from '../run/purse.ts'
import { yurmDeployed } from '../run/roster.ts'
import { yurmAddExp } from '../run/shop.ts'
import { yurmSpecial } from '../special/state.ts'
import type { NodeKind, YurmRun } from '../types.ts'
import { gifts, giveHero } from './blocks.ts'
import { yurmFuseItems } from './fuse.ts'
import { yurmStratOn, yurmStratOpen, yurmStratTell } from './offers.ts'

const AHEAD = 3
const LAST_PAY = 30
const ACE = { hp: 40, gold: 80, exp: 30 }
const TALENT_GOLD = 4

/** The next nodes of the plane, for whoever can look ahead. */
export function yurmForecast(run: YurmRun): { i: number; kind: NodeKind; opp: string | null }[] | null {
  if (!yurmStratOn(run, 'midnight')) return null
  // The slice stops at the end of the plane, so its last nodes give a shorter list or an empty
  // one.
  return run.nodes.slice(run.node + 1, run.node + 1 + AHEAD).map((kind, n) => {
    const i = run.node + 1 + n
    const met = run.nodeOpp[i] !== 'venture'
    return { i, kind, opp: (met && yurmOpp(run, i)?.short) || null }
  })
}

joinRun({
  node(game, run) {
    // spentAt holds the total spent when the last node began. If it was 40 then and is 40 now,
    // nothing was spent; at 44 something was. The comparison has to come before the next line
    // overwrites it, and before the cards are told.
    run.noSpendLast = run.spentAt === run.spent
    run.spentAt = run.spent
    // The node is 0 at the start of each plane, and the step is 0 only at the start of the run, so
    // the first plane doesn't count as a new one.
    if (!run.node && run.step) yurmStratTell(run, 'plane', (card, state) => card.plane(game, run, state))
    yurmStratTell(run, 'node', (card, state) => card.node(game, run, state))
    yurmStratOpen(game, run)
    const sp = yurmSpecial(run)
    const { cameo } = sp
    if (!cameo || run.step < cameo.until || yurmDeployed(run).some(({ id }) => id === 'peretrain')) return
    // The gear goes to the inventory before the cameo is deleted, or it would be lost.
    yurmInv(game, run).push(...cameo.gear)
    delete sp.cameo
  },

  worn(_, run) {
    if (yurmStratOn(run, 'fusion')) yurmFuseItems(run)
  },

  offer(_game, run, units) {
    // With one argument splice cuts to the end of the list: 5 heroes become 3, and 2 become 1, as
    // one must remain.
    if (yurmStratOn(run, 'wantAll')) units.splice(Math.max(1, units.length - 2))
  },

  supplied(game, run, left, last) {
    const give = ({ id, item }: (typeof left)[number]): void => {
      giveHero(game, run, id)
      if (item) yurmInvAdd(game, run, item)
    }
    // wantAll comes first because it hands out everyone, which leaves nobody for talent to bring.
    if (yurmStratOn(run, 'wantAll')) left.forEach(give)
    else if (yurmStratOn(run, 'talent') && left.length) {
      give(pick(run, left))
      if (run.stratSt?.talent?.big) {
        gifts(game, run, 'basic')
        earn(run, TALENT_GOLD)
      }
    }
    if (last && yurmStratOn(run, 'lastPay')) earn(run, LAST_PAY)
  },

  saved(game, run, out) {
    if (!yurmStratOn(run, 'ace') || run.stratSt?.ace?.used) return
    // The mark stays in the run's state, so the rescue works once in a run.
    run.stratSt = { ...run.stratSt, ace: { used: true } }
    run.hp = ACE.hp
    // The maximum rises only if it is below 40, so health never exceeds it; a maximum of 100
    // stays.
    run.hpMax = Math.max(run.hpMax, ACE.hp)
    earn(run, ACE.gold)
    yurmAddExp(game, run, ACE.exp)
    out.ace = true
    return true
  },
})
