// The choice that the first 2-star copy of her brings, and what the hacks do between the fights.
import { CHARS } from '../../../core/content/heroes.ts'
import type { Game } from '../../../world/game.ts'
import type { YurmChosen } from '../items/choice.ts'
import { rnd } from '../random.ts'
import { joinRun } from '../run/moments.ts'
import { earn } from '../run/purse.ts'
import { yurmOpenOres } from '../run/rewards.ts'
import { yurmGive, yurmMerge, yurmRoomFor } from '../run/roster.ts'
import { copiesOf, giveDouble } from '../run/units.ts'
import type { YurmGiveResult, YurmMerge, YurmOreResult, YurmRun } from '../types.ts'
import { yurmDethainPay } from './actions.ts'
import { yurmBest, yurmHackOf, yurmOwned, yurmSpecial } from './state.ts'
import { baseOf, CHIP, HACK_IDS, type HackId, hackOf, SPECIAL } from './table.ts'

/**
 * The promotion takes one of these places, so at most two hacks are offered.
 */
const OPTIONS = 3
/** How likely a hack is offered, by how rare it is. */
const WEIGHTS = [0.6, 0.3, 0.1]
const HER = SPECIAL.player1.owner

/** A copy that a copy has brought brings no further one. */
let copying = false

/**
 * Walks along the weights until r falls inside one. With weights 0.6, 0.3, 0.1 and r at 0.7, the
 * first is subtracted, 0.1 is left, and that is below 0.3, so the second hack is drawn. The bound
 * on the index keeps rounding from running past the end. The pool must not be empty.
 */
function drawHack(run: YurmRun, pool: readonly HackId[]): HackId {
  const weights = pool.map((id) => WEIGHTS[hackOf(id).ver])
  let r = rnd(run) * weights.reduce((sum, weight) => sum + weight, 0)
  let at = 0
  while (at < pool.length - 1 && r >= weights[at]) r -= weights[at++]
  return pool[at]
}

/** Promotes the best of her copies. It begins again with one star; the others that it was made of go back to the pool. */
function promote(run: YurmRun): void {
  const [best] = yurmOwned(run, HER)
    .filter(({ lv }) => !lv)
    .sort((a, b) => b.star - a.star)
  if (!best) return
  // Has to come before the star is reset, because the number of copies is read from it. A 2-star
  // unit is made of three, so two go back.
  run.pool[HER] += copiesOf(best.star) - 1
  best.lv = true
  best.star = 1
}

/** Opens the choice when it is due and no other one is open. */
function yurmP1Offer(_game: Game, run: YurmRun): void {
  const { p1, hacks: taken } = yurmSpecial(run)
  // While another choice is open the state stays pending, and the offer is tried again after the
  // next choice, unit or node.
  if (p1 !== 'pending' || run.choice) return
  const bases = taken.map(baseOf)
  let pool: HackId[] = HACK_IDS.filter((id) => !bases.includes(baseOf(id)))
  const options: ({ p1: 'promote' } | { hack: HackId })[] = [{ p1: 'promote' }]
  while (options.length < OPTIONS && pool.length) {
    const hack = drawHack(run, pool)
    options.push({ hack })
    // Drops all strengths of the drawn base, so two options cannot share one. When the pool runs
    // dry, fewer options are shown.
    pool = pool.filter((id) => baseOf(id) !== baseOf(hack))
  }
  run.choice = { from: null, kind: 'p1', options }
}

/** Three of her have become one. */
function yurmP1Check(game: Game, run: YurmRun, merged: readonly YurmMerge[]): void {
  const sp = yurmSpecial(run)
  // Any value in p1 blocks this, so a later merge to 2 stars does not bring a second choice.
  if (!sp.p1 && merged.some(({ id, star }) => id === HER && star === 2)) sp.p1 = 'pending'
  yurmP1Offer(game, run)
}

/** A copy of her, where the pool and the bench allow it. */
function yurmGiveSkofyblak(game: Game, run: YurmRun, star: number): YurmGiveResult | null {
  // Gives null when the pool has no copy left or there is no room. From two stars up, giveDouble
  // decides that instead.
  if (star < 2) return run.pool[HER] > 0 && yurmRoomFor(run, HER) ? yurmGive(game, run, HER) : null
  if (!giveDouble(run, HER)) return null
  const u = yurmOwned(run, HER).find(({ uid }) => uid === run.uid)!
  return { u, merged: yurmMerge(run) }
}

