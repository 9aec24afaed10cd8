// One form of an ability at a level: its written text where it has one, else what its effects tell.
import type { AbilityDef } from '../../../../core/content/abilities.ts'
import type { CharDef } from '../../../../core/content/heroes.ts'
import { PATHS } from '../../../../core/elements.ts'
import { t } from '../../../../core/language.ts'
import { traceEidUp, traceKitRatio, traceRatio, traceScaleAb, WRITTEN_FOR } from '../../../../core/trace-levels.ts'
import { growFlats, traceScaleText } from '../../../../core/trace-texts.ts'
import type { Game } from '../../../../world/game.ts'
import { costRows, type SkillInfoSpec, type SkillText, type SkillTextCtx } from './entries.ts'
import { autoExtrasFor, formatExtras } from './extras.ts'
import { autoAbDescription } from './sentences.ts'
import type { Standing } from './standing.ts'
import { type AbilityKind, fmtPct, paragraphs, SKILL_CATS, type SkillForm, type StatRow } from './tables.ts'
import { classifyAbTag, toughTextFor } from './tags.ts'

/** Whose abilities are told. */
export interface Shown {
  /**
   * Without a game, `fill` hands each text back unchanged, so its placeholders stay as they were
   * written.
   */
  g: Game | undefined
  charKey: string
  kitId: string
  kit: CharDef
  standing: Standing
  /** A level to show in the place of the hero's own. */
  preview: number | null
}

/** What an attack takes whose blows follow rules of the hero's own. */
const USUAL_TOUGH = { basic: '10', enhanced: '20', skill: '', ult: '' }

/**
 * Rows for an entry that writes no `stats`. `own` replaces the toughness worked out from the
 * effects even when it is an empty string, because `??` gives way only to null and undefined; an
 * empty result then drops the row.
 */
function defaultStats(ctx: SkillTextCtx, own?: string): StatRow[] {
  const { kind, ab, lv, talentMul } = ctx
  if (kind === 'tech') {
    return [
      ['Затраты очков техники', '1'],
      ['Применение', t(`Перед боем (клавиша ${SKILL_CATS.tech.key})`, `Before battle (key ${SKILL_CATS.tech.key})`)],
    ]
  }
  if (kind === 'talent') {
    return [
      ['Тип механики', 'Пассивный талант'],
      ['Масштабирование', `${t('Ур. Следа', 'Trace Lv.')} ${lv} (${fmtPct(talentMul)})`],
    ]
  }
  // `||` lets an empty text from `toughTextFor` fall through to the usual value: '10' for a basic
  // attack, '20' for an enhanced one. For a skill or an ultimate the usual value is empty too, so
  // no toughness row is made.
  const tough = own ?? (toughTextFor(ab, kind) || USUAL_TOUGH[kind])
  const toughness: StatRow[] = tough ? [['Урон стойкости', tough]] : []
  if (kind === 'ult') return [...(ctx.kit.energy ? costRows(ctx) : []), ...toughness]
  // An ability that keeps the turn shows no energy row, nor does a hero without energy. Otherwise
  // a skill without a number of its own tells +30 and an attack +20, while a written 0 is kept and
  // shown as +0.
  const energy: StatRow[] =
    ctx.kit.energy && !ab.keepTurn
      ? [[t('Восстановление энергии', 'Energy gained'), `+${ab.energy ?? (kind === 'skill' ? 30 : 20)}`]]
      : []
  // By now techniques, talents and ultimates have returned, so `typeof kind` is narrowed to the
  // three kinds left, and the compiler asks for a row for each.
  const usual: Record<typeof kind, StatRow> = {
    basic: ['Очки навыков', '+1'],
    enhanced: ['Очки навыков', '+1 (усиленная атака)'],
    skill: ['Затраты', ab.noSp ? 'Расходует HP' : '1 очко навыков'],
  }
  return [ab.price ? ['Затраты', ab.price] : usual[kind], ...energy, ...toughness]
}

/**
 * In the technique and talent branches, `short` is the telling part of `full` without the lead, so
 * both texts carry the same numbers.
 */
