// The outline of a face and the place of its eyes, on the 64-unit grid of the head.
import type { Points } from '../../pen.ts'
import type { Look } from '../look.ts'
import { manFace } from '../palette.ts'

const FACE: Points = [19, 18, 45, 18, 46, 28, 44.5, 36.5, 39, 42.8, 32, 46.2, 25, 42.8, 19.5, 36.5, 18, 28]
const FACE_M: Points = [
  19.4, 18.4, 44.6, 18.4, 46.6, 28, 45.8, 35.5, 42.4, 41.8, 36.2, 46.6, 27.8, 46.6, 21.6, 41.8, 18.2, 35.5, 17.4, 28,
]
const FACE_V: Points = [
  19.4, 18.4, 44.6, 18.4, 46.4, 28, 45.4, 35.4, 41.6, 41.4, 35.6, 46.2, 32, 47.2, 28.4, 46.2, 22.4, 41.4, 18.6, 35.4, 17.6, 28,
]

export const faceOf = (look: Look): Points => (!manFace(look) ? FACE : look.jaw === 'v' ? FACE_V : FACE_M)

/** The middle of an eye; side −1 is at the viewer's left. */
export function faceEye(look: Look, side: -1 | 1): { x: number; y: number } {
  if (manFace(look)) return { x: side < 0 ? 24.9 : 38.9, y: 32.2 }
  return { x: side < 0 ? 25.4 : 38.6, y: 31.9 }
}
