// What stands behind the heroes in their closing pose.
import type { Context } from '../../../art/canvas.ts'
import * as Art from '../../../cine/cut-ins/kit.ts'
import { blackHole, rock } from '../../intros/props/home.ts'
import { amp, barrel, crate } from '../../intros/props/queklim.ts'
import { petals } from '../../intros/props/scatter.ts'
import { can, hoop, kite, tent, tile } from '../../intros/props/trades.ts'
import * as Place from './backdrops.ts'
import * as Being from './creatures.ts'
import { note, rune2d, star4 } from './magic.ts'
import * as Thing from './things.ts'

const { hx, LH, rect, rgba } = Art
const { cos, PI, round, sin } = Math

type Back = (g: Context, T: number) => void

/** Calls `paint` for `n` things that fall over the whole stage, or rise at a negative pace. */
function falling(T: number, n: number, pace: number, paint: (x: number, y: number, i: number) => void): void {
  for (let i = 0; i < n; i++) {
    const phase = (((pace * T + hx(i, 1, 81)) % 1) + 1) % 1
    paint(-40 + 400 * hx(i, 2, 81) + 5 * sin(2 * T + i), -10 + (LH + 20) * phase, i)
  }
}

const hall =
  (paint: Back): Back =>
  (g, T) => {
    Place.guildBack(g, T)
    paint(g, T)
  }

const hill =
  (light: string, paint?: Back): Back =>
  (g, T) => {
    Place.hillBack(g, T, light)
    paint?.(g, T)
  }

const meadow =
  (walls: boolean, paint?: Back): Back =>
  (g, T) => {
    Place.plainBack(g, T, walls)
    paint?.(g, T)
  }

/** The boards on which one stands at the lake. */
const jetty = Art.thing((g) => {
  const edge = (y: number): number => 42 + (y - 196)
  for (let y = 196; y < LH; y += 6) {
    const half = edge(y)
    Art.poly(g, y % 12 ? '#8a6038' : '#7c5430', [160 - half, y, 160 + half, y, 166 + half, y + 6, 154 - half, y + 6])
    rect(g, '#4a3018', 160 - half, y, 2 * half, 1)
  }
  rect(g, '#b08450', 160 - edge(196), 196, 2 * edge(196), 1)
  for (const side of [-1, 1]) {
    rect(g, '#5a3c20', 158 + 46 * side, 184, 5, 22)
    rect(g, '#a87a48', 158 + 46 * side, 184, 5, 2)
  }
})

const lake =
  (clean: number, paint?: Back): Back =>
  (g, T) => {
    Place.lakeBack(g, T, clean)
    jetty(g, 0, 0)
    paint?.(g, T)
  }

const smoke =
  (col: string, paint?: Back): Back =>
  (g, T) => {
    Place.smokeBack(g, T, col)
    paint?.(g, T)
  }

const snow: Back = (g, T) =>
  falling(T, 40, 0.22, (x, y, i) => rect(g, rgba('#ffffff', 0.8), round(x), round(y), 1 + (i % 3 ? 0 : 1), 1))

