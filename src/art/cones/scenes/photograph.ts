// The faded photograph of two sisters in a gilt frame, under a lamp.
import type { ConeScene } from '../brush.ts'
import { look } from '../people.ts'

const SEPIA = { skin: '#e8cca8', eye: '#6a4a30', inner: '#e0c8a0', trim: '#c8aa80', acc: [] }
const PHOTO = [30, 38, 68, 34, 72, 86, 34, 91]

export const memories: ConeScene = (b) => {
  b.sky(['#2a1a10', '#4a3020', '#7a5234'])
  b.glow(70, 20, 40, 'rgba(255,220,160,0.45)')
  b.poly('#6a4a30', [0, 96, 100, 90, 100, 140, 0, 140])
  b.poly('#8a6440', [0, 96, 100, 90, 100, 94, 0, 100])
  b.poly('#c8a060', [22, 30, 74, 24, 80, 96, 28, 102])
  b.poly('#e8d8b8', [26, 34, 71, 29, 76, 91, 31, 97])
  b.poly('#c8aa80', PHOTO)
  b.bust(look('trirasom', { ...SEPIA, hair: '#d8c49c', top: '#8a6a48' }), 58, 62, 34)
  b.bust(look('gabesku', { ...SEPIA, hair: '#c8b8a0', top: '#a88a64' }), 42, 72, 24)
  b.poly('rgba(90,60,30,0.25)', PHOTO)
}
