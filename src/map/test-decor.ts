// Pieces of decor one by one: for pictures of them all, and for the test that none is cut off.
import { context2d } from '../art/canvas.ts'
import type { Painting, Sheet } from '../look.ts'
import { type DecorDef, picture, type Variant } from './decor.ts'
import { drawDecor } from './draw.ts'
import type { LandKit } from './lands/kit.ts'
import { spr } from './lands/layer.ts'

/** The looks of pieces that have several. */
export type Variants = Readonly<Record<string, readonly Variant[] | undefined>>

/** Every piece in each of its looks. `canvas` is `spr` for the decor of lands. */
export const decorSheet =
  (decor: Readonly<Record<string, DecorDef | undefined>>, variants: Variants, back: string, canvas = picture): Sheet =>
  () =>
    Object.entries(decor).flatMap(([key, def]) =>
      (variants[key] ?? [null]).map((v) => ({ label: v === null ? key : `${key} ${v}`, ...alone(def!, v, back, canvas) })),
    )

function alone(def: DecorDef, v: Variant, back: string, canvas: typeof picture): Painting {
  const [w, h] = def.size?.(v) ?? [def.w, def.h]
  const { up } = def
  return {
    size: [32 * w + 16, 32 * h + 2 * up + 16],
    back,
    paint(g) {
      drawDecor(g, { up, cv: canvas(16 * w, 16 * h, up, (P) => def.draw(P, v)) }, 8, 8 + 2 * up)
    },
  }
}

/** Every kind of prop in some lands of a kit. */
export const propSheet =
  ({ PROPS, LANDS, propSprite }: Pick<LandKit, 'PROPS' | 'LANDS' | 'propSprite'>, lands: readonly string[]): Sheet =>
  () =>
    lands.flatMap((land) =>
      [...PROPS].map((kind) => ({
        label: `${kind} ${land}`,
        size: [64, 112] as const,
        back: LANDS[land].ground[0],
        paint(g: CanvasRenderingContext2D) {
          drawDecor(g, propSprite(kind, LANDS[land], land, 3, 5)!, 16, 72)
        },
      })),
    )

/** The pieces that lose something at the right or lower edge of their picture. */
export function cutDecor(decor: Readonly<Record<string, DecorDef>>): string[] {
  const cut: string[] = []
  for (const [key, def] of Object.entries(decor)) {
    for (const v of [null, 1, 2]) {
      const [w, h] = def.size?.(v) ?? [def.w, def.h]
      // A wider canvas shows what a narrow one would lose below and to the right.
      const { side = 0 } = def
      const right = 16 * w + 2 * side
      const cv = spr(right + 12, 16 * h + 12, def.up, (P) => {
        P.at(side, 0)
        def.draw(P, v)
      })
      const { data } = context2d(cv).getImageData(0, 0, cv.width, cv.height)
      let lost = 0
      for (let y = 0; y < cv.height; y++) {
        for (let x = 0; x < cv.width; x++) {
          if ((x > right || y > 16 * h + def.up) && data[4 * (y * cv.width + x) + 3] > 120) lost++
        }
      }
      if (lost > 2) cut.push(`${key} ${v}: ${lost} pixels`)
    }
  }
  return cut
}
