// Dashas: the foes in her viewfinder, and a hail of ice when the shutter clicks.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eIn, eOut, flash, foeCenter, foes, hx, lerp, rect, seg } = Kit
const SNAP = 0.55

function focus(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { x, y } = foeCenter(P)
  const closed = eOut(seg(t, 0, 0.4))
  backdrop(S, P, 0.1)
  foes(S, P)
  flash(g, '#6a84a8', 0.2)
  Kit.viewfinder(g, T)
  Kit.brackets(g, x, y, lerp(80, 30, closed), lerp(66, 26, closed), '#9affb0', 9)
  rect(g, '#ffffff', 155, 120, 11, 1)
}

function hail(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  backdrop(S, P, 0.3, '#06223a')
  foes(S, P)
  for (let i = 0; i < 18; i++) {
    const since = t - SNAP - 0.03 * i
    if (since <= 0) continue
    const [x, y] = [lerp(20, 300, hx(i, 1, 21)), lerp(130, 190, hx(i, 2, 21))]
    const above = 1 - eIn(seg(since, 0, 0.32))
    const melted = seg(since, 0.32, 0.82)
    Kit.crystal(g, x - 90 * above, y - (y + 30) * above, 18 + 10 * hx(i, 3, 21), Math.atan2(y + 30, 90), 1 - melted)
    if (melted > 0 && melted < 1) Kit.shards(g, melted, x, y, 6, i, '#bfefff', 30)
  }
  Kit.snowfall(g, T, 60, 3, { speed: 80, wind: 60 })
  Kit.flare(S, '#ffffff', 1, SNAP, SNAP + 0.14)
}

const takeThePicture = (S: Kit.CineStage, P: Kit.CutInProps): void => (S.t < SNAP ? focus : hail)(S, P)

Kit.addFilms('dashas', {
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
})
