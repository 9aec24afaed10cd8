// The special units and the hacks in a fight: marked foes, the strikes of Shozham, the sister of the keeper, and the mentors.
import type { Battle } from '../../../battle/battle.ts'
import type { ActionKind } from '../../../battle/hit-options.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { infoFields } from '../battle/info.ts'
import { joinFight } from '../battle/join.ts'
import { aside, member, ownerOf } from '../battle/units.ts'
import { yurmTier } from '../bonds/tiers.ts'
import { yurmFlyhusi, yurmHack } from '../kits/routines.ts'
import { follow, keep, yurmStrong } from '../kits/tools.ts'
import { BONDS } from '../tables/bonds.ts'
import { SPECIAL } from './table.ts'

type U = BattleUnit

const GOLD = '#ffd471'
const PINK = '#ffb0c8'
const RED = '#ff6a6a'

/** A name of its own: the items' brittleness would take its place and end it. */
const WALL = 'Огненная стена'
const LEGACY = 'Наследие'
const SISTER = 'Трирасом'
/** What the strikes are called as in the kits of those who deal them. */
const VERDICT = 'Приговор самому себе'
const SLOWER = 'Ещё медленнее'
const EDIT = 'Внести правку'
/** What he becomes with his first strike. */
const HELL = 'Адский пейзаж'

const { start, need, atk, hp, mul } = SPECIAL.keeper.trirasom

/** The place in lists that end with three stars. */
const starOf = ({ yurmU }: U): number => Math.min(2, (yurmU?.star ?? 1) - 1)

infoFields(() => ({ starSerial: -1 }))

function yurmSpecialStart(battle: Battle): void {
  yurmSpecialFoes(battle, battle.enemies)
  for (const h of yurmStarShozham(battle)) h.flags.yurmStar = BONDS.shozham.star[h.yurmU!.id][1]
  for (const u of battle.yurmInfo?.units ?? []) {
    if (u.yurmU?.id === SPECIAL.keeper.owner && !u.summon && !u.yurmU.wrong) u.flags.yurmTrirasom = start[starOf(u)]
  }
}

/** What the hacks do to foes that have come. */
function yurmSpecialFoes(battle: Battle, foes: readonly U[]): void {
  const { firewall, piggy } = battle.yurm ?? {}
  for (const foe of foes) {
    if (firewall) {
      keep(foe, WALL, { vuln: firewall.vuln }, true)
      if (firewall.weak) keep(foe, `${WALL}: урон`, { dmgDealtDown: firewall.weak }, true)
    }
    if (!piggy || foe.data.boss || foe.data.elite || battle.rng() >= piggy.chance) continue
    foe.flags.yurmPiggy = piggy.coins
    battle.push({ t: 'status', u: foe, text: 'Свинка-копилка', col: PINK })
  }
}

/** Those of Shozham who strike unasked. */
function yurmStarShozham(battle: Battle): U[] {
  const uids = battle.yurm?.starShozham ?? []
  return (battle.yurmInfo?.units ?? []).filter(({ yurmU }) => yurmU && uids.includes(yurmU.uid))
}

/** Shozham has struck once more. */
function yurmStarCount(battle: Battle): void {
  for (const h of yurmStarShozham(battle)) {
    if (battle.over) return
    if (!alive(h)) continue
    const charge = (h.flags.yurmStar ?? 0) + 1
    const full = BONDS.shozham.star[h.yurmU!.id][0] - (battle.yurm?.starCut ?? 0)
    h.flags.yurmStar = charge < full ? charge : 0
    if (charge >= full) yurmStarStrike(battle, h)
  }
}

/** A hero on the field has acted. */
function yurmSpecialAfter(battle: Battle, u: U, kind: ActionKind): void {
  if (battle.over) return
  const units = battle.yurmInfo?.units ?? []
  if (!u.summon) {
    for (const keeper of units) {
      const { yurmTrirasom: charge } = keeper.flags
      if (charge === undefined || !alive(keeper) || battle.over) continue
      keeper.flags.yurmTrirasom = charge + 1
      if (charge + 1 >= need[starOf(keeper)]) yurmTrirasom(battle, keeper)
    }
  }
  if (battle.over || yurmTier(battle, 'mentor') < 1 || !member(u, 'mentor') || (kind !== 'skill' && kind !== 'ult')) return
  const { adv, legacy, legacyMax, legacyDmg } = BONDS.mentor
  const more = legacy[u.yurmU!.star >= 3 ? 1 : 0]
  for (const other of units) {
    if (other === u || !alive(other) || !member(other, 'mentor')) continue
    battle.advance(other, adv)
    const stacks = Math.min(legacyMax, (other.flags.yurmLegacy ?? 0) + more)
    other.flags.yurmLegacy = stacks
    keep(other, LEGACY, { dmgP: legacyDmg * stacks })
  }
}

