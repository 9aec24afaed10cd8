// Dashas: the foes in her viewfinder, and a hail of ice when the shutter clicks.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eIn, eOut, fireTail, flare, flash, foeCenter } = Kit
const { foes, hx, lerp, placed, rect, seg } = Kit
const { shine, vignette } = Kit
const SNAP = 0.55

function focus(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { x, y } = foeCenter(P)
  const closed = eOut(seg(t, 0, 0.4))
  backdrop(S, P, 0.1)
  foes(S, P)
  flash(g, '#6a84a8', 0.2)
  vignette(g, 0.5)
  Kit.viewfinder(g, T, g._wide ? 189 : 136)
  Kit.brackets(g, '#9affb0', x, y, lerp(80, 30, closed), lerp(66, 26, closed), 9)
  if (t > 0.4) Kit.brackets(g, '#9affb0', x, y, 31, 27, 10)
  rect(g, '#ffffff', 155, 120, 11, 1)
  rect(g, '#ffffff', 160, 118, 1, 5)
}

function hail(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const aim = foeCenter(P)
  backdrop(S, P, 0.3, '#06223a')
  shine(g, aim.x, aim.y + 20, 130, '#58b8ff', 0.35 * seg(t, 0.8, 1.1))
  foes(S, P, { flash: t > 0.87 ? 0.25 + 0.2 * Math.sin(40 * t) : 0 })
  for (let i = 0; i < 18; i++) {
    const since = t - SNAP - 0.03 * i
    if (since <= 0) continue
    const x = aim.x - 115 + (220 * (((7 * i) % 18) + hx(i, 1, 21))) / 18
    const y = 130 + 60 * hx(i, 2, 21)
    const left = 1 - eIn(seg(since, 0, 0.32))
    const melted = seg(since, 0.32, 0.82)
    const heading = Math.atan2(y + 30, 90)
    const length = 24 + 14 * hx(i, 3, 21)
    placed(g, x - 90 * left, y - (y + 30) * left, heading, 1, () => {
      if (left > 0) fireTail(g, -length, 0, 0, 50, 3, '#8adfff', 0.7)
      Kit.crystal(g, -0.8 * length, 0, length, 0, 1 - melted)
    })
    if (melted > 0 && melted < 1) {
      shine(g, x, y, 22, '#bfefff', 0.7 * (1 - melted) ** 3)
      Kit.shards(g, melted, x, y, 6, i, '#bfefff', 30)
    }
  }
  Kit.snowfall(g, T, 60, 3, { speed: 80, wind: 60 })
  flare(S, '#ffffff', 1, SNAP, SNAP + 0.14)
}

const takeThePicture = (S: Kit.CineStage, P: Kit.CutInProps): void => (S.t < SNAP ? focus : hail)(S, P)

export const dashasUlt = {
  ult: {
    line: 'Замри, дубль последний!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.12, 'select'],
      [0.5, 'ticket'],
      [0.55, 'glint'],
      [0.85, 'break'],
    ],
    act: takeThePicture,
  },
} satisfies Partial<Kit.HeroFilms>
