// Shots of the morning on which the feast is today.
import type { Context } from '../../art/canvas.ts'
import { MARGIN } from '../../art/numbers.ts'
import { t } from '../../core/language.ts'
import { layer } from '../kit/pictures.ts'
import {
  ell,
  eOut,
  expressSide,
  flash,
  glow,
  hx,
  LH,
  LW,
  lerp,
  lighter,
  line,
  placed,
  poly,
  prop,
  rect,
  rgba,
  ring,
  seg,
  smoke,
  vgrad,
} from '../kit.ts'
import { inFrame } from '../props/vehicles.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'
import { acting, type Play } from './direction.ts'
import { balcony, LOW } from './pieces.ts'
import { among, backs, confetti, fronts, garland, hats, stove } from './square.ts'

const BY_THE_FORT = { sun: true, fort: true }
const SUNLIT = { sun: true }

/** The sky of the first morning, with the sun at the point. */
export function morningSky(g: Context, x: number, y: number): void {
  vgrad(g, 0, LH, [
    [0, '#5a8ad0'],
    [0.4, '#f0b090'],
    [0.75, '#ffe4b0'],
  ])
  for (let i = 0; i < 7; i++) {
    const [left, top] = [70 * i - 50 + 30 * hx(i, 1, 75), 40 + 60 * hx(i, 2, 75)]
    ell(g, rgba('#fff0e0', 0.35), left, top, 34, 3)
    ell(g, rgba('#fff0e0', 0.35), left + 12, top - 3, 18, 3)
  }
  lighter(g, () => glow(g, x, y, 110, '#ffb860', 0.55))
  ell(g, '#fffbe8', x, y, 15, 15)
}

const NEAR_ROOFS = { wall: '#7a4e48', snow: '#fff0e0', width: 34 }
const FAR_ROOFS = { wall: '#c08a78', snow: '#ffe8d4', width: 20 }

/** A row of gables under snow, their eaves at about the row `y`. */
function gables(g: Context, y: number, { wall, snow, width }: typeof NEAR_ROOFS): void {
  for (let i = 0, x = -MARGIN; x < LW + MARGIN; i++, x += width) {
    const eaves = Math.round(y + 0.5 * width * hx(i, width, 77))
    const [middle, ridge] = [x + width / 2, eaves - 0.4 * width]
    rect(g, wall, x + 0.7 * width, ridge, 0.12 * width, 0.3 * width)
    poly(g, wall, [x, LH, x, eaves, middle, ridge, x + width, eaves, x + width, LH])
    poly(g, snow, [x - 1, eaves + 1, middle, ridge - 1, x + width + 1, eaves + 1, middle, ridge + 0.14 * width])
    rect(g, rgba('#2a1020', 0.18), x, eaves + 1, 2, LH - eaves)
    for (let k = 0; k < 6; k++) {
      const lit = hx(i, k, 78) > 0.45
      const [left, top] = [x + width * (0.24 + 0.36 * (k % 2)), eaves + width * (0.15 + 0.4 * (k >> 1))]
      rect(g, lit ? '#ffe0a0' : rgba('#2a1020', 0.35), Math.round(left), Math.round(top), width / 6, width / 5)
    }
  }
}

/** The same, painted once. */
function street(g: Context, y: number, roofs: typeof NEAR_ROOFS): void {
  const above = roofs.width
  const picture = layer(`gables|${roofs.width}`, LW + 2 * MARGIN, LH / 2 + above, (own) => {
    own.translate(MARGIN, 0)
    gables(own, above, roofs)
  })
  g.drawImage(picture, -MARGIN, y - above)
}

/** The city from above its roofs, every chimney smoking. */
export function rooftops(g: Context, y: number, t: number): void {
  street(g, y, FAR_ROOFS)
  for (const x of [-20, 50, 130, 215, 290, 350]) smoke(g, t + x, x, y - 4, 4, 30, '#fff4e8', 0.45)
  street(g, y + 26, NEAR_ROOFS)
}

/** The sun comes up behind the hill. */
export const sunrise: ShotPainter = ({ g, t, T, d }) => {
  const k = eOut(t / d)
  morningSky(g, 196, lerp(122, 78, k))
  poly(g, '#a888a8', [0, 150, 40, 128, 90, 136, 150, 112, 186, 98, 210, 100, 262, 130, 320, 122, 320, LH, 0, LH])
  poly(g, '#ffe8e0', [150, 112, 186, 98, 210, 100, 236, 115, 208, 108, 190, 114, 176, 108])
  for (let i = 0; i < 5; i++) line(g, '#7a6080', 2, 180 + 8 * i, 101, 182 + 7 * i, 92)
  rooftops(g, 150, T)
  flash(g, '#141c48', 0.65 * (1 - k))
}

