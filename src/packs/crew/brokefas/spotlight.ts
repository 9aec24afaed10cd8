// Brokefas gives a concert, and somebody in the first row can't help nodding.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.brokefas = {
  brief: 'brother',
  jury: 'pose',
  beats: scene({
    gig: `${Kit.BAR}: 0.05 strum, 0.5 strum, 0.95 strum, 1.2 cheer`,
    brother: `${Kit.BAR / 2}: 0.05 strum, 0.4 text, 0.7 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 tech, 0.2 strum, 0.5 star4`,
  }),
}

const { ell, eOut, hx, line, path, placed, rect, rgba, seg, addGlow } = Kit
const { abs, floor, sin, PI } = Math
const BLUE = '#8ac8ff'
const STICKS = ['#ff7ac0', '#7ad8ff', '#ffd860', '#8af0a0']

/** Notes that rise from the point and drift to one side. */
function music(g: Kit.Context, T: number, x: number, y: number, n: number, colour: string, a = 1): void {
  for (let i = 0; i < n; i++) {
    const k = (0.9 * T + i / n) % 1
    Kit.lighter(g, () =>
      Kit.lettering(g, i % 2 ? '♫' : '♪', x + 40 * k, y - 50 * k, `bold 14px ${Kit.SERIF}`, rgba(colour, a * (1 - k))),
    )
  }
}

/** The first row from behind; each waves a glow stick. */
function firstRow(S: Kit.CineStage, jump: number): void {
  const { g, T } = S
  const up = 4 * jump * abs(sin((PI * T) / Kit.BEAT))
  for (const [i, id] of ['shozhim', 'blipefor', 'klidryfax', 'pugrigre'].entries()) {
    const x = 50 + 74 * i
    S.fig(Kit.lookOf(id, S.game, true), x, 316 - up, { k: 1.875, tint: '#120c2c', a: 0.9 })
    const sway = 0.35 * sin(6 * T + i)
    const tip = { x: x + 22 + 26 * sin(sway), y: 176 - up }
    Kit.lighter(g, () => line(g, STICKS[i], 3, x + 22, 202 - up, tip.x, tip.y))
    addGlow(g, tip.x, tip.y, 10, STICKS[i], 0.8)
  }
}

/** Its body is around the point; the neck points along `rot`. */
const axe = Kit.thing((g) => {
  rect(g, '#7a4c2c', 10, -1.5, 30, 3)
  rect(g, '#2a1c1c', 40, -2.5, 6, 5)
  ell(g, '#2a58d8', -6, 0, 9, 8)
  ell(g, '#2a58d8', 5, 0, 7, 6)
  ell(g, '#10142c', 1, 0, 3, 3)
  for (const string of [-1, 0, 1]) rect(g, '#dce4f4', -8, string - 0.25, 52, 0.5)
})

/** One hand on the strings, and one on the neck. */
const PLAYS = Kit.poseOf([0, 0, [26, 84], [46, 128], [0, 0], [0, 0]], 'guitar')

function gig(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.stageFloor(g, 0.55)
  for (const [i, col] of ['#2d5bd3', '#ff6aa8', '#ffd060'].entries())
    Kit.beam(g, 90 + 70 * i, col, 0.5 + 0.5 * sin(4 * T + 2 * i), 40)
  const playing = {
    pose: PLAYS,
    v: Kit.unarmed({ look: hero }),
    hands: [-1],
    holds: ({ x, y }: Kit.Point) => axe(g, x, y, 1.1, -0.5 + 0.05 * sin(14 * T)),
  } as const
  Kit.guest(S, hero, Kit.CX, 0.6, playing, 198)
  music(g, T, 190, 130, 4, BLUE)
  firstRow(S, seg(t, 0.3, 0.5))
  Kit.vignette(g, 0.4)
}

function brother(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.hallShot(
    S,
    () => {
      S.bust('trikeshal', 220, 252 + 2 * sin(8 * T) * seg(t, 0.2, 0.4), 134)
      music(g, T, 270, 140, 3, '#ffd860', seg(t, 0.3, 0.5))
      S.bust(hero, 84, 252, 128)
      Kit.wink(S, hero, 84, 252, 128, seg(t, 0.55, 0.65), { side: 1 })
      axe(g, 112, 232, 1.4, -0.3)
    },
    0.4,
  )
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.3))
  Kit.poseShot(S, hero, BLUE, {
    behind() {
      for (let i = 0; i < 6; i++) {
        const bolt = [30 + 52 * i, 30]
        for (let j = 1; j < 5; j++) bolt.push(30 + 52 * i + 22 * (hx(i, j, floor(10 * T)) - 0.5), 30 + 20 * j)
        path(g, rgba('#c8e8ff', up), 2, bolt)
      }
    },
    before() {
      if (up > 0) placed(g, 226, 214, 0, up, () => axe(g, 0, 0, 2.2, -0.7))
    },
  })
}

Kit.PAINTERS.brokefas = { gig, brother, pose }
Kit.CUT_LINES.brokefas = {
  gig: 'Задний ряд! Стены! Не слышу вас!',
  brother: 'Брат кивнул! Он так танцует!',
  pose: 'На бис! Я ещё первую не доиграла!',
}
Kit.QUOTES.brokefas = 'Раз, два, раз-два-три! Кто оглох, тот сидел в первом ряду.'
