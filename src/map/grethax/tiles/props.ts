// What stands on single tiles of the ship-city: potted pines, stone lanterns, lacquered chests, balustrades, guardians.
import type { TilePen } from '../../../art/tile-pen.ts'
import { canvasCache } from '../../../core/cache.ts'
import type { LightSpec, Prop } from '../../decor.ts'
import { spr } from '../../lands/layer.ts'
import { propSprite as snowProp } from '../../queklim/tiles/props.ts'
import type { ShipPalette } from '../lands/palette.ts'

/**
 * A picture is 16 pixels wide and 16 + `up` rows tall. `draw` counts rows from its top, so the
 * tile itself begins at row `up`; it gets no position, because one picture serves all tiles of a
 * land.
 */
interface PropDef {
  readonly up: number
  draw(P: TilePen, Z: ShipPalette): void
  light?(Z: ShipPalette): LightSpec
}

/** Needles of pines: at night the ship's trees have a light of their own. */
export const needles = ({ night }: ShipPalette): readonly [string, string, string] =>
  night > 0.3 ? ['#2e8a86', '#60d8c8', '#14505a'] : ['#2e6e46', '#58a266', '#1a4a30']

/** A cushion of needles: dark below, lit above. */
export function cushion(P: TilePen, cx: number, cy: number, rx: number, ry: number, tones: readonly string[]): void {
  // The same order in which `needles` returns its colours.
  const [green, lit, dark] = tones
  P.oval(cx, cy + 1, rx, ry, dark)
  P.oval(cx, cy, rx, Math.max(1, ry - 1), green)
  // Flecks of light, three pixels apart and on alternating rows. With rx 4 and ry 2, x is -2 and
  // then 1: the first fleck lies at cy, the second at cy - 1.
  for (let x = -rx + 2; x < rx - 1; x += 3) P(cx + x, cy - Math.max(1, ry - 1) + (x % 2 ? 0 : 1), 2, 1, lit)
}

function pinePot(P: TilePen, Z: ShipPalette): void {
  const [bark, barkLit] = Z.post
  P.shadow(8, 39, 7, 2)
  P(7, 18, 2, 16, bark)
  P(7, 18, 1, 16, barkLit)
  P.line(7, 27, 3, 22, bark)
  P.line(9, 23, 12, 17, bark)
  const tones = needles(Z)
  cushion(P, 4, 21, 4, 2, tones)
  cushion(P, 11, 24, 4, 2, tones)
  cushion(P, 11, 16, 4, 2, tones)
  cushion(P, 6, 12, 5, 3, tones)
  cushion(P, 9, 7, 4, 3, tones)
  // The pot begins at row 33, the last row of the trunk, and so must be painted after it.
  P(3, 33, 10, 6, Z.face[1])
  P(3, 33, 10, 1, '#ffffff')
  P(4, 38, 8, 1, Z.face[2])
  P(3, 35, 10, 1, Z.trim[1])
}

