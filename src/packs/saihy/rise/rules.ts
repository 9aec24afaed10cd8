// Thutuvrak: an analysis that opens a foe up and shows its next move, and a warning before its heavy blows.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { passives } from '../../../battle/cones/passives.ts'
import { analyzed, planNext } from '../../../battle/foes/foes.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { CONTACT } from '../../../core/content/contact.ts'
import type { EnemySkill } from '../../../core/content/foes.ts'
import type { ContactTag } from '../../../core/content/heroes.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { levelRatio } from '../../tools.ts'
import { saihy } from '../tools.ts'
import { ANALYZED, TAG_NAMES } from './words.ts'

const numbers = tuning({ analyzeTough: 0.3, analyzeCrit: 0.1, analyzeVuln: 0.15, analyzeTurns: 3, thutuvrakWarn: 0.1 })

/** What a family of foes likes to hear. */
interface ScanEntry {
  fam: string
  name: string
  tags: ContactTag[]
}

export function analyze(battle: Battle, src: BattleUnit, foe: BattleUnit, turns: number): void {
  if (!alive(foe) || foe.side !== 'enemy') return
  const debuff = { turns, debuff: true, src }
  const atLevel = (v: number) => round3(v * levelRatio(src, 'skill', true))
  battle.addBuff(foe, { s: 'toughIn', v: atLevel(TUNING.analyzeTough), name: ANALYZED, ...debuff })
  battle.addBuff(foe, { s: 'critTaken', v: atLevel(TUNING.analyzeCrit), name: 'Анализ: уязвимые места', ...debuff }, true)
  battle.addBuff(foe, { s: 'vuln', v: atLevel(TUNING.analyzeVuln), name: 'Анализ: слабая защита', ...debuff }, true)
  planNext(battle, foe)
  battle.tell('analyzedFoe', src, foe, turns)
}

/** Whom a move puts in danger; nobody for an ordinary blow. */
function endangered(battle: Battle, { lockTarget }: BattleUnit, skill: EnemySkill, charged: boolean): BattleUnit[] {
  if (skill.t === 'all') return battle.livingAllies
  if (!charged && !lockTarget) return []
  return alive(lockTarget) ? [lockTarget] : battle.livingAllies
}

saihy({
  analyzed: (_battle, { buffs }) => buffs.some(({ s, name }) => s === 'toughIn' && name === ANALYZED),

  foeMove(battle, foe, skill, charged) {
    const u = battle.ally('rise')
    const warned = u && analyzed(battle, foe) ? endangered(battle, foe, skill, charged) : []
    if (!u || !warned.length) return
    battle.push({ t: 'warn', u, foe, text: 'Тутуврак: Осторожно!' })
    for (const ally of warned) battle.giveShield(ally, ally.maxHp * TUNING.thutuvrakWarn * battle.traceTalent(u), 1)
    battle.tell('warned', u, warned)
  },
})

const lasting = (battle: Battle, u: BattleUnit, turns: number = TUNING.analyzeTurns): number =>
  turns + battle.sum('analyzeLong', u)

kit('rise', {
  auto(battle) {
    const unread = battle.living.filter((foe) => !analyzed(battle, foe))
    const [target] = unread.sort((a, b) => Number(b.data.boss) - Number(a.data.boss) || b.hp - a.hp)
    return { skill: !!target && (battle.sp >= 2 || target.data.boss || target.data.elite), target }
  },

  analyzedFoe(battle, u, foe, turns) {
    if (battle.hasBonus(u, 'a2')) battle.addBuff(foe, { debuff: true, ...gift(u, 'a2', 'vuln', 0.1, turns) }, true)
  },

  warned(battle, u, allies) {
    if (battle.hasBonus(u, 'a6')) for (const ally of allies) battle.gainEnergy(ally, 5)
  },

  analyzeLong: (battle, u) => (battle.eidOn(u, 1) ? 1 : 0),

  act(battle, u, kind, { main }) {
    if (kind === 'ult') {
      for (const ally of battle.livingAllies) {
        if (battle.hasBonus(u, 'a4')) battle.addBuff(ally, gift(u, 'a4', 'critD', 0.15, 2))
        if (battle.eidOn(u, 4)) battle.addBuff(ally, gift(u, 4, 'dmgP', 0.1, 2))
      }
    }
    if (kind === 'basic' && main && analyzed(battle, main) && battle.eidOn(u, 2)) battle.gainEnergy(u, 10)
    if (kind === 'skill' && battle.eidOn(u, 6)) {
      for (const foe of battle.living) if (foe !== main) analyze(battle, u, foe, lasting(battle, u))
    }
  },
})

effects({
  analyze(battle, { all, turns }, src, { actor, targets: { main } }) {
    for (const foe of all ? battle.living : [main]) if (foe) analyze(battle, src, foe, lasting(battle, actor, turns))
  },
})

function scanOf({ living }: Battle): ScanEntry[] {
  const families = [...new Set(living.map(({ data }) => data.fam))].filter((fam) => Object.hasOwn(CONTACT, fam))
  return families.map((fam) => {
    const { name, react } = CONTACT[fam]
    const tags = (Object.keys(react) as ContactTag[]).filter((tag) => react[tag] === 'eager' || react[tag] === 'happy')
    return { fam, name: inRussian(name), tags }
  })
}

techniques({
  riseTech(battle) {
    for (const u of battle.livingAllies) battle.gainEnergy(u, 10)
    const list = scanOf(battle)
    battle.scan = list
    battle.push({ t: 'scan', list })
    for (const { fam, name, tags } of list) {
      const like = fam === 'swarm' ? 'любит' : 'любят' // no English: the whole sentence has it
      if (tags.length)
        battle.push({ t: 'text', text: `Тутуврак: ${name} ${like} ${tags.map((tag) => TAG_NAMES[tag]).join(' и ')}.` })
    }
  },
})

passives({
  affection: {
    analyzedFoe(battle, w, [, v]) {
      if (v) for (const u of battle.livingAllies) battle.addBuff(u, { s: 'dmgP', v, turns: 2, name: 'Своё лицо' }, u !== w)
    },
  },
})

declare module '../../../battle/battle.ts' {
  interface Battle {
    /** What her technique found out. */
    scan?: ScanEntry[]
  }
}
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Analyses the main target for `turns`. */
    analyze: true
  }
  interface AbilityEffect {
    /** Every foe in place of the main target. */
    all?: boolean
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    warn: { u: BattleUnit; foe: BattleUnit; text: string }
    scan: { list: ScanEntry[] }
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Added to the turns of her analyses. */
    analyzeLong(): number
    analyzedFoe(foe: BattleUnit, turns: number): void
    /** These allies were given a shield ahead of a blow. */
    warned(allies: readonly BattleUnit[]): void
  }
}
