// What the bonds bring to the start of a fight and to every foe that comes into it.

import type { Battle } from '../../../battle/battle.ts'
import { unitFields } from '../../../battle/fields.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { ELEMENT_KEYS } from '../../../core/elements.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { joinFight } from '../battle/join.ts'
import { lasting } from '../battle/lasting.ts'
import { bondUnit } from '../battle/units.ts'
import { BONDS } from '../tables/bonds.ts'
import type { YurmEcho } from '../types.ts'
import { yurmAt, yurmMembers, yurmTier } from './tiers.ts'

/** Foes who bear the mark of borrowed power at the same time. */
const MARKS = 2

unitFields({ yurmBonded: false, yurmMark: false })

const healthOf = (u: BattleUnit): number => (u.yurmOff ? (u.base.hp ?? 0) : u.maxHp)

/** The arena, Plolok and the echoes join the fight. */
function yurmBondHelpers(battle: Battle): void {
  const info = battle.yurmInfo!
  const join = (u: BattleUnit): BattleUnit => {
    battle.summons.push(u)
    return u
  }
  if (yurmTier(battle, 'hpburn') >= 0) {
    info.arenaU = join(bondUnit('arena', 'Арена кровавого пламени', 'fire', BONDS.hpburn.spd))
    info.burnMax = yurmMembers(battle, 'hpburn').reduce((sum, u) => sum + healthOf(u), 0) || 1
  }
  // With a hero of his Path on the field he comes by himself.
  if (yurmTier(battle, 'glaiklor') >= 0 && !battle.allies.some(({ path }) => path === 'glaiklor')) {
    info.plolokU = join(bondUnit('plolok', 'Плолок', 'imag', BONDS.glaiklor.spd))
  }
  if (yurmTier(battle, 'glusy') >= 0) {
    for (const echo of battle.yurm?.echoes ?? []) {
      const name = inRussian(ENEMIES[echo.id]?.name ?? echo.id).split(',')[0]
      const elem = ELEMENT_KEYS.find((e) => e === echo.elem) ?? 'phys'
      join(bondUnit('echo', `Эхо: ${name}`, elem, BONDS.glusy.spd)).flags.echo = echo
    }
  }
}

/** Marks foes by chance, as many as can be marked at a time. */
export function yurmMarks(battle: Battle): void {
  const free = battle.living.filter(({ yurmMark }) => !yurmMark)
  const marked = battle.living.length - free.length
  for (let n = marked; n < MARKS && free.length; n++) {
    const [foe] = free.splice(battle.rng.int(free.length), 1)
    foe.yurmMark = true
    battle.push({ t: 'status', u: foe, text: 'Заёмная сила', debuff: true })
  }
}

/** What the bonds do to foes who have just come. */
function meet(battle: Battle, foes: readonly BattleUnit[]): void {
  const [crack, quantum, saihy, aoe] = (['break', 'quantum', 'saihy', 'aoe'] as const).map((bond) => yurmTier(battle, bond))
  const reveal = saihy >= 2 && !!battle.yurmInfo?.units.some(({ yurmU }) => yurmU?.id === 'rise')
  for (const foe of foes) {
    if (foe.yurmBonded) continue
    foe.yurmBonded = true
    if (crack >= 0) {
      foe.maxTough = Math.max(1, Math.round(foe.maxTough * (1 - BONDS.break.tough[crack])))
      foe.tough = Math.min(foe.tough, foe.maxTough)
    }
    if (quantum >= 0) lasting(foe, 'Квантовый резонанс', 'vuln', BONDS.quantum.vuln[quantum], true)
    if (reveal) for (const e of foe.weak) lasting(foe, 'Раскрытая слабость', `${e}Vuln`, BONDS.saihy.reveal, true)
    if (aoe >= 2 && foe.data.boss) lasting(foe, 'Групповая атака', 'vuln', BONDS.aoe.boss[aoe], true)
  }
}

joinFight({
  start(battle) {
    const { allies } = battle
    const { gifts, cats } = battle.yurm!
    const info = battle.yurmInfo!
    info.sp = battle.sp
    battle.spMax += yurmAt(battle, 'sp', BONDS.sp.cap)
    if (gifts?.dr) for (const u of allies) lasting(u, 'Путешественник Квеблик', 'dr', gifts.dr)
    const scholars = yurmTier(battle, 'scholars')
    if (scholars >= 0) info.cats = cats
    if (info.cats > 0) {
      const { dr, drPer } = BONDS.scholars
      for (const u of allies) lasting(u, 'Кошки-пирожные', 'dr', dr[scholars] + drPer * info.cats)
    }
    yurmBondHelpers(battle)
    if (yurmTier(battle, 'aoe') >= 0) yurmMarks(battle)
    meet(battle, battle.enemies)
  },
  foes: meet,
})

declare module '../../../battle/fields.ts' {
  interface UnitFields {
    /** A foe has met the bonds. */
    yurmBonded: boolean
    /** Others share what is done to it. */
    yurmMark: boolean
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The foe whose echo this unit is. */
    echo?: YurmEcho
  }
}
