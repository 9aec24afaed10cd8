// Drahubrem marks every foe, and Queblik delivers the news about them.
import { type Context, clipped } from '../../../../art/canvas.ts'
import { COMBO_FEET } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { ell, eOut, fig, FLOOR, hx, lerp, lighter, rect, rgba, seg, addGlow } = Kit
const RED = '#ff6a6a'
const BLUE = '#4aa2ea'

function scan(g: Context, t: number, { foes }: Kit.FusionProps): void {
  const grid = rgba(BLUE, 0.1)
  for (let x = -60; x < 380; x += 20) rect(g, grid, x, 0, 1, Kit.LH)
  for (let y = 0; y < Kit.LH; y += 20) rect(g, grid, 0, y, Kit.LW, 1)
  for (const [i, { x, y, s }] of foes.entries()) {
    const locked = eOut(seg(t, 0.2 + 0.12 * i, 0.4 + 0.12 * i))
    // Foes are locked 0.12 apart; until its turn comes, a foe gets no brackets and no dot.
    if (locked <= 0) continue
    const middle = y - 0.45 * s
    // The brackets close in on the foe as locked goes from 0 to 1. For s = 100 the half width
    // shrinks from 75 to 35, and the half height from 82 to 42.
    const halfW = s * (0.35 + 0.4 * (1 - locked))
    const halfH = s * (0.42 + 0.4 * (1 - locked))
    Kit.brackets(g, x, middle, halfW, halfH, RED, 6)
    ell(g, RED, x + halfW + 6, middle - halfH + 4, 2, 2)
  }
}

/**
 * Draws the small portrait panel, placed from the right edge and the floor. Drahubrem appears in
 * this scene through the panel and has no standing figure.
 */
function inset(S: Kit.CineStage, { look }: Kit.FusionProps['m'][number]): void {
  const { g } = S
  const [x, y] = [Kit.LW - 82, FLOOR - 74]
  rect(g, '#0a1a2a', x, y, 68, 68)
  for (const edge of [y, y + 67]) rect(g, BLUE, x, edge, 68, 1)
  // The clip leaves 2 free on each side, so the bust can't paint over the blue edges or spill out
  // of the panel.
  clipped(g, { x: x + 2, y: y + 2, w: 64, h: 64 }, () => S.bust(look, x + 34, FLOOR - 6, 64, { flip: true }))
}

function specialIssue(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [queblik, drahubrem] = P.m
  const aim = Kit.foeCenter(P)
  const blast = seg(t, 1.15, 1.6)

  Kit.backdrop(S, P, 0.25, '#001020')
  Kit.foes(S, P)
  scan(g, t, P)
  fig(S, queblik, 64, COMBO_FEET)
  for (let i = 0; i < 9; i++) {
    // The papers leave 0.024 apart and fly for 0.24. The first lands at 0.99 and the last at
    // 1.182, just after the blast has begun.
    const flown = seg(t, 0.75 + 0.024 * i, 0.99 + 0.024 * i)
    if (flown <= 0) continue
    // The sway is multiplied by 1 - flown and so dies out on arrival, which lets each paper end
    // exactly at its own spot around the aim.
    const x = lerp(100, aim.x + 120 * (hx(i, 1, 5) - 0.5), eOut(flown)) + 8 * Math.sin(9 * flown + i) * (1 - flown)
    // The sine lifts the path by 40 halfway and by nothing at either end, so it makes an arc
    // without moving the start or the landing.
    const y = lerp(130, aim.y + 60 * (hx(i, 2, 5) - 0.5), eOut(flown)) - 40 * Math.sin(Math.PI * flown)
    Kit.newspaper(g, x, y, 6 * T + i, 1 - 0.4 * blast, 1 - blast)
  }
  if (blast > 0) {
    lighter(g, () => {
      for (let j = 0; j < 3; j++) {
        const from = 8 * T + 2 * j
        // Three flat arcs widen from the aim as the blast grows, and fade at the same rate. The
        // step of 2 in their starting angle keeps them from turning as one.
        Kit.arc(g, rgba('#7affc0', 1 - blast), 2, aim.x, aim.y, 20 + 110 * blast + 10 * j, 8 + 36 * blast + 4 * j, from, from + 4)
      }
    })
    addGlow(g, aim.x, aim.y, 80, '#5fe0a8', 1 - blast)
  }
  Kit.flare(S, '#ffffff', 0.5, 1.15, 1.2625)
  // Comes last so that neither the papers nor the blast covers the panel.
  inset(S, drahubrem)
}

Kit.addFusionFilm('f_rumor', {
  lines: [
    [1, 'Параграф пять: цели опознаны.'],
    [0, 'Свежий номер! Ветер — за доплату.'],
  ],
  swap: 0.75,
  d: 1.6,
  sfx: [
    [0.1, 'select'],
    [0.3, 'select'],
    [0.5, 'select'],
    [0.8, 'whoosh'],
    [1.15, 'break'],
  ],
  act: specialIssue,
})
