// How a combo attack is told.
import type { AbilityEffect, EffectKinds } from '../../../../core/content/abilities.ts'
import { FUSIONS, type FusionDef } from '../../../../core/content/fusions.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../../core/elements.ts'
import { buffName, inLang, t } from '../../../../core/language.ts'
import { plural } from '../../../../core/plural.ts'
import type { Game } from '../../../../world/game.ts'
import { SKILLS_INFO } from './entries.ts'
import { closed, dotName, englishTurns, given, plusDefence, plusFlat, shares, statChange } from './sentences.ts'
import { HERO_KITS, standingOf } from './standing.ts'
import { ELEM_ADJ, fmtPct, LEVELLESS, paragraphs, type SkillForm, TARGET_TAGS } from './tables.ts'

/** The player's hero needs no battle to know these. */
const ALWAYS_KNOWN = ['f_photo', 'f_voshyr']

/** Each with the member that it was found under. The player's hero has those of both Paths, the shown one's first. */
export function fusionsOf(kitId: string): { id: string; member: string }[] {
  // The set drops the repeated id but keeps its first place: for the second of two Paths, the
  // order becomes second, first.
  const kits = HERO_KITS.includes(kitId) ? new Set([kitId, ...HERO_KITS]) : [kitId]
  const found = new Map<string, string>()
  for (const member of kits) {
    // The first member to find a fusion keeps it, so one that both Paths share is listed once,
    // under the Path shown. The map keeps the order of finding, which puts that Path's fusions in
    // front.
    for (const [id, { members }] of Object.entries(FUSIONS)) if (members.includes(member) && !found.has(id)) found.set(id, member)
  }
  return [...found].map(([id, member]) => ({ id, member }))
}

/**
 * An id without a hero is shown as it stands, so a missing entry does not break the text.
 */
const nameOf = (id: string): string => CHARS[id]?.name ?? id
/**
 * Effects without a duration are told as lasting 2 turns. The full stop is included, so this must
 * close its sentence.
 */
const lasting = (turns = 2): string => t(`на ${turns} ${plural(turns, 'ход', 'хода', 'ходов')}.`, `for ${englishTurns(turns)}.`)
/**
 * The sign is dropped because the words around it already say raise or lower: −0.3 is told as 30%.
 * `usual` steps in only for a missing value, not for a zero.
 */
const share = (value: AbilityEffect['v'], usual = 0): string => fmtPct(Math.abs(Number(value ?? usual)))

/** The member whose stats an effect takes. */
interface Source {
  name: string
  /**
   * Scales the flat part of a shield or a heal.
   */
  lvl: number
}

/**
 * Keyed by effect kind and deliberately partial: a kind with no entry here adds no sentence to the
 * form.
 */
const SENTENCES: { [K in keyof EffectKinds]?: (effect: AbilityEffect, by: Source, fusion: FusionDef) => string } = {
  dmg({ m, hpM, e, plusDef, anyTough, tough }, { name }, { target }) {
    const damage = e ? ELEM_ADJ[e] : inLang('урон')
    const whom = target === 'all' ? t('всем противникам', 'all enemies') : t('выбранной цели', 'a single target')
    // With a share of ATK or HP, that share leads and the DEF part follows the member's name. When
    // damage comes from DEF alone, DEF becomes the main share and nothing follows; otherwise the
    // sentence would open with an empty amount.
    const [main, rest] = m || hpM ? [shares(m, hpM), plusDefence(plusDef)] : [shares(0, 0, plusDef), '']
    return [
      t(
        `Наносит ${whom} ${damage} в размере ${main} (${name})${rest}`,
        `Deals ${damage} equal to ${main} (${name})${rest} to ${whom}`,
      ),
      anyTough ? t(' по любой стойкости', ' against any Toughness') : '',
      given(tough, (n) => t(` (урон стойкости: ${n})`, ` (Toughness DMG: ${n})`)),
      '.',
    ].join('')
  },
  shield: ({ m, flat, turns }, { name, lvl }) =>
    `${t(`Укрывает весь отряд Щитом прочностью ${share(m)} от защиты`, `Covers the whole party with a Shield of ${share(m)} of DEF`)} (${name})${plusFlat(flat, lvl)} ${lasting(turns)}`,
  heal: ({ m, flat }, { name, lvl }) =>
    closed(
      `${t(`Исцеляет всех союзников на ${share(m)} от макс. HP`, `Heals all allies by ${share(m)} of Max HP`)} (${name})${plusFlat(flat, lvl)}`,
    ),
  freeze: ({ chance }) =>
    t(
      `Имеет базовый шанс ${share(chance, 0.5)} наложить на поражённых врагов статус Заморозка на 1 ход.`,
      `${share(chance, 0.5)} base chance to Freeze struck enemies for 1 turn.`,
    ),
  delay: ({ v }) => `${t('Задерживает действия всех противников на', 'Delays the actions of all enemies by')} ${share(v, 0.3)}.`,
  // The two cases have different fallbacks: a missing value reads as 0% for the whole party, but
  // as a full 100% for a single member.
  advance: ({ v, who }) =>
    who === 'allies'
      ? `${t('Продвигает действие всего отряда на', 'Advances the action of the whole party by')} ${share(v)}.`
      : `${t('Продвигает действие участника на', 'Advances the action of a member by')} ${share(v, 1)}.`,
  // Whoever begins the attack keeps what names nobody else.
  energy: ({ v, who }, _by, { members }) =>
    who === 'allies'
      ? t(`Восстанавливает всем союзникам по ${v} ед. энергии.`, `Restores ${v} Energy to all allies.`)
      : t(`Восстанавливает ${nameOf(members[0])} ${v} ед. энергии.`, `Restores ${v} Energy to ${nameOf(members[0])}.`),
  dot: (effect) => `${t('Накладывает статус', 'Inflicts')} ${dotName(effect)} (${share(effect.m)}) ${lasting(effect.turns)}`,
  buff: (effect) =>
    `${t(`Повышает характеристику (${statChange(effect)}) всем союзникам`, `Raises a stat (${statChange(effect)}) of all allies`)} ${lasting(effect.turns)}`,
  debuff: ({ name = 'Ослабление', v, turns }) =>
    `${t('Ослабляет всех противников', 'Weakens all enemies')} (${buffName(name)}: −${share(v)}) ${lasting(turns)}`,
}

