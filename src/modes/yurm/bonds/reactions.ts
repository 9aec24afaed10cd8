// The bonds that answer misfortune, ailments, deaths and the turns of foes.

import { detonate, dropHp } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { unitFields } from '../../../battle/fields.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { gainFrost } from '../../../packs/crew/zyzeth/rules.ts'
import { joinFight } from '../battle/join.ts'
import { lasting } from '../battle/lasting.ts'
import { bondUnit, member, ownerOf } from '../battle/units.ts'
import { BONDS } from '../tables/bonds.ts'
import { yurmBase, yurmBlast } from './blows.ts'
import { yurmAt, yurmMembers, yurmTier } from './tiers.ts'

const HEAT = 'Остаточный жар'
/** Residual heats that one action can leave. */
const HEATS = 2
const OVER = 'Сверхвозбуждение'
/** What a round of it strikes with, one after another. */
const SHOCKS: readonly ElementId[] = ['phys', 'fire', 'elec', 'wind']
/** Bursts of anomalies between two turns of foes that bring the snow. */
const BURSTS = 3

/** The residual heat of a foe, and how much each adds to what it takes. */
export interface YurmHeat {
  n: number
  extra: number
}

unitFields({ yurmHeat: null })

function yurmSetHeat(battle: Battle, foe: BattleUnit, heat: YurmHeat): void {
  const v = yurmAt(battle, 'debuff', BONDS.debuff.cut) * heat.n
  foe.yurmHeat = heat
  foe.buffs = foe.buffs.filter(({ name }) => name !== HEAT)
  lasting(foe, HEAT, 'dmgDealtDown', v, true)
}

/** A foe loses its oldest buff, even one that would last. */
function yurmTheft(battle: Battle, foe: BattleUnit): void {
  const buff = foe.buffs.find(({ debuff }) => !debuff)
  if (!buff) return
  dropHp(battle, foe, buff)
  foe.buffs = foe.buffs.filter((other) => other !== buff)
  battle.push({ t: 'status', u: foe, text: 'Пугригре: кража', debuff: true })
}

/** The anomalies of a foe have burst. */
function yurmChaos(battle: Battle, src: BattleUnit, tgt: BattleUnit): void {
  const info = battle.yurmInfo!
  const tier = yurmTier(battle, 'maiskaizo')
  if (tier < 0 || battle.over || !alive(tgt)) return
  const { burst, snow } = BONDS.maiskaizo
  const raw = yurmBase(battle) * burst[tier]
  battle.hit(src, tgt, 0, { raw, e: 'ice', kind: 'follow', label: 'Хаос: Майскайзо' })
  if (tier < 1) return
  const frosty = battle.ally('zyzeth')
  if (frosty) gainFrost(battle, frosty, 1)
  if (++info.chaosTurn !== BURSTS || !battle.living.length) return
  const name = 'Последний снег'
  yurmBlast(battle, bondUnit('snow', name, 'ice'), name, yurmBase(battle) * snow)
}

/** An ailment has reached a foe: one of them, any, keeps some heat. */
function yurmHeat(battle: Battle, src: BattleUnit | null): void {
  const info = battle.yurmInfo
  const tier = yurmTier(battle, 'debuff')
  const w = ownerOf(src)
  if (!info || tier < 0 || !w || !member(w, 'debuff') || !battle.living.length) return
  if (info.heatAct !== battle.actSerial) {
    info.heatAct = battle.actSerial
    info.heatN = 0
  }
  if (info.heatN >= HEATS) return
  info.heatN++
  const { extra, max } = BONDS.debuff
  const foe = battle.rng.pick(battle.living)
  foe.yurmHeat ??= { n: 0, extra: extra[tier] }
  if (foe.yurmHeat.n >= max[tier]) return
  yurmSetHeat(battle, foe, { n: foe.yurmHeat.n + 1, extra: foe.yurmHeat.extra })
  battle.push({ t: 'status', u: foe, text: `${HEAT} ×${foe.yurmHeat.n}`, debuff: true })
}

