// Talking to foes: moods that build up until one of them decides.
import { type ContactProfile, contactOf, type Mood } from '../../core/content/contact.ts'
import { TUNING } from '../../core/tuning.ts'
import { grantEnemyReward } from '../abilities/defeat.ts'
import type { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import { canAct, finishAllyTurn } from '../turns/commands.ts'
import type { BattleUnit, FoeMood } from '../unit.ts'

/**
 * 'none' is not in this pool, so a random swing of mood can't turn a reaction into indifference.
 */
const MOODS: readonly FoeMood[] = ['eager', 'happy', 'angry', 'scared']
const MOOD_NAME: Record<FoeMood, string> = { eager: 'Интерес', happy: 'Довольство', angry: 'Злость', scared: 'Страх' }

/**
 * Any one of the three shuts the foe's ears: the battle's options, the foe's own data, or being a
 * boss.
 */
export const listens = ({ opts }: Battle, { data }: BattleUnit): boolean => !opts.noContact && !data.noContact && !data.boss

function talk(battle: Battle, foe: BattleUnit, tag: BattleUnit['kit']['contact'][number]['tag']): void {
  const { fam } = foe.data
  if (!listens(battle, foe)) {
    battle.push({ t: 'mood', u: foe, mood: 'none', text: `${foe.name} не слушает.` })
    return
  }
  const { react, lines, lonely } = contactOf(fam)
  let mood: Mood = react[tag] ?? 'none'
  // One answer in five swings to a random mood unless the foe is steady. The draw may land on the
  // mood it already had. Indifference is settled before the roll and never swings.
  if (mood !== 'none' && !battle.ask('steady', foe) && battle.rng.chance(0.2)) mood = battle.rng.pick(MOODS)
  const { rumorKind } = battle.opts
  // Stands after the swing, so that anger which came by chance is turned into contentment too.
  if (rumorKind && lonely && mood === 'angry') mood = 'happy'
  if (mood === 'none') {
    battle.push({ t: 'mood', u: foe, mood, text: lines.none })
    return
  }
  // Contentment can grow by 2 here, so a level may jump over the threshold without ever equalling
  // it; the check below needs >= for that.
  foe.mood[mood] += rumorKind && mood === 'happy' ? 2 : 1
  const level = foe.mood[mood]
  const text = `${foe.name}: ${MOOD_NAME[mood]} ${level}/${TUNING.contactThreshold}`
  battle.push({ t: 'mood', u: foe, mood, level, text })
  if (level >= TUNING.contactThreshold) resolveContact(battle, foe, mood, lines)
}

/** A mood has won: the foe leaves, or loses its temper. */
export function resolveContact(battle: Battle, foe: BattleUnit, mood: FoeMood, lines: ContactProfile['lines']): void {
  battle.push({ t: 'mood', u: foe, mood, text: lines[mood], final: true })
  if (mood === 'angry') {
    // An angry foe stays in battle, so its anger starts again from zero. Its other moods keep what
    // they had gathered.
    foe.mood.angry = 0
    battle.addBuff(foe, { s: 'atkP', v: 0.3, turns: 3, name: 'Ярость' })
    battle.advance(foe, 0.5)
    return
  }
  foe.gone = true
  battle.push({ t: 'leave', u: foe, mood })
  grantEnemyReward(battle, foe, mood === 'scared' ? 0.3 : 0.8)
  // A frightened foe leaves only its 0.3 share of the reward: no contact is recorded, and no gift,
  // credits or jade are added.
  if (mood === 'scared') return
  const { reward } = battle
  reward.contacts.push({ id: foe.id, mood })
  if (mood === 'eager') reward.gifts.push(foe.data.gift || 'medkit')
  else {
    // A contented foe of level 10 adds 200 credits and 5 jade.
    reward.credits += 20 * foe.lvl
    reward.jade += 5
  }
}

/** The current ally tries one of its ways to talk to a foe. */
export function tryToTalk(battle: Battle, index: number, target?: BattleUnit | null): boolean {
  const u = battle.current
  const approach = u?.kit.contact[index]
  // Refusals come before the phase changes and the action opens, so a false result costs the ally
  // no turn.
  if (!canAct(battle) || !u || !approach) return false
  // A target that is dead or not among the enemies gives way to the first living foe. With none
  // left, the turn is still spent and the energy still granted.
  const foe = target && alive(target) && battle.enemies.includes(target) ? target : battle.enemies.find(alive)
  battle.phase = 'run'
  battle.beginAction(u, 'contact')
  battle.push({ t: 'act', u, name: `Контакт: ${approach.name}`, kind: 'contact' })
  if (foe) talk(battle, foe, approach.tag)
  battle.gainEnergy(u, TUNING.energyKill)
  battle.endAction()
  battle.cleanup()
  finishAllyTurn(battle, u)
  return true
}
