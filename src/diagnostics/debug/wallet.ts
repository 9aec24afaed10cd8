// The three purses at the foot of the debug menu: a click fills them up.
import { rect } from '../../art/shapes.ts'
import { battleNote } from '../../battle/screen/apply-event.ts'
import { fmt } from '../../core/format.ts'
import { inLang, t } from '../../core/language.ts'
import { TUNING } from '../../core/tuning.ts'
import { C, W } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { powerInfo } from '../../world/rewards/stamina.ts'
import { debugPower } from '../../world/shops/debug-grants.ts'
import { type DebugMenuState, noteOn, stride } from './state.ts'

const BUTTON = 14
const GAP = 12

interface Purse {
  icon: string
  value: string
  col?: string
  /** Gives what was added. */
  grant(): number
  name: string
}

function pursesOf(ui: UI): Purse[] {
  const game = ui.game!
  const { state } = game
  const { cur, max } = powerInfo(game)
  const add = (kind: 'jade' | 'credits', n: number): number => {
    game.give({ [kind]: n })
    return n
  }
  return [
    {
      icon: 'jade',
      value: fmt(state.jade),
      name: 'Звёздный нефрит',
      grant: () => add('jade', TUNING.debugJade * stride(ui, 10)),
    },
    { icon: 'credits', value: fmt(state.credits), name: 'Кредиты', grant: () => add('credits', 100000 * stride(ui, 10)) },
    {
      icon: 'power',
      value: `${fmt(cur)}/${fmt(max)}`,
      col: cur > max ? C.gold : C.cream,
      name: 'Энергия освоения',
      grant: () => debugPower(game, stride(ui, 10) > 1),
    },
  ]
}

function fill(ui: UI, state: DebugMenuState, { name, grant }: Purse): void {
  const note = noteOn(ui, state)
  const added = grant()
  if (!added) {
    const top = fmt(TUNING.powerTop)
    return note(t(`энергия уже на пределе ${top}`, `the energy is at its limit of ${top} already`), 'deny')
  }
  const text = `${inLang(name)} +${fmt(added)}`
  note(stride(ui, 10) > 1 ? text : text + t(' · с Shift больше', ' · more with Shift'))
  battleNote(ui, inLang('Отладка: ') + text)
}

/** Ends at the right edge of the stage; gives the left edge. */
export function debugWallet(ui: UI, state: DebugMenuState, y: number): number {
  const c = ui.ctx
  let right = W - 14
  for (const purse of pursesOf(ui).reverse()) {
    const w = 22 + Math.ceil(ui.measure(purse.value, 11, true)) + BUTTON
    const x = right - w
    ui.money(x, y, purse.icon, purse.value, { col: purse.col })
    const [left, top] = [right - BUTTON, y - 1]
    rect(c, '#000', left, top, BUTTON, BUTTON)
    rect(c, '#2a3478', left + 1, top + 1, BUTTON - 2, BUTTON - 2)
    rect(c, C.brassHi, left + 3, top + 6, 8, 2)
    rect(c, C.brassHi, left + 6, top + 3, 2, 8)
    ui.hit(x, y - 4, w, 22, () => fill(ui, state, purse))
    right = x - GAP
  }
  return right + GAP
}