const BACKS: Readonly<Record<string, Back>> = {
  pugrigre: meadow(true, (g, T) => {
    Being.toad(g, 52, 208, 0.55, T, { puff: 0.5 + 0.5 * sin(2 * T), flip: true })
    Thing.coin(g, 240, 206, 4, 0.6)
  }),
  // She can stand on it.
  zibek(g, T) {
    Place.lakeBack(g, T, 1)
    Being.gator(g, 46, 186, 0.8, 0.3 + 0.3 * sin(3 * T))
    Being.gator(g, 276, 200, 0.9, 0.3 + 0.3 * sin(3 * T + 2), -1)
  },
  grorax: smoke('#ff5a3a', (g, T) => {
    for (let i = 0; i < 3; i++) rune2d(g, 160, 40 + 22 * i, 130 - 30 * i, 26 - 6 * i, (i % 2 ? -0.5 : 0.5) * T, '#ff6a5a', 0.5)
    // What is left of the castle.
    const ruin = '#0c0608'
    Art.poly(g, ruin, [0, 222, 320, 218, 320, LH, 0, LH])
    Art.poly(g, ruin, [22, 224, 32, 178, 44, 172, 50, 190, 60, 186, 70, 224])
    Art.poly(g, ruin, [246, 224, 254, 180, 264, 188, 272, 166, 284, 176, 294, 224])
  }),
  rageplo: Place.cabbageField,
  fogor: hall((g, T) => falling(T, 16, 0.4, (x, y, i) => Thing.coin(g, x, y, 2.6, 5 * T + i))),
  peretrain: hill('#b48cff', (g, T) => Being.laiduth(g, 62, 214, 1.6, T)),
  kaiskyn: hill('#a8d8ff', snow),
  brokefas: hall((g, T) => {
    Place.openSky(g, 60)
    const beat = Math.abs(sin(8 * T))
    for (const x of [16, 260]) for (const y of [126, 174]) amp(g, x, y, 44, 46, beat)
    falling(T, 10, -0.3, (x, y, i) => note(g, x, y, 1.2, i % 2 ? '#8ac8ff' : '#ffffff', 0.8))
  }),
  vaiho: hall((g) => {
    Being.teddy(g, 50, 208, 1.5)
    Being.teddy(g, 276, 210, 1.2)
  }),
  queblik: meadow(true, (g) => {
    crate(g, 236, 186, 40, 30, '#9a7040')
    barrel(g, 60, 214, 1, 0, 'lid')
  }),
  hook: hill('#ffb040', (g, T) => Being.drillBot(g, 46, 212, 1.5, T)),
  drahubrem: lake(0.8, snow),
  quainyk: hill('#ff8a5a', (g, T) => Thing.cup(g, 58, 210, 2.2, '#3a1c0c', T, 1)),
  lablun: smoke('#e8c040', (g, T) => {
    blackHole(g, 62, 66, 15, T)
    for (let i = 0; i < 7; i++)
      rock(g, 62 + (40 + 9 * i) * cos(0.5 * T + i), 70 + (14 + 3 * i) * sin(0.5 * T + i), 3 + (i % 3), T + i, '#8a7aa8')
  }),
  gabesku: lake(1, (g, T) => petals(g, T, 20, 4)),
  trikeshal: meadow(false, (g) => {
    for (const [x, y, s] of [
      [30, 196, 0.9],
      [76, 206, 1.2],
      [246, 206, 1.2],
      [292, 196, 0.9],
    ])
      Thing.flower(g, x, y, s, 1, 0)
  }),
  bigroth: (g, T) => {
    Place.stableBack(g, T, 0.8)
    Being.teddy(g, 62, 216, 1.8)
  },
  bigar: hill('#a8e0ff', (g) => {
    for (const [i, x] of [20, 62, 94, 226, 258, 300].entries())
      Thing.iceSword(g, x, 184 + 8 * (i % 3), 3.14 + 0.3 * (hx(i, 1, 3) - 0.5), 44)
  }),
  zhiragan: meadow(false, (g, T) => {
    petals(g, T, 26, 5)
    Thing.gourd(g, 60, 204, 1.4, 0.1)
  }),
  dyfyn: hill('#ffb070', (g) => {
    Thing.trashCan(g, 262, 214, 1.2)
    Thing.trashCan(g, 50, 208, 1)
  }),
  dytron: lake(0.2),
  baifam: (g, T) => {
    Place.stableBack(g, T, 1)
    tent(g, 58, 216, 1.4, true)
    can(g, 250, 214, 1.3, 0)
  },
  bloklovar: (g, T) => {
    Place.cabbageField(g, T)
    Being.smugCabbage(g, 56, 202, 3, 0)
  },
  quadyk: meadow(true, (g, T) => {
    Being.toad(g, 56, 212, 0.45, T, { flip: true })
    for (let i = 0; i < 3; i++) {
      const turn = 3 * T + (2 * PI * i) / 3
      star4(g, 76 + 16 * cos(turn), 160 + 4 * sin(turn), 4, '#ffe060')
    }
  }),
  greglair: hall((g, T) => falling(T, 12, 0.14, (x, y, i) => tile(g, x, y, 1, i, T + i))),
  taiplo: hall((g) => {
    for (const [i, x] of [26, 50, 74, 246, 270, 294].entries())
      for (let n = 0; n < 4 + (i % 3) * 3; n++) Thing.coin(g, x, 206 - 3 * n, 8, 0)
  }),
  vaglol: meadow(false, (g, T) => {
    for (const [i, x] of [40, 96, 236, 290].entries())
      kite(g, x, 60 + 18 * (i % 2), 1.2, ['#e8503a', '#f0b030', '#3a8ae0', '#58b858'][i], T, i)
  }),
  bethoth: hall((g) => {
    for (const [i, x] of [30, 74, 248, 292].entries()) Thing.sheet(g, x, 100 + 14 * (i % 2), 34, 44, 0.12 * (i % 2 ? 1 : -1), 7)
  }),
  mitolar: smoke('#b8a8ff', (g, T) => {
    for (const [x, y, r, way] of [
      [40, 60, 34, 1],
      [88, 96, 20, -1.6],
      [282, 72, 30, -1],
      [240, 40, 16, 1.8],
      [262, 128, 18, 1.7],
    ])
      Thing.gear(g, x, y, r, 0.4 * way * T, '#5a4c38')
  }),
  plagyl: smoke('#ff9a5a', (g, T) => {
    for (const x of [56, 264]) {
      rect(g, '#3a2a2a', x - 2, 150, 4, 70)
      hoop(g, x, 110, 36, T, 0.9)
    }
  }),
  dashas: lake(1, snow),
  veklaith: lake(1),
}

/** Fills the stage behind a hero's closing pose. */
export function poseBack(g: Context, key: string, T: number): void {
  const back = BACKS[key] ?? Place.hillBack
  back(g, T)
}