export function yurmStarStrike(battle: Battle, h: U): void {
  const foe = yurmStrong(battle)
  if (!foe) return
  const s = starOf(h)
  const strike = (name: string, run: () => void) => follow(battle, h, `Шожам: ${name}`, run)
  switch (h.yurmU?.id) {
    case 'skazhegy':
      if (!h.flags.yurmHell) {
        h.flags.yurmHell = true
        keep(h, HELL, { dmgP: 0.4 })
        battle.push({ t: 'status', u: h, text: HELL, col: RED })
      }
      strike(VERDICT, () => {
        const health = (h.base.hp || h.maxHp) * [1.3, 1.6, 2.2][s]
        const o = { e: 'wind', kind: 'basic', label: VERDICT } as const
        const others = battle.adjacent(battle.living, foe)
        battle.hit(h, foe, 0, { ...o, fixed: health, tough: 20 })
        for (const other of others) battle.hit(h, other, 0, { ...o, fixed: health / 2, tough: 10 })
      })
      return
    case 'flyhusi':
      strike(SLOWER, () => {
        battle.hit(h, foe, 1.6, { e: 'elec', tough: 20, kind: 'skill', label: SLOWER })
        yurmFlyhusi(battle, h, foe, s)
      })
      return
    default:
      strike(EDIT, () => yurmHack(battle, h, s, [3, 3.75, 5.4][s] * 0.5))
  }
}

/** The sister of the keeper strikes every foe. */
function yurmTrirasom(battle: Battle, keeper: U): void {
  keeper.flags.yurmTrirasom = 0
  const foes = battle.living
  if (!foes.length) return
  const k = mul[starOf(keeper)]
  aside(battle, keeper, 'summon', () => {
    battle.push({ t: 'act', u: keeper, name: SISTER, kind: 'follow', trirasom: true })
    const o = { e: 'imag', alwaysCrit: true, tough: 20, kind: 'follow', label: SISTER } as const
    for (const foe of foes) battle.hit(keeper, foe, atk * k, { ...o, hpM: hp * k })
  })
  battle.cleanup()
}

joinFight({
  start: yurmSpecialStart,
  foes: yurmSpecialFoes,
  acted: yurmSpecialAfter,

  beaten(battle, _src, foe) {
    const { yurmPiggy: coins } = foe.flags
    if (!coins) return
    foe.flags.yurmPiggy = 0
    battle.yurmInfo!.kitCoins += coins
    battle.push({ t: 'status', u: foe, text: `Копилка: +${coins} мон.`, col: GOLD })
  },

  partyHit(battle, _tgt, src, { isDot }) {
    const info = battle.yurmInfo!
    const w = ownerOf(src)
    if (!w || isDot || battle.over) return
    if (!battle.yurm?.starShozham?.length || !member(w, 'shozham') || info.starSerial === battle.actSerial) return
    info.starSerial = battle.actSerial
    yurmStarCount(battle)
  },

  amp: (_battle, { yurmU }) => 1 + (yurmU?.hackAmp ?? 0),
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Blows of Shozham since the last strike, and whether he has struck before. */
    yurmStar?: number
    yurmHell?: boolean
    /** Actions since the sister's last strike. */
    yurmTrirasom?: number
    /** What the other mentors have left to the unit. */
    yurmLegacy?: number
    /** Coins in a foe. */
    yurmPiggy?: number
  }
}
declare module '../battle/info.ts' {
  interface YurmBattleInfo {
    /** The action that the strikes were last counted in. */
    starSerial: number
  }
}
declare module '../../../battle/events.ts' {
  interface ActMarks {
    /** The sister of the keeper acts in her place. */
    trirasom?: boolean
  }
}