export function yurmTakeHack(game: Game, run: YurmRun, hack: HackId): YurmChosen & { hack: HackId } {
  const sp = yurmSpecial(run)
  const { star, lv, nodes, ore } = hackOf(hack)
  // The hack is recorded before its gifts, so a copier already works on the copy that it brings.
  sp.hacks.push(hack)
  let merged: YurmMerge[] = []
  let ores: YurmOreResult[] | undefined
  if (star) merged = yurmGiveSkofyblak(game, run, star)?.merged ?? []
  if (lv) promote(run)
  if (nodes) sp.chip = nodes
  if (ore) {
    ores = yurmOpenOres(game, run, ['ore3'])
    for (const { gold } of ores) earn(run, gold)
  }
  return { hack, merged, ...(ores && { ores }) }
}

joinRun({
  taken(game, run, option) {
    // Undefined leaves the options of other kinds of choice to their own handlers.
    if (!('p1' in option || 'hack' in option)) return undefined
    run.choice = null
    const sp = yurmSpecial(run)
    if ('hack' in option) {
      // Set before the hack is taken: its copy leads back to yurmP1Check, and a p1 still pending
      // would open the choice again.
      sp.p1 = 'hack'
      return yurmTakeHack(game, run, option.hack)
    }
    sp.p1 = 'promote'
    promote(run)
    return { promoted: true, merged: [] }
  },
  chose: yurmP1Offer,

  given(game, run, id, given) {
    const copier = id === HER && !copying ? yurmHackOf(run, 'copier') : undefined
    if (copier && rnd(run) < (hackOf(copier).chance ?? 0)) {
      // The copy given below comes back through this handler, and the flag stops it from drawing
      // again. The finally clears it even after an error, or copying would stay off from then on.
      copying = true
      try {
        given.merged.push(...(yurmGiveSkofyblak(game, run, 1)?.merged ?? []))
      } finally {
        copying = false
      }
    }
    yurmP1Check(game, run, given.merged)
  },

  node(game, run) {
    const { dethain, gm } = yurmSpecial(run)
    run.dethainPaid = null
    if (dethain && run.step >= dethain.due) yurmDethainPay(run)
    // The health set in the console lasts for one node, so arriving at the next puts the factor
    // back to 1.
    if (gm) gm.hp = 1
    yurmP1Offer(game, run)
  },

  foes(_game, run, mods, kind) {
    const { chip, gm } = yurmSpecial(run)
    // The factors multiply with what is there: 0.85 from the chip and 0.25 from the console leave
    // 0.2125 of the health.
    if (chip > 0 && kind !== 'reward') {
      mods.hp *= CHIP.hp
      mods.atk *= CHIP.atk
      mods.spd *= CHIP.spd
      mods.chip = true
    }
    if (gm) mods.hp *= gm.hp
  },

  paid(game, run, out) {
    if (out.kind === 'reward') return
    const sp = yurmSpecial(run)
    // Counted down after the fight, win or lose, so the chip still holds for the fight it was
    // spent on. Reward nodes have returned above and use up nothing.
    if (sp.chip > 0) sp.chip--
    sp.fights++
    const { owner, coin } = SPECIAL.laiduth
    if (out.win && yurmBest(run, owner) >= 4) {
      out.bondGold = (out.bondGold ?? 0) + coin
      out.coins += coin
      out.bondLines = [...(out.bondLines ?? []), `Лайдут: +${coin} монета`]
    }
    const copier = yurmHackOf(run, 'copier')
    // The count runs from the start of the run and not from the taking of the copier. With an
    // interval of 4, copies are due after fights 4, 8 and 12.
    if (!copier || sp.fights % hackOf(copier).every!) return
    if (!yurmGiveSkofyblak(game, run, 1)) return
    out.bondHeroes = [...(out.bondHeroes ?? []), `${CHARS[HER].name} (копия)`]
    out.bondLines = [...(out.bondLines ?? []), hackOf(copier).name]
  },
})
