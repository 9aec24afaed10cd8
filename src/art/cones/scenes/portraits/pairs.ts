// Portraits of two.
import type { ConeScene } from '../../brush.ts'
import { arc, each } from '../../curves.ts'
import { polar } from '../../pens.ts'
import { portrait } from '../../people.ts'
import { coin, gem, hearts, orb } from '../../props.ts'
import { backdrop, casement, clouds, drapes, firs, glints, hills, motes, mountains, rays, sparkles, sun } from '../../scenery.ts'

/** Two at the window of a ward. */
export const shared: ConeScene = (b) => {
  backdrop(b, ['#1c2e38', '#446876', '#6c98a4'], '#ffecc8')
  casement(b, [16, 14, 68, 76], '#7a98a8', '#d8ecf8')
  clouds(b, '#ffffff', '#c0d8ec', [32, 28, 6, 70, 38, 5])
  drapes(b, '#5c9c9c')
  b.glow(56, 54, 22, '#ffb8c0')
  b.front()
  hearts(b, '#ff7890', [58, 54, 7])
  portrait(b, 'vaiho', 32, 84, 62, { mood: 'gentle' })
  portrait(b, 'bigroth', 70, 96, 54, { closed: true, mood: 'smile' })
}

/** Snow, and the badge of their town. */
export const tizhe: ConeScene = (b) => {
  backdrop(b, ['#1a2844', '#3c5a8c', '#88acd8'], '#c8e8ff', 52, 34)
  mountains(b, '#4c6ca4', '#eef6ff', [12, 42, 88, 48])
  firs(b, '#203858', [4, 112, 44, 94, 108, 40, 80, 104, 28])
  hills(b, '#dce8f8', [0, 108, 100, 102])
  motes(b, 44, 58, '#ffffff')
  b.front()
  gem(b, '#58a0f0', [54, 12, 68, 26, 54, 48, 40, 26])
  portrait(b, 'trikeshal', 32, 86, 62, { mood: 'smile' })
  portrait(b, 'baifam', 71, 94, 56)
}

/** Two on the air. */
export const subscribe: ConeScene = (b) => {
  backdrop(b, ['#28182e', '#5c3060', '#a05884'], '#ffcc70')
  rays(b, 50, 26, 18, '#ffd868')
  b.shape('#d83848', '#ffd868', [12, 14, 88, 14, 88, 38, 12, 38], 3)
  b.poly('#ffffff', [20, 19, 33, 26, 20, 33])
  b.line('#ffffff', [40, 22, 80, 22], 3)
  b.line('#ffb0a8', [40, 30, 66, 30], 2.4)
  hearts(b, '#ff88a0', [88, 54, 5, 76, 48, 3, 10, 52, 4])
  glints(b, '#fff4b8', [86, 14, 6, 52, 52, 4])
  b.front()
  portrait(b, 'quadyk', 71, 88, 60)
  portrait(b, 'plagyl', 31, 90, 60, { mouth: 'open' })
}

/** A children's play under one lamp. */
export const skydubras: ConeScene = (b) => {
  backdrop(b, ['#201434', '#442868', '#784898'], '#ffdc80', 50, 40)
  rays(b, 50, 24, 14, '#ffe8c0', 0.18)
  drapes(b, '#7a3c98')
  b.line('#201434', [50, 0, 50, 16], 1.2)
  sun(b, 50, 27, 10, '#ffe8a0')
  b.poly('#3c2c58', arc(50, 24, 14, 11, Math.PI, 2 * Math.PI))
  sparkles(b, 8, 66, '#78f0ff', [16, 34, 68, 30])
  b.front()
  portrait(b, 'bigroth', 70, 88, 56, { mood: 'smile' })
  portrait(b, 'hook', 31, 86, 56, { mouth: 'open' })
  // The crates that are their stage.
  for (const x of [0, 34, 68]) {
    b.shape('#a06c3c', '#5a3820', [x, 122, x + 33, 122, x + 33, 142, x, 142], 1.4)
    b.line('#c89058', [x + 3, 138, x + 30, 125], 2.4)
  }
}

/** Two who meet under one star. */
export const greetings: ConeScene = (b) => {
  backdrop(b, ['#12102c', '#262054', '#564498'], '#d8b8ff', 50, 44)
  b.stars(40, 74, 4, 90, '#e8dcff')
  for (const r of [15, 22]) b.ring('#78e8ff', 50, 32, r, r, 20 / r)
  for (let i = 0; i < 8; i++) orb(b, ...polar(50, 32, 0.785 * i, 22), 1.8, '#b8f4ff')
  glints(b, '#ffe898', [50, 32, 13])
  b.front()
  portrait(b, 'rotodram', 71, 90, 60, { mood: 'gentle' })
  portrait(b, 'loplas', 31, 88, 62)
}

/** Two at the gaming table. */
export const laiskak: ConeScene = (b) => {
  backdrop(b, ['#180c24', '#361848', '#722c74'], '#ffd470')
  rays(b, 50, 110, 22, '#ffd470', 0.1)
  portrait(b, 'ratio', 29, 74, 58, { acc: [] })
  portrait(b, 'greplek', 72, 78, 56, { mood: 'sly' })
  glints(b, '#ffe898', [50, 30, 5])
  b.front()
  b.ell('#6a3c28', 50, 128, 60, 21)
  b.ell('#24785c', 50, 128, 55, 17)
  for (const [i, [x, y]] of each([34, 118, 50, 116, 66, 118, 26, 127, 50, 128, 74, 127], 2).entries()) {
    for (let up = 0; up <= (i % 3) + 1; up++) {
      b.ell(i % 2 ? '#c83848' : '#38508c', x, y + 1 - 2 * up, 5, 2.2)
      b.ell('#f0f4fc', x, y - 2 * up, 5, 2)
    }
  }
  coin(b, 24, 26, 9, '#f0c048')
  coin(b, 74, 30, 9, '#38c8a8')
}
