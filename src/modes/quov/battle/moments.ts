// Where the run's blessings and curios take part in a battle.
import { battleFields } from '../../../battle/fields.ts'
import { joins } from '../../../battle/moments.ts'
import { alive } from '../../../battle/stats.ts'
import { type BattleBuff, makeBuff } from '../../../battle/unit.ts'
import { TUN, val } from '../tables.ts'
import { bless, quovLow } from './bless.ts'
import { addCritBoost, clearCritBoost } from './boosts.ts'
import { resonate, resReady } from './resonance.ts'
import { compile, DECAY, type QuovTableEntry } from './table.ts'

const lasting = ({ f, lvl, name }: QuovTableEntry): BattleBuff =>
  makeBuff({ s: f.s ?? 'atkP', v: val(f.v ?? 0, lvl), turns: 999, name, cond: f.cond, perm: true })

battleFields(() => ({ quov: null, quovBusy: false }))

joins(({ opts }) => !!opts.quov)({
  made(battle) {
    battle.quov = compile(battle.opts.quov!)
  },

  foeIn({ quov }, foe) {
    for (const entry of quov!.foe) foe.buffs.push(lasting(entry))
  },

  placed(battle) {
    for (const u of battle.allies) for (const entry of battle.quov!.stats) u.buffs.push(lasting(entry))
    bless(battle, 'start', {})
  },

  served({ quov }) {
    const { res } = quov!
    if (res.on) res.energy = Math.min(res.max, res.energy + TUN.resPerAction)
  },

  command(battle, u) {
    const { flags } = u
    if (flags.cbPending) addCritBoost(u, flags.cbPending, 12)
    flags.cbPending = 0
    bless(battle, 'turn', { u })
  },

  ends(battle, u) {
    if (u.side === 'ally' && alive(u)) bless(battle, 'turnEnd', { u })
  },

  answered(battle, u, kind, hits) {
    if (kind !== 'contact') bless(battle, 'act', { u, kind, hits })
  },

  followed(battle, u, hits) {
    bless(battle, 'follow', { u, hits })
  },

  dotEcho({ quov }) {
    return (quov!.on.foeTurn ?? []).reduce((sum, { f, lvl }) => sum + val(f.m ?? 0, lvl), 0)
  },

  breakHit(battle, src, tgt, e, dmg) {
    bless(battle, 'break', { src, tgt, e, dmg })
  },

  frozen(battle, src, tgt) {
    bless(battle, 'freeze', { src, tgt })
  },

  thawed(battle, _src, u) {
    const { dissoc } = u.flags
    if (!dissoc) return
    u.flags.dissoc = undefined
    const { boss, elite } = u.data
    const share = boss ? DECAY.boss : elite ? DECAY.elite : DECAY.other
    battle.hit(dissoc.src, u, 0, { fixed: u.maxHp * share * (1 + dissoc.bonus), e: 'ice', isDot: true, label: 'Распад' })
  },

  healed(battle, src, u, _amount, amt) {
    if (amt <= 0) return
    bless(battle, 'heal', { u, amt, src })
    if (src !== u) bless(battle, 'healGive', { src, u, amt })
  },

  landed(battle, src, tgt, o, { first, lost, shieldBefore }) {
    if (first) {
      clearCritBoost(battle)
      bless(battle, 'hurt', { u: tgt, src, lost, shieldBefore })
    }
    if (tgt.side === 'ally') quovLow(battle, tgt)
    else if (o.dot) bless(battle, 'dot', { tgt, src })
  },

  survive(battle, u) {
    const { survive, survived } = battle.quov!
    if (!survive || survived) return false
    battle.quov!.survived = true
    u.hp = Math.max(1, Math.round(u.maxHp * val(survive.f.hp ?? 0, survive.lvl)))
    battle.push({ t: 'revive', u, hp: u.hp, text: 'Отражение!' })
    return true
  },

  kill(battle, src, tgt) {
    bless(battle, 'kill', { src, tgt })
  },

  plan(battle) {
    if (resReady(battle)) resonate(battle)
    return false
  },
})

declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** An effect of the run is at work. */
    quovBusy: boolean
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The ally has been below half of its health. */
    lowSeen?: boolean
    grit?: number
    /** Steps of crit boost, and those that come at the next turn. */
    cb?: number
    cbPending?: number
    /** The frozen foe loses health when it thaws. */
    dissoc?: { src: BattleUnit; bonus: number }
    /** Attacks since the last that could freeze the foe. */
    quovHits?: number
    /** Healing that waits to strike. */
    dew?: number
    vine?: number
    /** The turn in which an effect last acted for the unit. */
    [once: `once_${string}`]: number | undefined
  }
}
