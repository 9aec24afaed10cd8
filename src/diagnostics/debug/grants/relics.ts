// Grants relics, each stat of which is chosen.
import { RELIC_SETS, RELIC_SLOTS } from '../../../core/content/relics.ts'
import { STAT_NAMES, type StatKey } from '../../../core/content/stats.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import type { DebugForm, DebugNote, DebugRow } from '../../../shell/debug/form.ts'
import type { UI } from '../../../shell/ui.ts'
import { fmtStat } from '../../../shell/widgets/stat-lines.ts'
import type { Game } from '../../../world/game.ts'
import { relicMain, relicSub } from '../../../world/roster/relic-rolls.ts'
import { debugRelic } from '../../../world/shops/debug-grants.ts'
import { type DebugMenuState, type RelicChoice, setColour, stride, turn } from '../state.ts'
import { chooseMain, chooseSet, chooseSlot, nextSub, SET_IDS, setSlots } from './relic-rules.ts'
import { openDebugSets } from './set-chooser.ts'

/**
 * Builds the relic page and the stat texts of the relic being described. The choice lives in `rl`,
 * where set, slot and roll are indexes and the stats are keys. Set, slot and main stat are changed
 * through the relic rules, which also correct the fields that depend on them; writing those fields
 * directly could leave a combination the slot doesn't allow. `rl.roll` points into `ROLLS`, whose
 * factor `k` scales the sub-stats but not the main stat.
 */
export const ROLLS = [
  { label: 'Минимальные', k: 0.8 },
  { label: 'Средние', k: 1 },
  { label: 'Максимальные', k: 1.2 },
]

const statText = (stat: StatKey, value: number): string => `${inLang(STAT_NAMES[stat])} ${fmtStat(stat, value)}`

export const mainText = ({ main, lvl }: RelicChoice): string => statText(main, relicMain(main, lvl))

/**
 * The third argument follows the level but is at least 1: level 0 gives 1, level 5 gives 15 and
 * level 15 gives 45.
 */
export const subText = ({ lvl, roll }: RelicChoice, sub: StatKey): string =>
  statText(sub, relicSub(sub, lvl, Math.max(1, 3 * lvl), ROLLS[roll].k))

export function relicForm(ui: UI, game: Game, state: DebugMenuState, note: DebugNote): DebugForm {
  const { rl } = state
  const set = SET_IDS[rl.set]
  const { name } = RELIC_SETS[set]
  const slots = setSlots(set)
  const slot = RELIC_SLOTS[rl.slot]
  const subRow = (sub: StatKey | '', i: number): DebugRow => ({
    label: t(`Доп. ${i + 1}`, `Sub ${i + 1}`),
    value: sub ? subText(rl, sub) : '—',
    col: sub ? C.cream : C.dim,
    step: (by) => {
      // The position `i` lets `nextSub` ignore this row's own entry when it looks for stats
      // already taken.
      rl.subs[i] = nextSub(rl, i, by)
    },
  })
  const grant = (): void => {
    // Empty sub-stats are dropped, and the roll is sent as its factor: index 2 goes out as 1.2.
    const wish = { set, slot: slot.key, main: rl.main, subs: rl.subs.filter(Boolean), lvl: rl.lvl, roll: ROLLS[rl.roll].k }
    // A refusal leaves before `note`, so the log of the menu stays as it was and nothing is
    // reported as granted.
    if (!debugRelic(game, wish)) return ui.sfx('deny')
    const place = inLang(slot.name).toLowerCase()
    note(t(`реликвия «${name}», ${place} +${rl.lvl}`, `relic “${inLang(name)}”, ${place} +${rl.lvl}`))
  }
  return {
    rows: [
      {
        label: 'Комплект',
        value: name,
        col: setColour(set),
        step: (by) => chooseSet(rl, turn(rl.set, by, SET_IDS.length)),
        open: () => void openDebugSets(ui, state),
      },
      {
        label: 'Слот',
        value: slot.full ?? slot.name,
        // Steps through the slots of this set, while `rl.slot` counts in `RELIC_SLOTS`;
        // `chooseSlot` converts back. `indexOf` compares objects, so both lists must share the
        // same slot objects.
        step: (by) => chooseSlot(rl, slots[turn(slots.indexOf(slot), by, slots.length)]),
      },
      {
        label: 'Основная',
        value: mainText(rl),
        fixed: slot.mains.length < 2,
        step: (by) => chooseMain(rl, slot.mains[turn(slot.mains.indexOf(rl.main), by, slot.mains.length)]),
      },
      ...rl.subs.map(subRow),
      {
        label: 'Уровень',
        value: `+${rl.lvl}`,
        step: (by) => {
          // With a stride of 5, a step up from 12 stops at 15.
          rl.lvl = clamp(rl.lvl + by * stride(ui, 5), 0, 15)
        },
      },
      {
        label: 'Броски',
        value: ROLLS[rl.roll].label,
        step: (by) => {
          rl.roll = clamp(rl.roll + by, 0, ROLLS.length - 1)
        },
      },
    ],
    acts: [{ label: 'Выдать реликвию', icon: 'relic', fn: grant }],
  }
}
