// What the perks do in a run.
import type { Game } from '../../../world/game.ts'
import { yesNo } from '../../../world/saves/checks.ts'
import { yurmEnvDeal } from '../envs/envs.ts'
import { yurmGift, yurmInvAdd } from '../items/inventory.ts'
import { BASICS, ITEMS } from '../items/table.ts'
import { pick, rnd } from '../random.ts'
import { yurmBranches, yurmOffer } from '../run/choices.ts'
import { joinRun } from '../run/moments.ts'
import { earn } from '../run/purse.ts'
import { yurm, yurmRun } from '../run/record.ts'
import { yurmDeployed } from '../run/roster.ts'
import { yurmAddExp, yurmCostRoll, yurmDraw } from '../run/shop.ts'
import { savedFields } from '../run/stored.ts'
import { MODES, TUN } from '../tables/tuning.ts'
import type { YurmOutcome, YurmRun } from '../types.ts'
import { yurmLinkCheck, yurmPerkOn, yurmSeenAdd } from './shop.ts'

const BLESSING = 2
const EXP = 2
/**
 * Counted from zero, so this is the branch that the perk's text calls IV.
 */
const HARDEST_BRANCH = 3
const WEAK = 0.01
const SHINY = 0.25
const LONG_HP = 2
const HP_PER_COIN = 10
const THANKS = { left: 100, hp: 40 }
const SAFE_STREAK = { from: 6, gold: 4 }

savedFields('run', { perkGold: yesNo, safetyUsed: yesNo, envRolled: yesNo, branchRolled: yesNo, supplyRolled: yesNo })
savedFields('outcome', { safety: yesNo })

const line = (out: YurmOutcome, text: string): void => {
  out.bondLines = [...(out.bondLines ?? []), text]
}

/** What comes with a unit of the supply. */
export function yurmSupplyGear(game: Game, run: YurmRun): string {
  // Without the perk the run's generator isn't touched here, so owning it shifts later draws too.
  // With it, red and blue come up one time in eight each.
  if (yurmPerkOn(game, 'shiny') && rnd(run) < SHINY) return rnd(run) < 0.5 ? 'red' : 'blue'
  return pick(run, BASICS)
}

/**
 * 'used' stands for any refusal: nothing on offer, the reroll already spent, or the perk not
 * owned. Undefined means that it worked.
 */
export function yurmRerollEnv(game: Game): 'used' | undefined {
  const run = yurmRun(game)
  if (!run?.envPick || run.envRolled || !yurmPerkOn(game, 'envRoll')) return 'used'
  run.envRolled = true
  run.envPick = { opts: yurmEnvDeal(game, run, 3) }
}

export function yurmRerollBranches(game: Game): 'used' | undefined {
  const run = yurmRun(game)
  if (run?.phase !== 'enc' || run.branchRolled || !yurmPerkOn(game, 'branchRoll')) return 'used'
  run.branchRolled = true
  run.branches = yurmBranches(run)
}

export function yurmRerollSupply(game: Game): 'used' | undefined {
  const run = yurmRun(game)
  if (run?.phase !== 'supply' || run.supplyRolled || !yurmPerkOn(game, 'supplyRoll')) return 'used'
  run.supplyRolled = true
  run.offer = yurmOffer(game, run)
  // Gear belongs to units by position, so it must be dealt anew whenever the offer is replaced.
  run.offerItems = run.offer.map(() => yurmSupplyGear(game, run))
}

