// What a unit suffers, as far as the player has seen it. The rules have often gone on to the next command while the blows before
// it are still shown, so ice, broken toughness and tags appear with the event that tells of them. For ice, breaks and damage over
// time it is kept how they were at that event: they may be over, or be worse, before it is shown.
import { buffName } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import { DOT_NAME } from '../../abilities/dots.ts'
import type { Battle } from '../../battle.ts'
import type { BattleEvent, EventKind } from '../../events.ts'
import type { BattleUnit } from '../../unit.ts'
import { applying, ON_SCREEN, ownOf } from '../on-screen.ts'
import type { BattleScreenState } from '../state.ts'
import { allyTags } from './ally-status.ts'

export interface Pains extends Pick<BattleUnit, 'frozen' | 'broken' | 'dots'> {
  /** Those that heroes bring, by their tags. */
  others: readonly string[]
}

const painsOf = (u: BattleUnit): Pains => ({
  frozen: u.frozen,
  broken: u.broken,
  dots: u.dots.map((dot) => ({ ...dot })),
  others: ON_SCREEN.flatMap(({ pain }) => (pain?.ails(u) ? pain.tag : [])),
})

export interface Condition {
  frozen: boolean
  broken: boolean
  tags: readonly string[]
  /** The tags under a foe's bars and in the boss bar. */
  line: string
  bossLine: string
  mood: Readonly<BattleUnit['mood']>
}

/** Events after which a unit is as it was before. */
const PLAIN: ReadonlySet<EventKind> = new Set(['act', 'dmg', 'tough', 'heal', 'shield', 'miss'])

/** The unit that an event may have changed. */
const changedBy = (e: BattleEvent): BattleUnit | undefined => ('u' in e && !PLAIN.has(e.t) ? e.u : undefined)

/** What is seen of somebody's pains. */
export function painsSeen(ui: UI, u: BattleUnit): Pains {
  return ui.bt?.pains.get(u) ?? painsOf(u)
}

/** Keeps how everybody was at each event of a battle. */
export function witness(battle: Battle, { told }: BattleScreenState): void {
  const { push } = battle
  battle.push = (event) => {
    const u = changedBy(event)
    if (u) told.set(event, painsOf(u))
    push.call(battle, event)
  }
}

/** Everything was shown: all are as the rules have them. */
export function seeAll({ allies, enemies }: Battle, { conditions, pains }: BattleScreenState): void {
  conditions.clear()
  for (const u of [...allies, ...enemies]) {
    pains.set(u, painsOf(u))
    u.dHp = u.hp
    u.dTough = u.tough
    u.dShield = u.shield
  }
}

const lineOf = (tags: readonly string[]): string => tags.map(buffName).join(' · ')

export function conditionOf(ui: UI, u: BattleUnit): Condition {
  const { bt } = ui
  const known = bt?.conditions.get(u)
  if (known) return known
  const tags = u.side === 'enemy' ? foeTags(ui, u) : tagsOfAlly(ui, u)
  const { frozen, broken } = painsSeen(ui, u)
  const condition: Condition = {
    frozen: !!frozen,
    broken,
    tags,
    line: lineOf(tags.slice(0, 3)),
    bossLine: u.data.boss ? lineOf(bossTags(ui, u)) : '',
    mood: { ...u.mood },
  }
  bt?.conditions.set(u, condition)
  return condition
}

/** What the player should know of a foe's state, most important first. */
export function foeTags(ui: UI, u: BattleUnit): string[] {
  const { others, broken, dots } = painsSeen(ui, u)
  const tags = [...others]
  if (broken) tags.push('ПРОБИТ')
  for (const { type, stacks } of dots) tags.push(stacks > 1 ? `${DOT_NAME[type]}×${stacks}` : DOT_NAME[type])
  for (const { debuff, name } of u.buffs) if (debuff) tags.push(name)
  if (u.charging !== null) tags.push('ЗАРЯД!')
  if (u.flags.provoke) tags.push('Вызов')
  return ui.withHeroTags(u, tags)
}

export function bossTags(ui: UI, u: BattleUnit): string[] {
  const tags: string[] = []
  const { others, broken, dots } = painsSeen(ui, u)
  if (broken) tags.push('ПРОБИТ')
  if (u.charging !== null) tags.push('ЗАРЯД!')
  for (const { type } of dots) tags.push(DOT_NAME[type])
  for (const { pain } of ON_SCREEN) if (pain?.onBoss && others.includes(pain.tag)) tags.push(pain.tag)
  return ui.withHeroTags(u, tags)
}

export function tagsOfAlly(ui: UI, u: BattleUnit): string[] {
  const battle = ui.game?.battle ?? ui.lastBattle
  if (!battle) return []
  const tags = allyTags(battle, u, painsSeen(ui, u))
  for (const shown of ON_SCREEN) shown.retag?.(u, tags, ui.bt)
  tags.unshift(...applying(ownOf(u).firstTags?.(u, battle)))
  return tags
}

/** An event may have changed what its unit suffers. */
export function noteCondition(ui: UI, e: BattleEvent): void {
  const u = changedBy(e)
  if (!u || !ui.bt) return
  const { conditions, pains, told } = ui.bt
  conditions.delete(u)
  const then = told.get(e)
  if (then) pains.set(u, then)
}
