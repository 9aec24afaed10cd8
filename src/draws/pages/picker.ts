// The column in which the player picks a banner's featured star, and the buttons of a tab's channels.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { poly, rect } from '../../art/shapes.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { clamp } from '../../core/math.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import type { Choose } from '../screen/families.ts'
import { coneBan } from '../screen/tabs.ts'
import { portrait } from './kit.ts'

/** More stars than these roll. */
const PICK_VIS = 5
const FEW = { step: 70, card: 40, light: 64, strip: 0, size: 10 }
const SOME = { step: 50, card: 30, light: 47, strip: 0, size: 9 }
const ROLLING = { step: 46, card: 30, light: 44, strip: 12, size: 9 }

export type ChannelRows = readonly (readonly [ban: string, label: string])[]

function drawStar(
  ui: UI,
  c: Context,
  id: string,
  cone: string | undefined,
  x: number,
  y: number,
  on: boolean,
  row: typeof FEW,
): void {
  const { card, light, size } = row
  const middle = x + 26
  if (on) {
    rect(c, 'rgba(242, 220, 154, 0.2)', x - 2, y, 56, light)
    poly(c, C.brassHi, [x - 11, y + light / 2 - 5, x - 5, y + light / 2, x - 11, y + light / 2 + 5])
  }
  const [w, h] = cone ? [Math.round(card * 0.75), Math.round(card * 1.05)] : [card, card]
  const [left, top] = [Math.round(middle - w / 2), y + Math.round((light - h - size - 2) / 2)]
  if (cone) Gfx.drawConeCard(c, cone, left, top, w, h, { info: false })
  else portrait(ui, c, id, left, top, card, on ? C.brassHi : '#5c5478')
  if (!on) rect(c, 'rgba(6, 6, 16, 0.45)', left, top, w, h)
  const { name, short } = CHARS[id]
  ui.text(name.length > 10 && short ? short : name, middle, top + h + 2, {
    size,
    bold: on,
    align: 'center',
    col: on ? C.gold : C.sub,
    within: 62,
  })
}

/** A button `w` wide for each channel, side by side. */
export function channelButtons(ui: UI, rows: ChannelRows, x: number, y: number, w: number, cur: string, chan: Choose): void {
  rows.forEach(([ban, label], i) => {
    ui.button(x + i * (w + 2), y, w, 18, label, () => chan(ban), { size: 10, active: ban === cur })
  })
}

export function evPicker(ui: UI, c: Context, x: number, y: number, cur: string, pick: Choose, kind = 'ev'): void {
  const stars = BANNERS[kind]?.stars ?? BANNERS.ev.stars ?? {}
  const ids = Object.keys(stars)
  const cones = coneBan(kind)
  const row = ids.length <= 3 ? FEW : ids.length <= PICK_VIS ? SOME : ROLLING
  const { step, strip } = row
  const index = Math.max(0, ids.indexOf(cur))
  const shown = Math.min(ids.length, PICK_VIS)
  const first = clamp(index - 2, 0, ids.length - shown)
  const end = y + strip + shown * step
  const height = shown * step + 28 + 2 * strip
  rect(c, 'rgba(6, 6, 16, 0.72)', x - 6, y - 4, 64, height)
  ui.frameLine(x - 6, y - 4, 64, height, 'rgba(201, 164, 92, 0.6)')
  if (strip) {
    const roll = (by: number): void => pick(ids[clamp(index + by, 0, ids.length - 1)])
    const arrow = (sign: string, hidden: number, top: number, by: number): void => {
      ui.text(hidden ? `${sign} ${hidden}` : sign, x + 26, top + 1, {
        size: 9,
        align: 'center',
        col: hidden ? C.gold : C.dim,
      })
      ui.hit(x - 6, top - 3, 64, strip + 6, () => roll(by))
    }
    arrow('▲', first, y - 1, -1)
    arrow('▼', ids.length - shown - first, end, 1)
    ui.wheelZone(x - 6, y - 4, 64, height, roll)
  }
  ids.slice(first, first + shown).forEach((id, i) => {
    const top = y + strip + i * step
    drawStar(ui, c, id, cones ? stars[id].cone : undefined, x, top, id === cur, row)
    ui.hit(x - 6, top, 64, step, () => pick(id))
  })
  ui.text(cones ? '↑↓ конус' : '↑↓ герой', x + 26, end + strip + 6, { size: 9, align: 'center', col: C.dim })
}
