// How a combo attack is told.
import type { AbilityEffect } from '../../../../core/content/abilities.ts'
import { FUSIONS, type FusionDef } from '../../../../core/content/fusions.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../../core/elements.ts'
import { t } from '../../../../core/language.ts'
import type { Game } from '../../../../world/game.ts'
import { SKILLS_INFO } from './entries.ts'
import { besides, closed, type EffectTexts, effectText, inTurns, plusFlat, shares } from './sentences.ts'
import { HERO_KITS, standingOf } from './standing.ts'
import { ELEM_ADJ, fmtPct, LEVELLESS, paragraphs, type SkillForm, TARGET_TAGS } from './tables.ts'

/** The player's hero needs no battle to know these. */
const ALWAYS_KNOWN = ['f_photo', 'f_voshyr']

/** Each with the member that it was found under. The player's hero has those of both Paths, the shown one's first. */
export function fusionsOf(kitId: string): { id: string; member: string }[] {
  const kits = HERO_KITS.includes(kitId) ? new Set([kitId, ...HERO_KITS]) : [kitId]
  const found = new Map<string, string>()
  for (const member of kits) {
    for (const [id, { members }] of Object.entries(FUSIONS)) if (members.includes(member) && !found.has(id)) found.set(id, member)
  }
  return [...found].map(([id, member]) => ({ id, member }))
}

const nameOf = (id: string): string => CHARS[id]?.name ?? id
const share = (value: AbilityEffect['v'], usual = 0): string => fmtPct(Math.abs(Number(value ?? usual)))

/** Several heroes act, so the numbers name theirs. */
const SENTENCES: EffectTexts = {
  dmg(effect, { target, elem, by }) {
    const { m, e = elem, plusDef, hpM, tallyM, anyTough } = effect
    const whom = target === 'all' ? t('всем противникам', 'all enemies') : t('выбранной цели', 'a single target')
    const main = shares(m, hpM, plusDef, tallyM)
    return [
      t(
        `Наносит ${whom} ${ELEM_ADJ[e]} в размере ${main} (${by})${besides(effect)}`,
        `Deals ${ELEM_ADJ[e]} equal to ${main} (${by}) to ${whom}${besides(effect)}`,
      ),
      anyTough ? t(' по любой стойкости', ' against any Toughness') : '',
      '.',
    ].join('')
  },
  shield: ({ m, flat, turns = 2 }, { by, lvl }) =>
    t(
      `Укрывает весь отряд Щитом прочностью ${share(m)} от защиты (${by})${plusFlat(flat, lvl)} на ${inTurns(turns)}.`,
      `Covers the whole party with a Shield of ${share(m)} of DEF (${by})${plusFlat(flat, lvl)} for ${inTurns(turns)}.`,
    ),
  heal: ({ m, flat }, { by, lvl }) =>
    closed(
      t(`Исцеляет всех союзников на ${share(m)} от макс. HP`, `Heals all allies by ${share(m)} of Max HP`) +
        ` (${by})${plusFlat(flat, lvl)}`,
    ),
  freeze: ({ chance }) =>
    t(
      `Имеет базовый шанс ${share(chance, 1)} наложить на поражённых врагов статус Заморозка на 1 ход.`,
      `Freezes struck enemies for 1 turn (${share(chance, 1)} base chance).`,
    ),
  delay: ({ v }) => `${t('Задерживает действия всех противников на', 'Delays the actions of all enemies by')} ${share(v)}.`,
}

function kindOf({ members }: FusionDef): string {
  if (members.length >= 4) return t('Четверная техника', 'Quartet technique')
  return members.length === 3 ? t('Тройная техника', 'Trio technique') : t('Парная техника', 'Duo technique')
}

export function buildFusionForm(g: Game | undefined, kitId: string, fId: string, f: FusionDef): SkillForm {
  const names = f.members.map(nameOf)
  const team = names.join(' + ')
  const [first] = f.members
  const sentences = f.fx.flatMap((effect) => {
    const id = effect.statOf ?? first
    const { target } = f
    const teller = { target, by: nameOf(id), user: nameOf(first), elem: CHARS[id].elem, lvl: standingOf(g, id, id).lvl }
    return (SENTENCES[effect.k]?.(effect, teller) ?? effectText(effect, teller)) || []
  })
  const toughness = f.fx.flatMap(({ tough, statOf = first, e = CHARS[statOf].elem }) =>
    tough ? `${tough} (${ELEMENTS[e].name.toLowerCase()})` : [],
  )
  const choreo = SKILLS_INFO[kitId]?.fusions?.[fId]?.choreo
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
    full: paragraphs(...(choreo ? [choreo] : []), sentences.join(' '), status),
    short: `${f.text.replace(/\.$/, '')} (${team}).`,
  }
}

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
