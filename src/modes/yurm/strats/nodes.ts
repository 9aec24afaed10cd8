// What the cards change from node to node: what they bring at its start, supplies, and the end of the run.
import { extend, wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { ITEMS } from '../items/table.ts'
import { pick } from '../random.ts'
import { earn } from '../run/purse.ts'
import type { NodeKind, YurmItem, YurmRun, YurmUnit } from '../types.ts'
import { gifts, giveHero } from './blocks.ts'

const WORN = 3
const AHEAD = 3
const LAST_PAY = 30
const ACE = { hp: 40, gold: 80, exp: 30 }
const TALENT_GOLD = 4

/** Whether this is the last supply of its plane. */
const lastSupply = ({ nodes, node }: YurmRun): boolean => nodes.lastIndexOf('supply') === node

/** Two equal items of the advanced kind on a unit: the first grows stronger, the second is gone. */
function fuse({ items = [] }: YurmUnit): boolean {
  const plain = ({ id, sp }: YurmItem): boolean => !sp && ITEMS[id].kind === 'adv'
  for (const [at, item] of items.entries()) {
    const other = plain(item) ? items.findIndex((second, i) => i > at && plain(second) && second.id === item.id) : -1
    if (other < 0) continue
    item.sp = true
    items.splice(other, 1)
    return true
  }
  return false
}

const nodes = extend(Game, {
  /** Fuses whatever can be fused. */
  yurmFuseItems(run: YurmRun): void {
    for (const { u } of this.yurmUnits(run)) for (let n = 0; n < WORN && fuse(u); n++);
  },

  /** The next nodes of the plane, for whoever can look ahead. */
  yurmForecast(run: YurmRun): { i: number; kind: NodeKind; opp: string | null }[] | null {
    if (!this.yurmStratOn(run, 'midnight')) return null
    return run.nodes.slice(run.node + 1, run.node + 1 + AHEAD).map((kind, n) => {
      const i = run.node + 1 + n
      const met = run.nodeOpp[i] !== 'venture'
      return { i, kind, opp: (met && this.yurmOpp(run, i)?.short) || null }
    })
  },
})

wrap(
  Game,
  'yurmBeginNode',
  (previous) =>
    function (run) {
      previous.call(this, run)
      run.noSpendLast = run.spentAt === run.spent
      run.spentAt = run.spent
      if (!run.node && run.step) this.yurmStratTell(run, 'plane', (card, state) => card.plane(this, run, state))
      this.yurmStratTell(run, 'node', (card, state) => card.node(this, run, state))
      this.yurmStratOpen(run)
    },
)

wrap(
  Game,
  'yurmEquip',
  (previous) =>
    function (i, zone, slot) {
      const why = previous.call(this, i, zone, slot)
      const run = this.yurmRun()
      if (why === undefined && run && this.yurmStratOn(run, 'fusion')) this.yurmFuseItems(run)
      return why
    },
)

wrap(
  Game,
  'yurmOffer',
  (previous) =>
    function (run) {
      const offer = previous.call(this, run)
      return this.yurmStratOn(run, 'wantAll') ? offer.slice(0, Math.max(1, offer.length - 2)) : offer
    },
)

wrap(
  Game,
  'yurmTakeOffer',
  (previous) =>
    function (card) {
      const run = this.yurmRun()
      if (run?.phase !== 'supply' || !run.offer) return previous.call(this, card)
      const others = run.offer.flatMap((id, at) => (at === card ? [] : { id, item: run.offerItems?.[at] }))
      const last = lastSupply(run)
      const taken = previous.call(this, card)
      if (!taken || 'full' in taken) return taken
      const give = ({ id, item }: (typeof others)[number]): void => {
        giveHero(this, run, id)
        if (item) this.yurmInvAdd(run, item)
      }
      if (this.yurmStratOn(run, 'wantAll')) others.forEach(give)
      else if (this.yurmStratOn(run, 'talent') && others.length) {
        give(pick(run, others))
        if (run.stratSt?.talent?.big) {
          gifts(this, run, 'basic')
          earn(run, TALENT_GOLD)
        }
      }
      if (last && this.yurmStratOn(run, 'lastPay')) earn(run, LAST_PAY)
      return taken
    },
)

wrap(
  Game,
  'yurmSkipOffer',
  (previous) =>
    function () {
      const run = this.yurmRun()
      const last = !!run && lastSupply(run)
      const left = previous.call(this)
      if (left && run && last && this.yurmStratOn(run, 'lastPay')) earn(run, LAST_PAY)
      return left
    },
)

wrap(
  Game,
  'yurmLaiduthSlots',
  (previous) =>
    function (run) {
      return Math.max(previous.call(this, run), this.yurmSpecial(run).laiduthPerm ?? 0)
    },
)

wrap(
  Game,
  'yurmAdvance',
  (previous) =>
    function (run) {
      const sp = this.yurmSpecial(run)
      previous.call(this, run)
      const { cameo } = sp
      if (!cameo || run.step < cameo.until || this.yurmDeployed(run).some(({ id }) => id === 'peretrain')) return
      this.yurmInv(run).push(...cameo.gear)
      delete sp.cameo
    },
)

wrap(
  Game,
  'yurmFinish',
  (previous) =>
    function (run, out) {
      if (run.hp <= 0 && this.yurmStratOn(run, 'ace') && !run.stratSt?.ace?.used) {
        run.stratSt = { ...run.stratSt, ace: { used: true } }
        run.hp = ACE.hp
        run.hpMax = Math.max(run.hpMax, ACE.hp)
        earn(run, ACE.gold)
        this.yurmAddExp(run, ACE.exp)
        out.ace = true
      }
      return previous.call(this, run, out)
    },
)

type Nodes = typeof nodes
declare module '../../../world/game.ts' {
  interface Game extends Nodes {}
}
