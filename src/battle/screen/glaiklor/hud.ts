// The Glaiklor Path in the HUD: the humour counter, the hit on a hero's card, and the humour that a skill gives.
import { Gfx } from '../../../art/gfx.ts'
import { C } from '../../../shell/constants.ts'
import { isGlaiklor, PINK } from '../../glaiklor/formulas.ts'
import { bangerOf, punchOf } from '../../glaiklor/humour.ts'
import { onEveryScreen } from '../on-screen.ts'
import { openHelp } from './help.ts'
import { mulText } from './view.ts'

onEveryScreen({
  /** A click explains the counter. */
  points(ui, c, battle, x, y) {
    const { bt } = ui
    if (!bt || !(battle.glaiklor || battle.allies.some(isGlaiklor))) return
    const punch = bt.glaiklor?.seen ? bt.glaiklor.punch : punchOf(battle)
    const size = 18 + Math.round(10 * (bt.glaiklor?.bump ?? 0))
    Gfx.plolokMask(c, 'punch', x + 105 - size / 2, y + 7 - size / 2, size)
    const count = String(punch)
    ui.text(count, x + 117, y - 3, { size: 16, bold: true, serif: true, col: PINK })
    ui.text(mulText(punch), x + 117, y + 14, { size: 8, bold: true, col: '#ffd0f0' })
    if (!bt.kind?.gauge) ui.text('юмор', x + 120 + ui.measure(count, 16, true, true), y + 3, { size: 8, col: C.sub })
    ui.hit(x + 96, y - 2, 44, 24, () => {
      if (bt.page) return
      openHelp(bt)
      ui.sfx('confirm')
    })
    return y + 26
  },

  /** The hit that a hero of the Path holds. */
  anyCard(ui, c, u, x, y) {
    if (!isGlaiklor(u)) return
    const held = ui.bt?.glaiklor?.banger.get(u) ?? bangerOf(u)
    const text = `Хит ${held}`
    Gfx.plolokMask(c, 'stat', x + 6, y + 87, 11)
    ui.text(text, x + 19, y + 88, { size: 9, bold: true, col: held > 0 ? PINK : C.dim })
    return x + 24 + ui.measure(text, 9, true)
  },

  skillNote(u, skill) {
    const punch = isGlaiklor(u) && u.kit.skills?.[skill]?.punch
    return punch ? { text: `+${punch}`, col: PINK } : undefined
  },
})