/**
 * Four or more members count as a quartet, and anything below three as a duo.
 */
function kindOf({ members }: FusionDef): string {
  if (members.length >= 4) return t('Четверная техника', 'Quartet technique')
  return members.length === 3 ? t('Тройная техника', 'Trio technique') : t('Парная техника', 'Duo technique')
}

/**
 * Needs no game: without one the fusion is told as known, and the members' levels come from
 * whatever `standingOf` gives for an undefined game.
 */
export function buildFusionForm(g: Game | undefined, kitId: string, fId: string, f: FusionDef): SkillForm {
  const names = f.members.map(nameOf)
  const team = names.join(' + ')
  const sentences = f.fx.flatMap((effect) => {
    // Unless the effect names a member in `statOf`, the first member's name and level are used.
    // Reordering `members` would therefore change the numbers told.
    const id = effect.statOf ?? f.members[0]
    // The empty array makes `flatMap` skip kinds without a sentence, so no stray blanks reach the
    // joined text.
    return SENTENCES[effect.k]?.(effect, { name: nameOf(id), lvl: standingOf(g, id, id).lvl }, f) ?? []
  })
  // One entry for each damaging effect that has toughness, joined later with ' + '. Adding a
  // string, even an empty one, turns the number into text, so a 20 without an element becomes
  // '20'.
  const toughness = f.fx.flatMap(({ k, tough, e }) =>
    k === 'dmg' && tough ? tough + (e ? ` (${ELEMENTS[e].name.toLowerCase()})` : '') : [],
  )
  // Looked up under the hero shown, so each member of a fusion can have its own account of the
  // same attack.
  const choreo =
    SKILLS_INFO[kitId]?.fusions?.[fId]?.choreo ??
    t(
      `Совместная техника слияния, которую проводят ${names.join(' и ')}, объединяя свои стихии в синхронном натиске.`,
      `A Fusion in which ${names.join(' and ')} join their elements in one synchronous rush.`,
    )
  const status =
    !g || ALWAYS_KNOWN.includes(fId) || g.state.bank.fusions.includes(fId)
      ? t(
          'Статус в Архиве: изучено (применяется клавишей R в бою, когда все участники живы и готовы к действию).',
          'Archive: known (key R in battle, while all members are alive and ready to act).',
        )
      : t(
          `Статус в Архиве: ещё не применялось в бою. Возьмите в отряд участников (${team}) и нажмите R в свой ход!`,
          `Archive: not used in battle yet. Take the members (${team}) into the party and press R on your turn!`,
        )
  // The rules' own text stands in for the sentences when no effect has one. In `short` its final
  // full stop is cut, because the team in brackets comes before a new one, and `trimEnd` removes
  // the space left when there is no first sentence.
  return {
    ...LEVELLESS,
    subId: fId,
    pill: f.name,
    title: f.name,
    badge: t('Слияния · ', 'Fusions · ') + kindOf(f),
    tag: `${kindOf(f)} · ${TARGET_TAGS[f.target]}`,
    stats: [
      ['Участники', team],
      ['Применение', 'Клавиша R в бою'],
      ['Урон стойкости', toughness.join(' + ') || 'Особый эффект'],
    ],
    full: paragraphs(choreo, sentences.join(' ') || f.text, status),
    short: `${f.text.replace(/\.$/, '')} (${team}). ${sentences[0] ?? ''}`.trimEnd(),
  }
}

/**
 * A single object shared by whoever shows it: copy it before changing anything in it.
 */
export const NO_FUSION: SkillForm = {
  ...LEVELLESS,
  subId: 'none',
  pill: 'Нет слияний',
  badge: 'Слияния',
  title: 'Командные слияния',
  tag: 'Командная механика',
  stats: [['Статус', 'Индивидуальный боец']],
  full: 'У этого персонажа пока нет парных техник Слияния в текущей версии Архива.',
  short: 'Парных техник Слияния нет.',
}
