// A foe's skills and habits in words, in the language of the game.
import { DOT_NAME } from '../../battle/abilities/dots.ts'
import { ENEMIES, type EnemyDef, type EnemyEffect, type EnemySkill } from '../../core/content/foes.ts'
import { ELEMENTS } from '../../core/elements.ts'
import { inLang, t } from '../../core/language.ts'
import { plural } from '../../core/plural.ts'
import { shortOf } from './foes.ts'

/** Whom a skill is aimed at. */
export const TARGET: Readonly<Record<string, string>> = {
  single: 'одна цель',
  blast: 'цель и соседи',
  all: 'все',
  self: 'на себя',
  lock: 'захват цели',
  rally: 'приказ: атака +20%',
  charge: 'заряд',
  summon: 'призыв',
  havoc: 'опустошение',
}

/**
 * Russian writes a decimal comma and English a point, so 1.5 becomes ×1,5 or ×1.5.
 */
export const mulText = (n: number): string => t(`×${n}`.replace('.', ','), `×${n}`)
export const pct = (share: number): string => `${Math.round(100 * share)}%`

/** A name inside a sentence. */
const lower = (name = ''): string => inLang(name).toLowerCase()

/**
 * An effect without a chance counts as certain and shows 100%. A kind that has no words here gives
 * an empty string, which skillText filters out.
 */
export function fxText({ k, chance = 1, type, m = 0, name }: EnemyEffect): string {
  switch (k) {
    case 'freeze':
      return `${inLang('заморозка')} ${pct(chance)}`
    case 'dot':
      return `${lower(type && DOT_NAME[type])} ${pct(chance)}`
    case 'debuff':
      return `${lower(name)} ${pct(chance)}`
    case 'shieldSelf':
      // In an effect `m` is a share, so 0.2 reads 20%, whereas the `m` of a skill is a multiplier
      // and goes through mulText.
      return `${inLang('щит')} ${pct(m)} HP`
    case 'delay':
      return inLang('задержка')
    case 'spDrain':
      return inLang('минус очко навыка')
    case 'healSelf':
      return `${inLang('лечение')} ${pct(m)}`
    case 'multiply':
      return inLang('размножение')
    case 'swallow':
      return inLang('проглатывает')
    default:
      return ''
  }
}

/**
 * The whole definition is needed because `next` is an index into the foe's own skills.
 */
export function skillText(skill: EnemySkill, { skills }: EnemyDef): string {
  const { n, t: target, m, e, splash, lockBonus, summon = [], next, fx = [], self } = skill
  // Parts that don't apply are empty strings and are dropped at the end. A foe summoned twice by
  // one skill is named once. `next` is compared with undefined because 0 is a valid index.
  const parts = [
    inLang(TARGET[target] ?? target),
    m ? mulText(m) : '',
    e ? inLang(ELEMENTS[e].short) : '',
    splash ? `${inLang('соседи')} ${mulText(splash)}` : '',
    lockBonus ? `${inLang('по цели захвата')} ${mulText(lockBonus)}` : '',
    [...new Set(summon)].map((id) => inLang(shortOf(ENEMIES[id]))).join(', '),
    next === undefined ? '' : `${inLang('затем')} ${inLang(skills[next].n)}`,
    ...fx.map(fxText),
    self === 'die' ? inLang('погибает сам') : '',
  ]
  return `${inLang(n)}: ${parts.filter(Boolean).join(', ')}`
}

/** In what order a foe uses its skills. */
export function orderText({ skills, pat }: EnemyDef): string {
  // A fixed pattern takes precedence over weights. Its entries are indices into `skills`, so one
  // skill may appear several times.
  if (pat?.length) return `${inLang('Порядок')}: ${pat.map((i) => inLang(skills[i].n)).join(' → ')} → ...`
  // A skill without a weight counts as 0 and is left out.
  const chosen = skills.filter(({ w = 0 }) => w > 0)
  // With fewer than two skills to choose from there is no order to describe.
  if (chosen.length < 2) return ''
  // On a tie the earlier skill stays: weights 2, 3, 3 name the second.
  const usual = chosen.reduce((best, skill) => (skill.w! > best.w! ? skill : best))
  return `${inLang('Случайно, чаще')}: ${inLang(usual.n)}`
}

/** What is different about a foe here, or surprising. */
export function notesOf({ proto, lifespan, flee, skills, phase2, havoc }: EnemyDef, yurmOnly: boolean): string[] {
  // The Russian noun follows the number, as in "Через 3 хода". The English half ends in "it"
  // because the caller adds the verb.
  const after = (n: number): string => t(`Через ${n} ${plural(n, 'ход', 'хода', 'ходов')}`, `After ${n} turns it`)
  const end = t('бой кончится итогом «Враг ушёл сам».', 'the battle ends as "Enemy Left".')
  // Sentences put together from pieces pick their language through `t` right away, while the fixed
  // Russian ones are translated on return.
  const notes = [
    proto ? 'В сюжете урон без Зибек не проходит. Здесь барьер снят, настройка в строке.' : '',
    lifespan ? `${after(lifespan)} ${t('рассыпается', 'falls apart')}: ${end}` : '',
    flee ? `${after(flee)} ${t('убегает', 'runs away')}: ${end}` : '',
    skills.some(({ self }) => self === 'die') ? 'Может взорваться сам.' : '',
    phase2 ? 'Вторая форма: в игре выходит второй волной Фахат. Смотрите вкладку «Встречи».' : '',
    havoc ? '«Опустошение» работает только рядом с врагом, который держит цель.' : '',
    yurmOnly ? 'Особые фазы работают только в Сискайм, здесь обычные навыки.' : '',
  ]
  return notes.filter(Boolean).map(inLang)
}
