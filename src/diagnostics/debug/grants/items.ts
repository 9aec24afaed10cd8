// Grants items and currencies, and sets the account level.
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import type { DebugForm, DebugNote } from '../../../shell/debug/form.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { TL_MAX } from '../../../world/levels.ts'
import { grobraxLevel, setGrobraxLevel } from '../../../world/rewards/experience.ts'
import { type DebugMenuState, RAR_TXT, stride, turn } from '../state.ts'
import { chosen, isMoney, itemIds, itemOf } from './lists.ts'

/**
 * Builds the page for items, currencies and the account level. The chosen id decides which list of
 * amounts applies, and `it.q` is an index into that list, not an amount. The row steps write to
 * `it`, while the actions use the id, amount and level read when the form was built, so it must be
 * rebuilt after a step.
 */
const QTY: Readonly<Record<string, readonly number[] | undefined>> = {
  jade: [160, 1600, 16000, 160000],
  credits: [1000, 10000, 100000, 1000000],
  pass: [1, 10, 100],
  spass: [1, 10, 100],
}
const QTY_ITEM = [1, 5, 10, 50, 99]

export function itemForm(ui: UI, game: Game, { it }: DebugMenuState, note: DebugNote): DebugForm {
  const ids = itemIds()
  const id = chosen(ids, it)
  const { name, rar } = itemOf(id)
  const amounts = QTY[id] ?? QTY_ITEM
  const last = amounts.length - 1
  // `it.q` outlives a change of item and the lists differ in length. Index 4 means 99 of an
  // ordinary item, but for jade it is capped to 3, which gives 160000.
  const amount = amounts[Math.min(it.q, last)]
  const level = it.tl ?? grobraxLevel(game)
  return {
    rows: [
      {
        label: 'Предмет',
        value: name,
        col: RAR_TXT[rar ?? 0],
        step: (by) => {
          it.i = turn(it.i, by, ids.length)
        },
      },
      {
        label: 'Количество',
        value: fmt(amount),
        step: (by) => {
          // Steps from the capped index: a stored 4 on jade goes down to 2. Without the inner cap
          // it would go to 3 and the row would not change.
          it.q = clamp(Math.min(it.q, last) + by, 0, last)
        },
      },
      {
        label: 'Ур. Rarorezo',
        value: String(level),
        step: (by) => {
          it.tl = clamp(level + by * stride(ui, 10), 1, TL_MAX)
        },
      },
    ],
    acts: [
      {
        label: 'Выдать',
        icon: 'bag',
        fn: () => {
          // `pass` and `spass` have their own amounts but are not money, so they go under `items`.
          game.give(isMoney(id) ? { [id]: amount } : { items: { [id]: amount } })
          note(`${inLang(name)} +${fmt(amount)}`)
        },
      },
      {
        label: 'Уровень Rarorezo',
        icon: 'guide',
        fn: () => {
          const now = setGrobraxLevel(game, level)
          note(t(`уровень Rarorezo ${now}`, `Rarorezo level ${now}`), 'levelup')
        },
      },
    ],
  }
}