/** Both towns stand before the fort; on its balcony, the new keeper. */
export function fullSquare(S: CineStage, lit = 0): void {
  const { g, T } = S
  S.bg('city', T, BY_THE_FORT)
  rect(g, '#2a2a48', 148, 88, 24, 36)
  lighter(g, () => glow(g, 160, 104, 26, '#ffd890', 0.6))
  S.fig('gabesku', 160, 126, { s: 0.4 })
  rect(g, '#e8dcc0', 140, 114, 40, 2)
  for (let x = 141; x < 180; x += 4) rect(g, '#c8b898', x, 116, 2, 8)
  poly(g, '#d8c8a8', [138, 124, 182, 124, 176, 130, 144, 130])
  garland(g, 36, 44, 26, lit)
  garland(g, 62, 48, 20, lit)
  backs(S, 176, 0.75)
  for (const x of [22, 104, 222, 300]) stove(g, x, 180, T)
  backs(S, 188, 1)
  backs(S, 206, 1.5)
  backs(S, 232, 2)
}

/** Fourteen years of garlands are switched on, the oldest first. */
export const garlands: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('city', T, SUNLIT)
  backs(S, 196, 1)
  backs(S, 214, 1.5)
  flash(g, '#301828', 0.45 - 0.3 * seg(t, 0.4, 2))
  for (let i = 0; i < 14; i++) {
    const [left, right] = [Math.round(10 * i + 30 * hx(i, 1, 79)), 10 * i + 30 * hx(i, 2, 79)]
    garland(g, left, right, 20 + 18 * hx(i, 3, 79), seg(t, 0.1 * i, 0.1 * i + 0.6), i < 9 ? 2 : 3)
  }
}

const FRIENDS = ['bloklovar', 'vaiho', 'queblik', 'bigroth', 'hook', 'drahubrem', 'brokefas', 'trikeshal', 'baifam']

/** The square, seen from the balcony's foot. */
export const cheer: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('city', T, SUNLIT)
  garland(g, 30, 38, 24, 1)
  garland(g, 58, 44, 24, 1)
  hats(g, t, 140)
  fronts(S, 178, 0.5, 'cheering', 3)
  fronts(S, 204, 0.75, 'cheering', 4)
  FRIENDS.forEach((who, i) => {
    among(S, who, 42 * i - 8, 238, 'cheering', 5 * Math.abs(Math.sin(5 * T + i)))
  })
  confetti(g, T)
}

/** The feast behind those who are seen from near. */
function feast(S: CineStage): void {
  S.soft('city', S.T, SUNLIT)
  fronts(S, 190, 0.5, 'cheering', 3)
  fronts(S, 222, 0.75, 'cheering', 4)
  flash(S.g, '#f0b888', 0.4)
  garland(S.g, 26, 34, 22, 1, 3)
}

/** Two in the crowd. */
export function together(left: string, right: string, plays: readonly [left: Play, right: Play]): ShotPainter {
  const [looksLeft, looksRight] = [acting(left, plays[0]), acting(right, plays[1])]
  return (S) => {
    feast(S)
    S.bust(left, 98, LOW, 132, { flip: true, v: looksLeft(S.t) })
    S.bust(right, 222, LOW, 132, { v: looksRight(S.t) })
    confetti(S.g, S.T)
  }
}

/** What is behind whoever stands on the balcony. */
export const overTheRoofs: ShotPainter = ({ g, T }) => {
  morningSky(g, 250, 84)
  rooftops(g, 146, T)
}

/** The train on its rail of light: the point is under its nose, and the rail rises by `climb`. */
function skyTrain(S: CineStage, x: number, y: number, size: number, climb: number): void {
  const { g, T: t } = S
  inFrame(g, x, y, size, () => {
    g.rotate(-climb)
    lighter(g, () => {
      line(g, rgba('#9ad8ff', 0.3), 7, -3000, 17, 130, 17)
      line(g, '#e8f8ff', 2, -3000, 16, 130, 16)
      glow(g, 130, 16, 14, '#ffffff', 0.9)
    })
    for (let i = 0; i < 12; i++) {
      const age = (i + ((5 * t) % 1)) / 12
      ell(g, rgba('#ffffff', 0.75 * (1 - age)), 15 - 230 * age, -50 - 22 * Math.sqrt(age), 6 + 22 * age, 5 + 9 * age)
    }
    expressSide(S, 0, 0, { cars: 3 })
  })
}

/** The train comes down from its orbit and passes over the roofs. */
export const flyover: ShotPainter = (S) => {
  const { g, t, T, d } = S
  morningSky(g, 270, 70)
  rooftops(g, 160, T)
  const x = lerp(10, 430, t / d)
  skyTrain(S, x, 122 - 0.1 * x, 0.95, 0.1)
  backs(S, 222, 1.5, 3)
  confetti(g, T)
}

/** The three from the train; for once nobody is taking a picture. */
export const travellers: ShotPainter = (S) => {
  const { g, t, T } = S
  feast(S)
  S.bust('veklaith', 252, LOW, 116, { v: { mood: 'gentle' } })
  S.bust('dashas', 68, LOW, 116, { flip: true, v: { mood: 'smile', mouth: 'open', blush: true } })
  S.bust('grobrax', 160, LOW, 132, { v: t < 1.2 ? {} : { mood: 'smile' } })
  confetti(g, T)
}

