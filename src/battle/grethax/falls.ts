// How the foes of the sky ship fall: some rise again, others leave a last word to those who stand.
import { purify } from '../abilities/statuses.ts'
import type { Battle } from '../battle.ts'
import { always } from '../moments.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { assistGain, scriptBeat } from './encounters.ts'
import { FORMATION, STEEL } from './formation.ts'

/** What the fall of its last sword costs the owner of a formation, as a share of its health. */
const SWORDS_COST = 0.1

function rise(battle: Battle, foe: BattleUnit, hp: number, text: string): void {
  foe.hp = Math.round(hp * foe.maxHp)
  purify(foe)
  battle.push({ t: 'revive', u: foe, hp: foe.hp, text })
}

/** A boss who will not fall in this fight. After its last rebirth it goes. */
function bossRises(battle: Battle, foe: BattleUnit, { n, text }: { n: number; text: string }): void {
  const times = (foe.flags.rebirths ?? 0) + 1
  foe.flags.rebirths = times
  foe.broken = false
  foe.tough = foe.maxTough
  rise(battle, foe, 1, text)
  scriptBeat(battle, 'rebirth', times)
  if (times >= n) battle.bossLeaves = true
}

/** The last sword takes the formation down with it. */
function formationBreaks(battle: Battle): void {
  const owner = battle.living.find(({ flags }) => flags.swordsAround)
  if (!owner) return
  owner.flags.swordsAround = false
  owner.buffs = owner.buffs.filter(({ name }) => name !== FORMATION)
  owner.hp = Math.max(1, owner.hp - Math.round(SWORDS_COST * owner.maxHp))
  battle.push({ t: 'status', u: owner, text: 'Строй мечей разрушен', col: STEEL })
  const text = 'Мечи пали: Бигар теряет здоровье и скорость, его прочность снова уязвима.'
  battle.push({ t: 'text', text, warn: true })
  scriptBeat(battle, 'formBreak')
}

function aftermath(battle: Battle, foe: BattleUnit): void {
  const { ownedSword, dyingHowl, deathBlast, lord, fam } = foe.data
  if (ownedSword && !battle.living.some(({ data }) => data.ownedSword)) formationBreaks(battle)
  if (dyingHowl && battle.living.length) {
    for (const u of battle.living) battle.advance(u, dyingHowl)
    battle.push({ t: 'text', text: 'Отражённый вой: звери рядом ходят раньше.' })
  }
  const heroes = deathBlast ? battle.allies.filter(alive) : []
  if (deathBlast && heroes.length) {
    const { pct, e, name } = deathBlast
    battle.hit(foe, battle.rng.pick(heroes), 0, { raw: Math.round(pct * foe.maxHp), e, kind: 'enemy', label: name })
  }
  if (lord) {
    for (const u of battle.living.filter(({ data }) => data.rebirth)) {
      Object.assign(u, { dead: true, rewarded: true })
      battle.push({ t: 'kill', u })
    }
  }
  if (fam === 'lotus') assistGain(battle, battle.script?.assist?.kill ?? 0)
}

always({
  endures: ({ script }, { data, flags }) => !!((data.boss && script?.deerRebirth) || (data.rebirth && !flags.reborn)),
  reborn(battle, u) {
    const { boss, rebirth } = u.data
    const again = boss && battle.script?.deerRebirth
    if (again) bossRises(battle, u, again)
    else if (rebirth && !u.flags.reborn) {
      u.flags.reborn = true
      rise(battle, u, rebirth.hp, rebirth.text)
    } else return false
    return true
  },
  fallDone(battle, u) {
    if (u.side === 'enemy') aftermath(battle, u)
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Its single rebirth is used up; how often a boss has risen. */
    reborn?: boolean
    rebirths?: number
  }
}
