// A kit's three commands and a hero's relic sets as rows for other screens.
import type { AbilityDef, TargetKind } from '../../core/content/abilities.ts'
import type { CharDef } from '../../core/content/heroes.ts'
import { RELIC_SETS } from '../../core/content/relics.ts'
import { inLang, t } from '../../core/language.ts'
import { traceScaleAb } from '../../core/trace-levels.ts'
import { growFlats, percent, traceScaleText } from '../../core/trace-texts.ts'
import type { StatBlock } from '../../world/battle-options.ts'
import { traceDescribeFx } from '../../world/growth/describe.ts'
import { setCondOn, setCounts } from '../../world/roster/stats.ts'
import { C } from '../constants.ts'
import type { UI } from '../ui.ts'
import { setBonusText } from './stat-lines.ts'

/**
 * Turns a hero's kit into three rows of text, and the relics a hero wears into rows of sets, for
 * other screens to draw. commandsOf() settles the order, key, kind and cost of the commands, and
 * abilityRows() adds what depends on the level. setRows() counts the worn pieces and describes
 * each set, with the state of its condition where a planar set has one. Texts are made in the
 * language of the moment, so rows kept over a change of language would be out of date.
 */
type Command = 'basic' | 'skill' | 'ult'

/** Stands for all the skills of a hero who chooses among several. */
interface SkillChoice {
  name: string
  text?: string
  /**
   * Declared as never so that `target` and `fx` can be read from either kind of ability without a
   * test; here they are absent.
   */
  target?: never
  fx?: never
}

/** Its texts are in the current language. */
export interface AbilityRow {
  id: Command
  /** The key in battle. */
  key: string
  kind: string
  ab: AbilityDef | SkillChoice
  /** The ability at the row's level. */
  shown: AbilityDef | SkillChoice
  name: string
  lv: number | null
  /** Levels that eidolons add. */
  up: number
  target: string
  desc: string
  /** What it costs or gives. */
  extra: string
  /** All of it as one text. */
  line: string
}

type ColouredLine = [text: string, col: string]

export interface SetRow {
  head: string
  col: string
  lines: ColouredLine[]
}

const PLANAR = '#d8c0ff'

/**
 * Functions and not texts, so that the language is asked for at each use and not once at loading.
 */
const TARGETS: Readonly<Record<TargetKind, () => string>> = {
  single: () => t('один враг', 'one enemy'),
  blast: () => inLang('цель и соседи'),
  all: () => inLang('все враги'),
  bounce: () => inLang('отскоки'),
  ally: () => t('союзник', 'one ally'),
  allies: () => inLang('весь отряд'),
  self: () => inLang('на себя'),
}

type Head = Pick<AbilityRow, 'id' | 'key' | 'kind' | 'ab' | 'extra'>

function commandsOf({ basic, skill, skills, skillText, ult, energy }: CharDef): Head[] {
  const kind = inLang('Навык')
  // Gives undefined for an ability without a price, and the ?? below then puts in the usual cost.
  const own = ({ price }: AbilityDef) => price && ` · ${inLang(price)}`
  const price = own(skill) ?? (skill.noSp ? inLang(' · тратит HP') : t(' · −1 очко', ' · −1 point'))
  const choice = skills && { name: skills.map(({ name }) => name).join(' / '), text: skillText }
  return [
    { id: 'basic', key: 'Q', kind: inLang('Атака'), ab: basic, extra: t(' · +1 очко', ' · +1 point') },
    { id: 'skill', key: 'E', ...(choice ? { kind: `${kind} ↑↓`, ab: choice, extra: '' } : { kind, ab: skill, extra: price }) },
    { id: 'ult', key: '1–4', kind: inLang('Абсолютная'), ab: ult, extra: own(ult) ?? t(' · энергия ', ' · Energy ') + energy },
  ]
}

/** How a hero stands to the condition of a planar set. */
function setCondLine(ui: UI, k: string, set: string, st: StatBlock): ColouredLine {
  const { s, v = 0 } = RELIC_SETS[set].cond ?? {}
  // Values are rounded down, so that nobody seems to reach a limit they miss: a crit rate of
  // 0.4996 becomes 0.499, not 0.5. The tiny addition makes up for floating point, where 0.1 + 0.7
  // gives 0.7999999999999999 and would drop to 0.799.
  const stands =
    s === 'spd'
      ? `${inLang('Скорость ')}${Math.floor(st.spd)} / ${v}`
      : `${inLang('Шанс крита ')}${percent(Math.floor((st.critR ?? 0) * 1000 + 1e-6) / 1000)} / ${Math.round(v * 100)}%`
  // The verdict comes from setCondOn(), not from the rounded numbers in the text.
  return ui.game && setCondOn(ui.game, k, set, st)
    ? [stands + t(': доп. эффект действует', ': extra effect is on'), C.ok]
    : [stands + t(': доп. эффект не действует', ': extra effect is off'), C.dim]
}

/** Without a level the abilities stand as they are written. */
export function abilityRows(
  kit: CharDef,
  kitId: string,
  lvOf?: (id: Command) => { lv: number; up: number } | null,
  heroLvl = 1,
): AbilityRow[] {
  return commandsOf(kit).map((command) => {
    const { id, kind, ab, extra } = command
    const level = lvOf?.(id)
    // A choice among skills has no `fx` and is shown unscaled, as is any ability without a level.
    const shown = level && ab.fx ? traceScaleAb(ab, id, level.lv, kitId) : ab
    const text = level ? traceScaleText(kitId, id, level.lv, ab.text, heroLvl) : growFlats(ab.text ?? '', heroLvl)
    const target = ab.target ? TARGETS[ab.target]() : ''
    const desc = text || traceDescribeFx(shown, heroLvl)
    // A written text stands without the target; a description made from the effects gets it in
    // front. `extra` brings its own separator.
    const line = (text ? [kind, text] : [kind, target, desc]).join(' · ') + extra
    return { ...command, shown, name: ab.name, lv: level?.lv ?? null, up: level?.up ?? 0, target, desc, line }
  })
}

export function setRows(ui: UI, k: string): SetRow[] {
  if (!ui.game) return []
  const st = ui.game.charStats(k)
  const worn = Object.entries(setCounts(ui.game, k))
  // A set counts from two pieces on. Single pieces share one row at the end, which is left out
  // when there are none.
  const paired = worn
    .filter(([, count]) => count >= 2)
    .map(([set, count]): SetRow => {
      const { name, planar, cond } = RELIC_SETS[set]
      const lines: ColouredLine[] = [[setBonusText(set, count), C.cream]]
      if (planar && cond) lines.push(setCondLine(ui, k, set, st))
      return { head: `${name} ×${count}`, col: planar ? PLANAR : C.ok, lines }
    })
  const lone = worn.filter(([, count]) => count < 2).map(([set]) => RELIC_SETS[set].name)
  if (!lone.length) return paired
  return [...paired, { head: t('Без пары', 'Unpaired'), col: C.cream, lines: [[lone.join(', '), C.dim]] }]
}