function defaultTexts({ kind, kitId, kit, ab, lv, charLvl, talentMul }: SkillTextCtx): { full: string; short: string } {
  if (kind === 'tech') {
    const lead = t(
      `Перед началом столкновения ${kit.name} задействует полевую технику «${ab.name}».`,
      `Before the fight ${kit.name} uses the field technique "${ab.name}".`,
    )
    // A technique has no Trace level: its flat numbers grow with the hero's level alone.
    const does = growFlats(kit.tech.text, charLvl)
    return { full: paragraphs(lead, does), short: does }
  }
  if (kind !== 'talent') return autoAbDescription(kit, kind, ab, charLvl)
  const short = traceScaleText(kitId, 'talent', lv, kit.talent, charLvl)
  const path = PATHS[kit.path].name
  const lead = t(
    `${kit.name} раскрывает врождённый дар Пути ${path}.`,
    `${kit.name} reveals an inborn gift of the Path of ${path}.`,
  )
  const growth = t(
    `Эффективность таланта растёт с уровнем Следа (множитель на ур. ${lv} составляет ${fmtPct(talentMul)}).`,
    `The Talent grows with its Trace level (the multiplier at Lv. ${lv} is ${fmtPct(talentMul)}).`,
  )
  return { full: paragraphs(lead, short, growth), short }
}

/**
 * A `short` without a `full` is ignored, since the automatic texts come as a pair. Functions are
 * called with `ctx`, so they are told at the level shown.
 */
function textsOf({ full, short }: SkillInfoSpec, ctx: SkillTextCtx): { full: string; short: string } {
  if (!full) return defaultTexts(ctx)
  const write = (text: SkillText): string => (typeof text === 'string' ? text : text(ctx))
  const whole = write(full)
  // Paragraphs are parted by a blank line, so 'a\n\nb\n\nc' gives 'b'. A text of a single
  // paragraph has no second part and serves whole.
  return { full: whole, short: short ? write(short) : (whole.split('\n\n')[1] ?? whole) }
}

/**
 * Picks the level first, scales the ability to it, and only then asks for texts and rows, because
 * both read the scaled `ab` from `ctx`. What `spec` holds wins over what is worked out.
 */
export function buildAbilityForm(
  shown: Shown,
  kind: AbilityKind,
  written: AbilityDef,
  spec: SkillInfoSpec = {},
  pill?: string,
): SkillForm {
  const { g, charKey, kitId, kit, standing, preview } = shown
  const node = kind === 'enhanced' ? 'basic' : kind
  // An enhanced attack has no level of its own and takes that of the basic one. A technique has
  // none at all, which leaves `traced` undefined and fixes it at level 1 with nothing added by
  // eidolons.
  const traced = node === 'tech' ? undefined : node
  const baseLv = traced ? standing.tr[traced] : 1
  const up = traced ? traceEidUp(kitId, standing.eid)[traced] : 0
  // The preview changes only the level told. `baseLv` stays the hero's own, so a form can carry
  // both: with own level 4 and preview 9, `lv` is 9 and `baseLv` is 4.
  const lv = traced ? (preview ?? baseLv) : 1
  // The spread makes a new object, so the text put in here does not overwrite the one in
  // `written`.
  const ab = traced
    ? { ...traceScaleAb(written, traced, lv, kitId), text: traceScaleText(kitId, kind, lv, written.text, standing.lvl) }
    : written
  // Previewing a skill must not raise numbers that hang on the talent, so the previewed level
  // counts here only when the talent itself is told.
  const talentLv = kind === 'talent' ? lv : standing.tr.talent
  const talentMul = traceKitRatio(kitId, 'talent', talentLv) ?? traceRatio('talent', talentLv)
  const ctx: SkillTextCtx = { g, charKey, kitId, kit, kind, ab, lv, up, charLvl: standing.lvl, talentMul }

  // Filling comes last, so that placeholders in written texts, automatic texts and notes are all
  // replaced in the same way.
  const fill = (text: string): string => g?.fill(text) ?? text
  const { full, short } = textsOf(spec, ctx)
  // An empty list in `spec.extras` means no notes; only a missing one starts the search by
  // keywords.
  const extras = formatExtras(standing, kitId, spec.extras ?? autoExtrasFor(kitId, kind))
  return {
    subId: spec.subId ?? kind,
    pill: pill ?? ab.name,
    badge: spec.badge ?? SKILL_CATS[node].badge,
    title: spec.name ?? ab.name,
    tag: spec.tag ?? classifyAbTag(ab, kind, kit),
    ...{ lv, baseLv, up, maxLv: (traced ? WRITTEN_FOR[traced] : 1) + up },
    stats: spec.stats?.(ctx) ?? defaultStats(ctx, spec.tough?.()),
    full: fill(full),
    short: fill(short),
    extras: extras.map((extra) => ({ ...extra, text: fill(extra.text) })),
  }
}
