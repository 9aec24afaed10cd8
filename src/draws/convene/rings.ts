// The rings of cloud out of which the summons' light comes.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { Cache } from '../../core/cache.ts'
import * as Kit from './kit.ts'
import { RCOL, RDEEP, RHOT } from './tones.ts'

const { hx, rgba } = Kit
const { cos, PI, sin } = Math
const MIDDLE = 110
/** A thunderhead, the same for every rarity. */
const DARK = { base: '#262c3a', hi: '#4a5266', deep: '#0a0c14' }

function paintRing(g: Context, rarity: number): void {
  const dark = rarity === 0
  const { base, hi, deep } = dark ? DARK : { base: RCOL[rarity], hi: RHOT[rarity], deep: RDEEP[rarity] }
  for (let i = 0; i < 110; i++) {
    const angle = 2 * PI * hx(i, 1, 61)
    const way = 50 + (dark ? 12 * cos(9 * angle) : 0) + 44 * hx(i, 2, 61)
    const r = 9 + 17 * hx(i, 3, 61)
    const [x, y] = [MIDDLE + way * cos(angle), MIDDLE + way * sin(angle)]
    const puff = g.createRadialGradient(x, y, 0, x, y, r)
    puff.addColorStop(0, rgba(way < 62 ? deep : hx(i, 4, 61) > 0.55 ? hi : base, dark ? 0.8 : 0.5))
    puff.addColorStop(1, rgba(base, 0))
    g.fillStyle = puff
    g.fillRect(x - r, y - r, 2 * r, 2 * r)
  }
  g.lineCap = 'round'
  for (let i = 0; i < 9; i++) {
    const from = 2 * PI * hx(i, 5, 61)
    const r = 60 + 34 * hx(i, 6, 61)
    Kit.arc(g, rgba(hi, dark ? 0.25 : 0.4), 1 + 2 * hx(i, 7, 61), MIDDLE, MIDDLE, r, r, from, from + 0.6 + hx(i, 8, 61))
  }
}

const rings = new Cache<HTMLCanvasElement>(4)

/** The ring of a rarity's colours, or with 0 the dark one. */
export const cloudRing = (rarity: number): HTMLCanvasElement =>
  rings.get(String(rarity), () => {
    const canvas = memoryCanvas(2 * MIDDLE, 2 * MIDDLE)
    paintRing(context2d(canvas), rarity)
    return canvas
  })
