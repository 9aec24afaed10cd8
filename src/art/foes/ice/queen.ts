// The ice queen unveiled: crowned, faceless, with six glaives circling her.
import { dark, mix } from '../../colours.ts'
import { type Brush, bez, curve, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints a crowned figure that is nearly symmetrical about x = 50, with six polearms around her.
 * Most paired parts come from loops over a sign that mirrors them, while the polearms are placed
 * one by one through a helper that works along their own axis. Cloak and hair go down first, then
 * the polearms, the skirt, the arms, the body and at last the head. A set frame sways the streams
 * and shifts the polearms; the figure itself stays still.
 */
const { PI } = Math
const [ICE, ICE_L, ICE_D, PALE] = ['#9ad0f8', '#e8f6ff', '#4a7ac8', '#c8e4ff'] as const

/** A short polearm of ice, lying along an angle through its middle. */
function glaive(p: Brush, x: number, y: number, angle: number, length: number): void {
  // A unit vector, so distances along the shaft are in picture units. With y downwards, a positive
  // beside at angle 0 lies below the shaft.
  const [dx, dy] = [Math.cos(angle), Math.sin(angle)]
  /** The point so far along the shaft and beside it. */
  const at = (along: number, beside = 0): [x: number, y: number] => [x + along * dx - beside * dy, y + along * dy + beside * dx]
  // length is half the shaft: 12 draws 24, and the blade adds 7 in front and the butt 3 behind.
  seg(p, ICE_D, ...at(-length), ...at(length), 2.6)
  seg(p, ICE, ...at(-length), ...at(length), 1.4)
  // The blade starts 1.4 inside the shaft, which leaves no gap between them.
  p.poly(ICE, [...at(length - 1.4), ...at(length, 2.6), ...at(length + 7), ...at(length, -2.6)])
  p.poly(ICE_L, [...at(length), ...at(length, 1.2), ...at(length + 7)])
  // The guard's place scales with the shaft, but its wings keep their size, so short polearms look
  // heavier.
  const guard = 0.35 * length
  for (const s of [1, -1]) {
    p.poly(ICE, [...at(guard), ...at(guard + 3, 7 * s), ...at(guard - 1.6, 5.4 * s)])
    p.poly(ICE_L, [...at(guard), ...at(guard + 3, 7 * s), ...at(guard + 0.6, 3 * s)])
  }
  p.poly(ICE_D, [...at(-length - 3), ...at(-length, 1.6), ...at(-length, -1.6)])
}

export const iceQueen: FoePainter = (p, frame) => {
  // Neighbouring polearms get b with opposite signs, so some rise while others sink.
  const b = frame ? 1.4 : 0
  // Goes into the control points alone. Both ends of a stream stay fixed and its middle moves by
  // half as much, 0.8.
  const w = frame ? 1.6 : 0
  const [white, shade, blue] = ['#eef2fa', '#b8c8e8', '#7a9ae0'] as const
  const [robe, violet, robeL] = ['#3a4ab8', '#6a4ad0', '#8ab0f0'] as const
  const [K, gold] = ['#14121c', '#d8bc78'] as const
  const lilac = mix(violet, robeL, 0.5)
  // Each: colour, start, control and end from the middle line, widths.
  const streams = [
    [dark(robe, 0.2), 4, 50, 32, 60 + w, 42, 97, 9, 3],
    [robe, 4, 50, 30, 60 + w, 40, 97, 7, 2.4],
    [violet, 3, 54, 16, 72 - w, 22, 98, 6, 2],
    [lilac, 3, 56, 10, 80 - w, 12, 98, 3.6, 1.4],
    [robeL, 6, 48, 36, 50 + w, 47, 72, 5, 1.6],
    [shade, 4, 16, 28, 26 - w, 46, 50, 10, 3],
    [white, 4, 15, 24, 24 - w, 40, 44, 7, 2],
    [blue, 4, 20, 22, 38 + w, 34, 64, 7, 2],
    [white, 3, 20, 16, 34 - w, 24, 58, 5, 1.4],
    [ICE_L, 5, 15, 22, 22 - w, 36, 40, 1.6, 0.6],
  ] as const
  for (const s of [-1, 1]) {
    // The list order is the layer order: broad dark cloth first, thin light strands last. With s =
    // 1 a start of 4 becomes x = 54, with s = -1 it becomes 46.
    for (const [colour, x0, y0, cx, cy, x1, y1, w0, w1] of streams) {
      curve(p, colour, bez(50 + x0 * s, y0, 50 + cx * s, cy, 50 + x1 * s, y1, 10), w0, w1)
    }
  }
  glaive(p, 15, 13 - b, -0.75, 12)
  glaive(p, 85, 13 + b, -2.4, 12)
  glaive(p, 8, 46 + b, 3.14, 7)
  glaive(p, 92, 44 - b, 0, 7)
  // The angles of a pair add up to about PI, which mirrors their direction: 1.9 points down and
  // left, 1.25 down and right.
  glaive(p, 20, 82 - b, 1.9, 10)
  glaive(p, 80, 82 + b, 1.25, 10)

  // The narrow skirt.
  p.poly(ICE_D, [46, 48, 54, 48, 56, 58, 54, 82, 51, 97, 49, 97, 46, 82, 44, 58])
  p.poly(ICE, [46.6, 48, 53.4, 48, 55, 58, 53.2, 82, 50.6, 95, 49.4, 95, 46.8, 82, 45, 58])
  p.poly(PALE, [46.8, 49, 49.6, 49, 50, 70, 49.6, 92, 47.4, 82, 46, 58])
  for (const [y, length] of [
    [56, 6],
    [66, 5],
    [76, 4.4],
  ] as const) {
    // Both shards point down and lean inwards across the skirt.
    shard(p, ICE, ICE_L, 46, y, length, PI / 2 - 0.9, 1.4)
    shard(p, ICE, ICE_L, 54, y, length, PI / 2 + 0.9, 1.4)
  }
  p.rect(ICE_D, 46, 64, 8, 0.8)
  p.rect(ICE_D, 47, 76, 6, 0.8)

  for (const s of [-1, 1]) {
    // d counts outwards from the middle, so x(7) is 43 on one side and 57 on the other.
    const x = (d: number): number => 50 + s * d
    seg(p, K, x(7), 27, x(14), 40, 2.6, 2)
    seg(p, K, x(14), 40, x(18), 46, 2, 1.6)
    // Three fingers fan out from one wrist and end at heights 47, 48.6 and 50.2.
    for (const k of [-1, 0, 1]) seg(p, K, x(18), 46, x(21 + 0.6 * k), 48.6 + 1.6 * k, 0.8, 0.3)
    seg(p, '#3a3650', x(8), 28, x(13), 37, 0.8)
  }

  p.poly('#2a1458', [44, 25, 56, 25, 57, 34, 54, 48, 46, 48, 43, 34])
  p.poly('#5a2a9a', [46.6, 27, 54, 27, 55, 34, 51.6, 44, 48, 43, 46, 34])
  for (const [x, y] of [
    [47, 29],
    [53, 33],
    [49, 38],
    [51.6, 43],
    [46, 44],
    [54, 27.6],
  ] as const) {
    p.rect('#e070c0', x, y, 0.8, 0.8)
  }
  for (const [x, y] of [
    [50, 31],
    [48, 35],
    [52, 40],
  ] as const) {
    p.rect('#ffffff', x, y, 0.6, 0.6)
  }
  for (const s of [-1, 1]) {
    const x = (d: number): number => 50 + s * d
    p.poly(ICE, [x(2), 26, x(6.4), 25, x(7), 31, x(4), 38, x(1), 33])
    p.poly(ICE_L, [x(4), 25.6, x(6.4), 25, x(6.6), 28.4])
    p.poly(ICE, [x(4), 40, x(6), 41, x(5.6), 46, x(3.6), 48, x(3), 44])
    // The lean is multiplied by s as well, or both shoulder shards would tilt the same way.
    shard(p, ICE, ICE_L, x(7), 25, 7, -PI / 2 + 0.7 * s, 1.6)
    shard(p, ICE_D, undefined, x(8), 26, 5, -PI / 2 + 1.1 * s, 1.3)
  }
  p.poly(ICE, [48.4, 30, 50, 27.4, 51.6, 30, 50, 36])

  // The head without a face, and the crown.
  p.poly(gold, [45, 9, 47, 9, 46.4, 18, 45.6, 24, 44, 18])
  p.poly(gold, [55, 9, 53, 9, 53.6, 18, 54.4, 24, 56, 18])
  p.rect('#e8d8d8', 48.4, 20, 3.2, 5)
  // Covers the inner edges of the gold locks. A single paler patch is the only detail on it.
  p.ell(K, 50, 15, 4.4, 5.6)
  p.ell('#2a2838', 49, 13.6, 1.6, 2)
  p.poly(PALE, [44.6, 12, 55.4, 12, 54, 8.4, 46, 8.4])
  for (const [x, height, half] of [
    [50, 11, 1.8],
    [46.6, 6, 1.4],
    [53.4, 6, 1.4],
    [43.6, 4, 1.2],
    [56.4, 4, 1.2],
  ] as const) {
    // The points stand at 8.8, inside the band that begins at 8.4, so no gap shows. Height 6 puts
    // a tip at 2.8.
    p.poly(ICE, [x - half, 8.8, x, 8.8 - height, x + half, 8.8])
    p.poly(ICE_L, [x - 0.35 * half, 8.8, x, 8.8 - height, x + 0.35 * half, 8.8])
  }
  shard(p, ICE, ICE_L, 55, 11, 6, -0.3, 1.2)
  // PI + 0.3 mirrors -0.3, so both shards rise slightly as they go outwards.
  shard(p, ICE, ICE_L, 45, 11, 6, PI + 0.3, 1.2)
}