const iron = prop((g) => {
  const [dark, glass] = ['#4a4a60', '#6a5058']
  ring(g, dark, 2, 0, -28, 4)
  rect(g, glass, -6, -18, 12, 16)
  rect(g, '#8a6c74', -6, -18, 3, 16)
  poly(g, dark, [-9, -18, 0, -26, 9, -18])
  rect(g, dark, -9, -3, 18, 4)
  rect(g, '#c8a050', -9, -19, 18, 1)
  for (const bar of [-8, 6]) rect(g, dark, bar, -18, 2, 16)
})

/** The keeper's lantern, standing on the point. */
function lantern(S: CineStage, x: number, y: number, s: number, flame: number): void {
  const { g } = S
  iron(S, x, y, { s })
  if (flame <= 0) return
  placed(g, x, y, 0, s, () => {
    ell(g, '#ff9a30', 0, -8, 2.5 * flame, 5 * flame)
    ell(g, '#fff4c0', 0, -6.5, 1.2 * flame, 2.6 * flame)
    lighter(g, () => glow(g, 0, -9, 24, '#ff9a30', 0.55 * flame))
  })
}

/** Two friends on the balcony. The lamplighter lights her first lamp, and it is that one. */
export const firstLamp: ShotPainter = (S) => {
  const { g, t, T, d } = S
  morningSky(g, 160, 92)
  skyTrain(S, lerp(190, 300, t / d), lerp(66, 48, t / d), 0.2, 0.16)
  rooftops(g, 138, T)
  balcony(g)
  const flame = eOut(seg(t, 1.3, 1.9))
  lantern(S, 160, 172, 1.5, flame * (1 + 0.08 * Math.sin(11 * T)))
  S.bust('gabesku', 84, LOW, 120, { flip: true, v: { mood: 'gentle', closed: t > 2.6 } })
  S.bust('vegyx', 236, LOW, 120, { v: t > 2 ? { mood: 'gentle' } : {} })
}

/** A board on a post for the calendar, the middle of its upper edge at the point. */
const board = prop((g) => {
  const [wood, light, dark] = ['#7a4c30', '#a8744a', '#43281a']
  rect(g, dark, -8, 120, 16, 70)
  rect(g, wood, -6, 120, 11, 70)
  for (const x of [-2, 2]) rect(g, dark, x, 134, 1, 52)
  // A little roof with the night's snow on it.
  poly(g, dark, [-74, 8, 0, -14, 74, 8, 74, 14, -74, 14])
  poly(g, light, [-70, 8, 0, -12, 70, 8])
  poly(g, '#ffffff', [-76, 5, 0, -19, 76, 5, 72, 9, 40, 0, 22, -2, 0, -9, -30, 1, -50, 3, -72, 9])
  rect(g, dark, -64, 10, 128, 126)
  for (let i = 0; i < 6; i++) {
    rect(g, i % 2 ? wood : '#865636', -62, 12 + 20 * i, 124, 19)
    rect(g, dark, -62 + 17 * i, 20 + 20 * i, 18, 1)
  }
  for (const x of [-60, 55]) for (const y of [16, 126]) rect(g, '#e0b050', x, y, 5, 5)
})

/** What holds its leaves. */
const binding = prop((g) => {
  rect(g, '#b02a28', -53, 18, 106, 15)
  rect(g, '#e05a4c', -53, 18, 106, 3)
  for (const x of [-34, 0, 34]) {
    ell(g, '#3a1418', x, 27, 4, 3)
    rect(g, '#d8dce8', x - 1, 12, 3, 15)
  }
})

const sun = prop((g) => {
  ell(g, '#f0b030', 0, 0, 11, 11)
  for (let i = 0; i < 12; i++) {
    const [dx, dy] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)]
    line(g, '#f0a020', 3, 14 * dx, 14 * dy, 20 * dx, 20 * dy)
  }
})

/** The calendar has a new leaf, and the wind has found out that there are more under it. */
export const newLeaf: ShotPainter = (S) => {
  const { g, T } = S
  feast(S)
  board(S, 160, 52)
  for (let i = 3; i > 0; i--) rect(g, i % 2 ? '#bca888' : '#f0e4c8', 107 + i, 70 + i, 106, 106 + i)
  const curl = 17 + 7 * Math.sin(3 * T)
  poly(g, '#fff8e8', [108, 70, 213, 70, 213, 176 - curl, 213 - curl, 176, 108, 176])
  poly(g, '#d8c49c', [213, 176 - curl, 213 - curl, 176, 211 - 0.9 * curl, 174 - 0.9 * curl])
  binding(S, 160, 52)
  sun(S, 160, 113)
  g.fillStyle = '#b02a28'
  g.font = 'bold 19px sans-serif'
  g.textAlign = 'center'
  g.textBaseline = 'middle'
  g.fillText(t('СЕГОДНЯ', 'TODAY'), 160, 148, 94)
  confetti(g, T)
}
