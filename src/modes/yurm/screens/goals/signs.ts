// What each task of the expected income is about, as a sign.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { bondOf } from '../../tables/bonds.ts'
import type { BondId, NodeKind } from '../../types.ts'
import { K } from '../kit/palette.ts'
import { yurmCoin, yurmCrown, yurmHeart, yurmNodeGlyph, yurmRankMark } from '../kit/widgets.ts'

/** A rank tier, a bond, a kind of node, or something of the board. */
type Sign = number | { bond: BondId } | NodeKind | 'star' | 'coin' | 'heart' | 'crown' | 'team'

/**
 * A number is a rank tier, an object names a bond, and a plain word is a board sign or a kind of
 * node. The record accepts any string as a key, so a task without an entry raises no type error:
 * its sign is undefined and falls through every test in taskSign to yurmNodeGlyph.
 */
const SIGNS: Readonly<Record<string, Sign>> = {
  ...{
    plane2: 'boss',
    plane3: 'boss',
    lvl: 'team',
    star3: 'star',
    purse: 'coin',
    row8: 'fight',
    clear: 'crown',
    healthy: 'heart',
  },
  ...{ quick: 'crown', quickHp: 'heart', quickRow: 'fight' },
  ...{ a2: 2, a4: 4, a6: 6, a7: 7, a8: 8 },
  ...{ echo: { bond: 'glusy' }, days: { bond: 'pugrigre' }, encore: { bond: 'tromito' }, forms: { bond: 'mabreska' } },
  ...{ dna: { bond: 'scholars' }, geo: { bond: 'brigevro' }, six: 'team', top: 'star' },
  ...{ encIV: 'enc', row12: 'fight', cheap: 'coin', clean: 'crown', a8row: 8 },
}
/**
 * The icons are centred for this size: 4 + 20 + 4 for a bond, 3 + 22 + 3 for the team. Those
 * numbers must move with it.
 */
const S = 28

export function taskSign(ui: UI, c: Context, task: string, x: number, y: number, done: boolean): void {
  const [sign, mx, my] = [SIGNS[task], x + S / 2, y + S / 2]
  rect(c, '#0a1030', x, y, S, S)
  ui.frameLine(x, y, S, S, done ? C.ok : '#3c4884')
  if (typeof sign === 'number') yurmRankMark(ui, sign, mx, my, 24)
  else if (typeof sign === 'object') Gfx.yurmBondIcon(c, sign.bond, x + 4, y + 4, 20, bondOf(sign.bond)?.col)
  else if (sign === 'star') ui.starMark(mx, my, 9, true)
  else if (sign === 'coin') yurmCoin(ui, mx, my, 8)
  else if (sign === 'heart') yurmHeart(c, mx, my, 8)
  else if (sign === 'crown') yurmCrown(c, mx, my)
  else if (sign === 'team') Gfx.menuIcon(c, 'team', x + 3, y + 3, 22)
  else yurmNodeGlyph(c, sign, mx, my, K.gold)
  // Drawn last, so that the tick lies over the sign in the lower right corner.
  if (done) ui.text('✓', x + S + 1, y + S - 13, { size: 13, bold: true, align: 'right', col: C.ok })
}
