// The Glaiklor Path in the HUD: the humour counter, the hit on a hero's card, the humour that a skill gives, Plolok's icon.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { extend } from '../../../core/extend.ts'
import { C } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import type { Battle } from '../../battle.ts'
import { isGlaiklor, PINK } from '../../glaiklor/formulas.ts'
import type { BattleUnit } from '../../unit.ts'
import { mulText } from './view.ts'

const hud = extend(UI, {
  punchShown: (battle: Battle): boolean => !!battle.el || battle.allies.some(isGlaiklor),

  /** Beside the skill points, whose panel begins at (x, y). A click explains it. */
  drawPunch(c: Context, battle: Battle, x: number, y: number): void {
    const { bt } = this
    if (!bt || !this.punchShown(battle)) return
    const punch = bt.el?.seen ? bt.el.punch : battle.punchOf()
    const size = 18 + Math.round(10 * (bt.el?.bump ?? 0))
    Gfx.plolokMask(c, 'punch', x + 105 - size / 2, y + 7 - size / 2, size)
    const count = String(punch)
    this.text(count, x + 117, y - 3, { size: 16, bold: true, serif: true, col: PINK })
    this.text(mulText(punch), x + 117, y + 14, { size: 8, bold: true, col: '#ffd0f0' })
    // In a blessing run the orb of its Path stands there.
    if (!battle.quov) this.text('юмор', x + 120 + this.measure(count, 16, true, true), y + 3, { size: 8, col: C.sub })
    this.hit(x + 96, y - 2, 44, 24, () => {
      if (bt.elHelp) return
      bt.elHelp = { page: 0 }
      this.sfx('confirm')
    })
  },

  /** The hit that a hero of the Path holds, on the card with its corner at (x, y). Answers where the tags begin. */
  glaiklorCard(c: Context, u: BattleUnit, x: number, y: number, tx: number): number {
    if (!isGlaiklor(u)) return tx
    const held = this.bt?.el?.banger.get(u) ?? (this.game?.battle ?? this.lastBattle)?.bangerOf(u) ?? 0
    const text = `Хит ${held}`
    Gfx.plolokMask(c, 'stat', x + 6, y + 87, 11)
    this.text(text, x + 19, y + 88, { size: 9, bold: true, col: held > 0 ? PINK : C.dim })
    return x + 24 + this.measure(text, 9, true)
  },

  skillPunchTag(u: BattleUnit, row: number, x: number, y: number, w: number): void {
    const punch = isGlaiklor(u) && u.kit.skills?.[row]?.punch
    if (punch) this.text(`+${punch}`, x + w - 6, y, { size: 9, bold: true, align: 'right', col: PINK })
  },

  plolokIcon(c: Context, x: number, y: number, size: number): void {
    const fill = c.createLinearGradient(0, y, 0, y + size)
    fill.addColorStop(0, '#ff7ad0')
    fill.addColorStop(1, '#4a1a6a')
    c.fillStyle = fill
    c.fillRect(x, y, size, size)
    Gfx.plolokMask(c, 'plolok', x + 0.08 * size, y + 0.06 * size, 0.84 * size)
  },
})

type Hud = typeof hud
declare module '../../../shell/ui.ts' {
  interface UI extends Hud {}
}
