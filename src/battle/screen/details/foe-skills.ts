// What the moves of foes do, in sentences.
import type { DotType } from '../../../core/content/abilities.ts'
import { ENEMIES, type EnemyDef, type EnemyEffect, type EnemySkill } from '../../../core/content/foes.ts'
import { plural } from '../../../core/plural.ts'
import { DOT_NAME } from '../../abilities/dots.ts'
import { statText } from '../../changes.ts'
import { DMG_OF, pct } from '../../formats.ts'

export interface FoeSkillInfo {
  name: string
  tag: string
  text: string
  /** What the battle says before the move; empty when it says nothing. */
  warn: string
}

/** Whom a move reaches, by its kind. */
const TAG: Readonly<Record<string, string | undefined>> = {
  single: 'Один герой',
  blast: 'Герой и соседи',
  all: 'Весь отряд',
  summon: 'Подмога',
  charge: 'Подготовка',
  lock: 'Прицел',
  rally: 'Приказ',
  self: 'На себя',
}

const WHO: Readonly<Record<string, string | undefined>> = {
  single: 'герою',
  blast: 'герою и его соседям',
  all: 'всему отряду',
}

/** How hard a blow is, by its multiplier. */
function strength(m: number): string {
  if (m < 0.7) return 'слабый '
  if (m < 1.4) return ''
  return m < 2.2 ? 'сильный ' : 'сокрушительный '
}

const turnsOf = (n = 1): string => `${n} ${plural(n, 'ход', 'хода', 'ходов')}`

/** A status that a move leaves; one that may fail says how likely it is. */
const leaves = (status: string, { chance = 1, turns }: EnemyEffect): string =>
  chance < 1
    ? `Накладывает «${status}» на ${turnsOf(turns)} с шансом ${pct(chance)}.`
    : `Накладывает «${status}» на ${turnsOf(turns)}.`

/** Moves of a kind that only some foes have. Those add their rows. */
export const OWN_MOVES: Record<string, { tag: string; text(skill: EnemySkill): string } | undefined> = {}

/** By kind of effect. Foes with rules of their own add rows. */
export const FOE_FX: Record<string, ((effect: EnemyEffect, skill: EnemySkill) => string) | undefined> = {
  freeze: ({ chance = 1 }) => (chance < 1 ? `Замораживает цель с шансом ${pct(chance)}.` : 'Замораживает цель.'),
  dot: (effect) => leaves(DOT_NAME[effect.type as DotType], effect),
  debuff: (effect, { n }) => [leaves(effect.name ?? n, effect), statText(effect.s ?? '', effect.v ?? 0)].join(' ').trim(),
  delay: ({ v = 0 }) => `Отодвигает ход цели на ${pct(v)}.`,
  swallow: () => 'Проглатывает героя.',
  shieldSelf: ({ m = 0 }) => `Закрывается щитом: ${pct(m)} своих макс. HP.`,
}

export const foeTag = ({ t, splash }: EnemySkill): string =>
  TAG[t === 'single' && splash ? 'blast' : t] ?? OWN_MOVES[t]?.tag ?? 'Особое'

function attack(skill: EnemySkill): string {
  const { t, m = 1, e = 'phys' } = skill
  const own = OWN_MOVES[t]
  if (own) return own.text(skill)
  const who = WHO[t]
  return who ? `Наносит ${strength(m)}${DMG_OF[e].is} урон ${who}.` : ''
}

function special({ t, summon, max }: EnemySkill): string {
  if (t === 'lock') return 'Выбирает цель для следующего удара.'
  if (t === 'charge') return 'Заряжает удар.'
  if (t === 'rally') return 'Все враги получают «Приказ»: сила атаки +20% на 2 хода, остальные ходят на 20% раньше.'
  if (t !== 'summon' || !summon) return ''
  const names = [...new Set(summon)].map((id) => ENEMIES[id]?.name ?? id)
  return `Призывает: ${names.join(', ')}.${max ? ` Не больше ${max} на поле.` : ''}`
}

export function foeSkill(skill: EnemySkill, foe: EnemyDef): FoeSkillInfo {
  const { n, t, splash, lockBonus, countsFruit, fx = [], next, self, text = '' } = skill
  const then = next === undefined ? undefined : foe.skills[next]
  const sentences = [
    attack(skill),
    special(skill),
    splash && 'Соседние цели тоже получают урон.',
    lockBonus && 'По выбранной цели урон выше.',
    countsFruit && 'Удар сильнее на 25% за каждую плодовую ветвь на поле.',
    ...fx.map((effect) => FOE_FX[effect.k]?.(effect, skill)),
    then && `${t === 'lock' || t === 'charge' ? 'Следующим ходом' : 'Затем'}: ${then.n}.`,
    self === 'die' && 'После удара погибает сам.',
  ].filter(Boolean)
  if (!sentences.length) sentences.push(t === 'self' ? 'Действует на себя.' : 'Особое действие.')
  return { name: n, tag: foeTag(skill), text: sentences.join(' '), warn: text }
}
