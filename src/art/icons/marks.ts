// What lies behind an icon: dithered halos and rays, painted pixel by pixel.

interface Mark {
  col: string
  /** Centre and outer radius in pixels. */
  x: number
  y: number
  r: number
}

export interface Halo extends Mark {
  /** The share of the radius that the band covers; 0 is a full disc. */
  ring: number
  /** 2: every other pixel; 3: one in four; otherwise solid. */
  step: number
}

export interface Rays extends Mark {
  /** Inner radius in pixels. */
  r0: number
  n: number
  rot: number
}

export type IconMark = Halo | Rays

export function paintMark(c: CanvasRenderingContext2D, size: number, mark: IconMark): void {
  c.fillStyle = mark.col
  for (let y = 0; y < size; y++) {
    for (let x = 0; x < size; x++) {
      const d = Math.hypot(x + 0.5 - mark.x, y + 0.5 - mark.y)
      if (d <= mark.r && ('n' in mark ? inRay(mark, x, y, d) : inHalo(mark, x, y, d))) c.fillRect(x, y, 1, 1)
    }
  }
}

function inHalo({ r, ring, step }: Halo, x: number, y: number, d: number): boolean {
  if (ring && d < r * (1 - ring)) return false
  if (step === 2) return (x + y) % 2 === 0
  return step !== 3 || (x % 2 === 0 && y % 2 === 0)
}

function inRay(mark: Rays, x: number, y: number, d: number): boolean {
  if (d < mark.r0) return false
  const sector = (Math.PI * 2) / mark.n
  const angle = Math.atan2(y + 0.5 - mark.y, x + 0.5 - mark.x) - mark.rot
  const off = Math.abs((((angle % sector) + sector) % sector) - sector / 2)
  return off * d <= 0.75 && (d <= (mark.r0 + mark.r) / 2 || (x + y) % 2 === 0)
}
