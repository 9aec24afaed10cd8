// Grants light cones.
import { CONES } from '../../../core/content/cones.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import type { DebugForm, DebugNote } from '../../../shell/debug/form.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { debugCone } from '../../../world/shops/debug-grants.ts'
import { type DebugMenuState, RAR_TXT, stride, turn } from '../state.ts'
import { chosen, coneIds } from './lists.ts'

/**
 * Builds the cone page of the debug menu from the choices kept in `cn`. The index is first brought
 * into the range of the current list, and name, rarity and level are read from the result. The row
 * steps write to `cn` but don't refresh those values, so the form has to be built again after a
 * step for the rows and grants to agree.
 */
export function coneForm(ui: UI, game: Game, { cn }: DebugMenuState, note: DebugNote): DebugForm {
  const ids = coneIds(game)
  const id = chosen(ids, cn)
  const { name, rarity } = CONES[id]
  // An unset level counts as 80 until the level row is stepped.
  const lvl = cn.lvl ?? 80
  const grantOne = (): void => {
    debugCone(game, id, cn.sup, cn.n, lvl)
    const copies = cn.n > 1 ? ` ×${cn.n}` : ''
    note(t(`конус «${name}» S${cn.sup}${copies}`, `cone “${inLang(name)}” S${cn.sup}${copies}`))
  }
  const grantAll = (): void => {
    // One copy per cone, whatever `cn.n` says.
    for (const one of ids) debugCone(game, one, cn.sup, 1, lvl)
    note(t(`все конусы (${ids.length} шт.) S${cn.sup}`, `every cone (${ids.length}) S${cn.sup}`))
  }
  return {
    rows: [
      {
        label: 'Конус',
        value: name,
        col: RAR_TXT[rarity],
        step: (by) => {
          cn.i = turn(cn.i, by, ids.length)
        },
      },
      {
        label: 'Наложение',
        value: `S${cn.sup}`,
        step: (by) => {
          cn.sup = clamp(cn.sup + by, 1, 5)
        },
      },
      {
        label: 'Копий',
        value: `×${cn.n}`,
        step: (by) => {
          cn.n = clamp(cn.n + by, 1, 5)
        },
      },
      {
        label: 'Уровень',
        value: String(lvl),
        step: (by) => {
          // Starts from the resolved `lvl`, as `cn.lvl` may be unset. With a stride of 10, a step
          // down from the default 80 stores 70.
          cn.lvl = clamp(lvl + by * stride(ui, 10), 1, 80)
        },
      },
    ],
    acts: [
      { label: 'Выдать', icon: 'cones', fn: grantOne },
      { label: 'Все конусы', icon: 'cones', fn: grantAll },
    ],
  }
}
