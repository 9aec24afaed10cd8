// Models of the title scene: the globe of the planet, the ring station and the rocks beside the track.
import * as R3 from '../../art/raster/r3.ts'
import { hash } from '../../core/math.ts'

/** A unit sphere that wears a picture laid around it. */
export function buildGlobe(tex: R3.Texture): R3.Mesh {
  const around = 36
  const rings = 20
  const m = R3.mesh()
  for (let j = 0; j <= rings; j++) {
    const lat = -Math.PI / 2 + (j * Math.PI) / rings
    for (let i = 0; i <= around; i++) {
      const lon = (i * 2 * Math.PI) / around
      const x = Math.cos(lat) * Math.sin(lon)
      const y = Math.sin(lat)
      const z = Math.cos(lat) * Math.cos(lon)
      R3.vert(m, x, y, z, x, y, z)
    }
  }
  const u = (i: number): number => (i / around) * tex.w
  const v = (j: number): number => 0.5 + (1 - j / rings) * (tex.h - 1)
  for (let j = 0; j < rings; j++) {
    for (let i = 0; i < around; i++) {
      const a = j * (around + 1) + i
      const d = a + around + 1
      if (j > 0) R3.face(m, a, a + 1, d + 1, '#ffffff', { sm: true, tex }, [u(i), v(j), u(i + 1), v(j), u(i + 1), v(j + 1)])
      if (j < rings - 1) R3.face(m, a, d + 1, d, '#ffffff', { sm: true, tex }, [u(i), v(j), u(i + 1), v(j + 1), u(i), v(j + 1)])
    }
  }
  return m
}

export function buildRock(seed: number): R3.Mesh {
  const m = R3.mesh()
  R3.ell(m, 0, 0, 0, 1, 0.78, 0.9, 7, 5, '#ffffff', { sm: false })
  for (let i = 0; i < m.v.length; i += 3) {
    const bump = hash(Math.round(97 * m.v[i]) + 7 * seed, Math.round(89 * m.v[i + 1]), Math.round(83 * m.v[i + 2]) + seed)
    for (let axis = 0; axis < 3; axis++) m.v[i + axis] *= 0.72 + 0.5 * bump
  }
  return m
}

const WINDOW = '#ffd890'

/** The station: a ring on six spokes around a tall hub with a golden dome. */
export function buildStation(): R3.Mesh {
  const m = R3.mesh()
  const segments = 24
  const at = (r: number, a: number, y: number): number[] => [r * Math.sin(a), y, r * Math.cos(a)]
  const wall = (r0: number, y0: number, r1: number, y1: number, a0: number, a1: number, col: string, emit = 0): void =>
    R3.quad(m, [...at(r0, a0, y0), ...at(r0, a1, y0), ...at(r1, a1, y1), ...at(r1, a0, y1)], col, { emit })
  for (let i = 0; i < segments; i++) {
    const a0 = (i / segments) * 2 * Math.PI
    const a1 = ((i + 1) / segments) * 2 * Math.PI
    wall(6.4, 0.32, 5, 0.32, a0, a1, '#c4c8d6')
    wall(5, -0.32, 6.4, -0.32, a0, a1, '#3e4256')
    wall(6.4, -0.32, 6.4, 0.32, a0, a1, '#8a90a6')
    wall(5, 0.32, 5, -0.32, a0, a1, '#5a6076')
    if (i % 3 === 1) wall(6.42, -0.08, 6.42, 0.1, a0 + 0.06, a1 - 0.06, WINDOW, 1)
  }
  const spoke = R3.mesh()
  R3.box(spoke, 0, 0, 3, 0.18, 0.18, 6, '#767c94')
  for (let k = 0; k < 6; k++) R3.merge(m, spoke, R3.M.ry((k * 2 * Math.PI) / 6 + 0.26))
  R3.cyl(m, 0, -1.4, 0, 1, 0.6, 9.6, 8, '#d0d4e2', { sm: false, emit: 0.18, capCol: '#8a90a4' })
  R3.cyl(m, 0, -4.2, 0, 0.2, 0.62, 2.8, 6, '#7a8098', { sm: false })
  R3.ell(m, 0, 8.4, 0, 1.3, 0.55, 1.3, 8, 4, '#e0b860', { sm: false, emit: 0.2 })
  R3.cyl(m, 0, 8.8, 0, 0.12, 0.02, 1.6, 5, '#e0b860')
  for (let k = 0; k < 5; k++) R3.box(m, 0, 0.4 + 1.5 * k, 0.84 - 0.055 * k, 0.34, 0.14, 0.05, WINDOW, { emit: 1 })
  return m
}