// These hooks ask yurmPerkOn when they are called, so a perk bought during a run counts from the
// next such moment. perkGold is the exception, being fixed when the run begins.
joinRun({
  begun(game, run) {
    for (const id of run.opps) yurmSeenAdd(game, 'opps', id)
    for (const { id } of yurmDeployed(run)) yurmSeenAdd(game, 'kits', id)
    if (yurmPerkOn(game, 'longFight')) yurmGift(game, run, 'basic')
    run.perkGold = yurmPerkOn(game, 'goldBless') && !!yurm(game).lastPlane1
    // Pays for the first plane; the plane hook does the same for the later ones.
    if (run.perkGold) earn(run, BLESSING)
  },

  plane(game, run) {
    if (run.perkGold) earn(run, BLESSING)
    if (yurmPerkOn(game, 'expInvest')) yurmAddExp(game, run, EXP)
    // Planes count from zero, so this is the second one, and the items come once a run.
    if (run.plane === 1 && yurmPerkOn(game, 'smith')) for (const id of ['furnace', 'key']) yurmInvAdd(game, run, id)
  },

  supply(game, run) {
    if (yurmPerkOn(game, 'extraSupply')) {
      // The extra unit is priced as if the team were one level higher, up to the highest level. A
      // roll that yields no cost falls back to 1.
      const cost = yurmCostRoll(game, run, Math.min(TUN.maxLevel, run.lvl + 1)) || 1
      // Units already on offer are passed over; if none is left to draw, the offer keeps its size.
      const id = yurmDraw(run, cost, ({ id }) => !run.offer!.includes(id))
      if (id) {
        run.offer!.push(id)
        run.offerItems = [...(run.offerItems ?? []), yurmSupplyGear(game, run)]
      }
    }
    // Has to follow the extra unit, so that the new deal gives gear to that one too.
    if (yurmPerkOn(game, 'shiny')) run.offerItems = run.offer!.map(() => yurmSupplyGear(game, run))
  },

  shop(game, run) {
    // Empty shop slots are skipped.
    for (const id of run.shop) if (id) yurmSeenAdd(game, 'kits', id)
  },

  given(game, _run, id) {
    yurmSeenAdd(game, 'kits', id)
  },

  found(game, _run, item) {
    // Ids outside the table would inflate the bank's count of items.
    if (Object.hasOwn(ITEMS, item)) yurmSeenAdd(game, 'items', item)
  },

  streakGold(game, streak, gold) {
    const safe = streak >= SAFE_STREAK.from && yurmPerkOn(game, 'safety') ? SAFE_STREAK.gold : 0
    // The best amount wins and nothing is added up: a streak of 6 that earns 2 becomes 4 with
    // safety, not 6.
    return Math.max(gold, safe, yurmPerkOn(game, 'adaptive') ? 1 : 0)
  },

  branch(game, kind) {
    return kind === 'enc' && yurmPerkOn(game, 'adaptive') ? HARDEST_BRANCH : undefined
  },

  foes(game, _run, mods, kind) {
    if (kind === 'reward' && yurmPerkOn(game, 'weaken')) mods.hp *= WEAK
  },

  paid(game, run, out) {
    const { kind, plane, win, hpLoss } = out
    // Fights at reward nodes bring none of the payments below.
    if (kind === 'reward') return
    if (kind === 'boss' && plane < 2 && yurmPerkOn(game, 'baseArms')) {
      yurmGift(game, run, 'basic')
      line(out, 'Базовое вооружение')
    }
    // Whoever has no health left is saved by other means, or not at all.
    if (run.hp > 0 && yurmPerkOn(game, 'longFight')) run.hp = Math.max(run.hp, Math.min(run.hpMax, run.hp + LONG_HP))
    // Only full tens count: a loss of 20 gives 2 coins, a loss of 9 none. The coins join the
    // outcome instead of going through earn here.
    const coins = yurmPerkOn(game, 'compensate') ? Math.floor(hpLoss / HP_PER_COIN) : 0
    if (coins) {
      out.bondGold = (out.bondGold ?? 0) + coins
      out.coins += coins
      line(out, `Служба компенсаций: +${coins}`)
    }
    const last = kind === 'boss' && plane === MODES[run.mode].planes.length - 1
    // Needs a win over the boss of the mode's last plane with at least 100 left on the count; a
    // missing fight counts as 0.
    if (last && win && (run.fight?.left ?? 0) >= THANKS.left && yurmPerkOn(game, 'thanks')) run.hp += THANKS.hp
  },

  saved(game, run, out) {
    // Returning nothing lets the run end, while true keeps it going with 1 health.
    if (run.safetyUsed || !yurmPerkOn(game, 'safety')) return
    run.hp = 1
    run.safetyUsed = true
    out.safety = true
    return true
  },

  closed(game, run, summary, cleared) {
    const record = yurm(game)
    // Read when the next run begins, to decide on its coins. Planes count from zero, so above 0
    // means that the second was reached.
    record.lastPlane1 = run.plane > 0 || cleared
    summary.links = yurmLinkCheck(game, run, summary)
    // Expects the history row of this run to stand first already when the hook is called.
    record.hist[0].links = summary.links
  },
})

declare module '../types.ts' {
  interface YurmRun {
    /** Every plane begins with coins. */
    perkGold?: boolean
    /** What a run can do once. */
    safetyUsed?: boolean
    envRolled?: boolean
    branchRolled?: boolean
    supplyRolled?: boolean
  }
  interface YurmOutcome {
    /** The run was over and goes on. */
    safety?: boolean
  }
  interface YurmBattleSpec {
    /** Perks that act in the fight: damage that the party is spared, and those that are owned. */
    perk?: { dr: number; thanks: boolean; fauna: boolean; safety: boolean }
  }
}