const PROPS: Readonly<Record<string, PropDef | undefined>> = {
  tree: { up: 26, draw: pinePot },
  lamp: {
    up: 20,
    draw(P, { road: [stone, lit, dark], roof, lamp, gold }) {
      P.shadow(8, 34, 6, 1)
      P(4, 32, 8, 3, dark)
      P(4, 32, 8, 1, lit)
      P(6, 19, 4, 13, stone)
      P(6, 19, 1, 13, lit)
      P(9, 19, 1, 13, dark)
      P(3, 17, 10, 2, stone)
      P(3, 17, 10, 1, lit)
      P(4, 9, 8, 8, dark)
      // One pixel less on the left, the right and at the top leaves the dark square standing as a
      // frame.
      P(5, 10, 6, 7, lamp)
      P(5, 10, 6, 1, '#ffffff')
      P(7, 10, 1, 7, dark)
      P(1, 7, 14, 2, roof[2])
      P(1, 7, 14, 1, roof[1])
      P(4, 4, 8, 3, roof[0])
      P(4, 4, 8, 1, roof[1])
      P(7, 1, 2, 3, gold)
    },
    // Night begins above 0.3, as in `needles`; at exactly 0.3 the lamp still has its day value of
    // 0.14.
    light: ({ lamp, night }) => [8, -12, 30, lamp, night > 0.3 ? 0.42 : 0.14],
  },
  crate: {
    up: 6,
    draw(P, { trim: [red, dark], roof, gold }) {
      P.shadow(8, 20, 7, 1)
      P(1, 3, 14, 18, red)
      P(1, 3, 14, 1, '#e87a5a')
      P(1, 9, 14, 1, dark)
      P(14, 3, 1, 18, dark)
      P(1, 20, 14, 1, dark)
      P(7, 3, 2, 17, roof[2])
      P(1, 13, 14, 2, roof[2])
      // The lock covers the crossing of the two straps, so it comes after both.
      P(6, 12, 4, 4, gold)
      P(7, 13, 2, 2, roof[2])
    },
  },
  fence: {
    up: 6,
    draw(P, { face: [stone, lit, dark], base }) {
      for (const x of [1, 6, 11]) {
        P(x, 9, 3, 9, stone)
        P(x, 9, 1, 9, lit)
        P(x + 2, 9, 1, 9, dark)
      }
      // The rails take the full 16 pixels, so that fences side by side join up. They also cover
      // the first and last row of the posts.
      P(0, 6, 16, 3, stone)
      P(0, 6, 16, 1, lit)
      P(0, 9, 16, 1, dark)
      P(0, 17, 16, 3, stone)
      P(0, 19, 16, 1, base)
    },
  },
  statue: {
    up: 12,
    draw(P, { road: [stone, lit, dark], jade }) {
      P.shadow(8, 26, 7, 1)
      P(2, 21, 12, 6, dark)
      P(2, 21, 12, 1, lit)
      P(3, 22, 10, 3, stone)
      P.oval(8, 16, 5, 5, dark)
      P.oval(7, 15, 4, 5, stone)
      P(5, 17, 2, 5, lit)
      P(10, 17, 2, 5, stone)
      P.oval(8, 7, 4, 4, stone)
      P.oval(7, 6, 2, 2, lit)
      P(3, 2, 3, 3, stone)
      P(10, 2, 3, 3, dark)
      P(3, 2, 2, 1, lit)
      P(6, 7, 1, 2, jade)
      P(10, 7, 1, 2, jade)
      P(7, 10, 3, 1, dark)
    },
  },
  table: {
    up: 4,
    draw(P, { trim: [red, dark], post, gold }) {
      P.shadow(8, 18, 7, 1)
      for (const x of [2, 12]) P(x, 11, 2, 8, post[0])
      P(0, 4, 16, 7, red)
      P(0, 4, 16, 1, gold)
      P(0, 11, 16, 1, dark)
    },
  },
  console: {
    up: 6,
    draw(P, { frame, gold, jade }) {
      P.shadow(8, 20, 7, 1)
      P(1, 3, 14, 18, frame)
      P(1, 3, 14, 1, gold)
      P(3, 6, 10, 7, '#0e3a34')
      P(4, 8, 7, 1, jade)
      P(4, 10, 5, 1, jade)
      P(1, 20, 14, 1, '#000000')
    },
  },
  block: {
    up: 0,
    draw(P, { road: [stone, lit, dark] }) {
      // Dark first: what the lighter square leaves free is a joint, two pixels wide where two
      // blocks meet.
      P(0, 0, 16, 16, dark)
      P(1, 1, 14, 14, stone)
      P(1, 1, 14, 1, lit)
    },
  },
}

const pictures = canvasCache(1)

/**
 * Kinds without an entry here go on to `snowProp` together with their position; the others look
 * the same wherever they stand.
 */
export function propSprite(kind: string, Z: ShipPalette, land: string, x: number, y: number): Prop | undefined {
  const def = PROPS[kind]
  if (!def) return snowProp(kind, Z, land, x, y)
  const { up, draw, light } = def
  // The key holds land and kind but no colours, so a land must come with the same palette each
  // time. The light is worked out on each call.
  return { up, cv: pictures.get(`${land}|${kind}`, () => spr(16, 16, up, (P) => draw(P, Z))), light: light?.(Z) }
}