/** What ails the foes strikes once more. */
export function yurmOverexcite(battle: Battle): void {
  const info = battle.yurmInfo
  const tier = yurmTier(battle, 'dot')
  if (!info || tier < 0 || !battle.living.length) return
  const { times, hit, pop } = BONDS.dot
  const src = yurmMembers(battle, 'dot')[0] ?? bondUnit('dot', OVER, 'phys')
  const rounds = times[tier] + info.overQ
  info.overQ = 0
  const raw = (yurmBase(battle) * hit[tier]) / SHOCKS.length
  for (let n = 0; n < rounds && !battle.over; n++) {
    const foe = battle.rng.pick(battle.living)
    if (!foe) return
    for (const e of SHOCKS) battle.hit(src, foe, 0, { raw, e, isDot: true, label: OVER })
    detonate(battle, src, foe, pop)
  }
}

/** Something has gone wrong for `u`. Enough of it makes a lucky day. */
export function yurmMisfortune(battle: Battle, u: BattleUnit): void {
  const info = battle.yurmInfo
  const tier = yurmTier(battle, 'pugrigre')
  if (!info || tier < 0 || battle.over || !member(u, 'pugrigre')) return
  const { cap, dayLucky, dayDmg, boom } = BONDS.pugrigre
  info.misfortune++
  battle.push({ t: 'yurmBar', k: 'misfortune' })
  if (info.misfortune < cap[tier]) return
  info.misfortune = 0
  info.days++
  info.dayT = 2 * Math.max(1, battle.livingAllies.length)
  info.dayLucky = dayLucky[tier]
  info.dayDmg = dayDmg[tier]
  battle.push({ t: 'yurmBond', k: 'pugrigre' })
  if (tier > 0) for (const foe of battle.living) yurmTheft(battle, foe)
  if (tier < 2 || info.boom || !battle.living.length) return
  info.boom = true
  const name = 'Взрыв!'
  yurmBlast(battle, bondUnit('boom', name, 'fire'), name, yurmBase(battle) * boom, { tough: 30, anyTough: true })
  battle.cleanup()
}

joinFight({
  /** A fallen foe may come back as an echo in later fights. */
  beaten(battle, src, foe) {
    const { echoGot } = battle.yurmInfo!
    const w = ownerOf(src)
    const { take, chance } = BONDS.glusy
    if (!w || !member(w, 'glusy') || echoGot.length >= yurmAt(battle, 'glusy', take)) return
    const { boss, elite } = foe.data
    if (!boss && !elite && battle.rng() >= chance) return
    echoGot.push({ id: foe.id, elem: foe.weak[0] ?? 'phys', boss })
    battle.push({ t: 'status', u: foe, text: 'Эхо собрано', col: '#c890ff' })
  },

  /** Its heat passes on. */
  fell(battle, { yurmHeat: heat, data }) {
    const [foe] = battle.living
    if (heat?.n && foe) yurmSetHeat(battle, foe, { n: Math.max(heat.n, foe.yurmHeat?.n ?? 0), extra: heat.extra })
    if (yurmTier(battle, 'dot') > 0 && !data.boss && !data.elite) battle.yurmInfo!.overQ++
  },

  rescued(battle, u) {
    yurmMisfortune(battle, u)
  },
  mishap(battle, u) {
    if (u) yurmMisfortune(battle, u)
  },

  beforeFoe(battle) {
    Object.assign(battle.yurmInfo!, { chainUsed: false, chaosTurn: 0, chain: 0, combo: 0 })
    yurmOverexcite(battle)
  },

  weakened(battle, _foe, by) {
    yurmHeat(battle, by)
  },
  chaosOn: (battle) => yurmTier(battle, 'maiskaizo') >= 0,
  chaos: yurmChaos,
})

declare module '../../../battle/fields.ts' {
  interface UnitFields {
    yurmHeat: YurmHeat | null
  }
}
