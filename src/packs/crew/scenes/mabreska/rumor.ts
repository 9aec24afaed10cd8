// Drahubrem marks every foe, and Queblik delivers the news about them.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, ell, hx, lerp, lighter, rect, rgba, seg, shine } = Kit
const RED = '#ff6a6a'
const BLUE = '#4aa2ea'

function scan(g: Context, t: number, { foes }: Kit.FusionProps): void {
  const grid = rgba(BLUE, 0.1)
  for (let x = -60; x < 380; x += 20) rect(g, grid, x, 0, 1, Kit.LH)
  for (let y = 0; y < Kit.LH; y += 20) rect(g, grid, 0, y, Kit.LW, 1)
  for (const [i, { x, y, s }] of foes.entries()) {
    const locked = eOut(seg(t, 0.2 + 0.12 * i, 0.4 + 0.12 * i))
    if (locked <= 0) continue
    const middle = y - 0.45 * s
    const halfW = s * (0.35 + 0.4 * (1 - locked))
    const halfH = s * (0.42 + 0.4 * (1 - locked))
    Kit.brackets(g, RED, x, middle, halfW, halfH, 6)
    ell(g, RED, x + halfW + 6, middle - halfH + 4, 2, 2)
  }
}

/** Drahubrem reads the foes off her tablet, and points each out. */
function reader(S: Kit.CineStage, who: Kit.FusionProps['m'][number], t: number): void {
  const { g } = S
  const o: Kit.FigureOptions = { pose: t < 0.18 ? 'aim' : 'reach', v: t > 0.15 ? { mouth: 'open' } : { mood: 'stern' } }
  const { x, y } = Kit.near(S, who, 52, o)
  shine(g, x + 10, y - 8, 40, '#8adfff', 0.7)
  Kit.placed(g, x, y, 0, 1.4, () => {
    rect(g, '#dce8f4', -2, -20, 20, 26)
    rect(g, '#1c5a9a', 0, -18, 16, 22)
    for (let row = 0; row < 4; row++) rect(g, row === Math.floor(9 * t) % 4 ? RED : '#8adfff', 2, -15 + 5 * row, 12, 2)
  })
}

/** The wind that goes round the foes and carries the papers. */
function whirl(g: Context, T: number, { x, y }: Kit.Point, k: number, a: number, near: boolean): void {
  lighter(g, () => {
    for (let j = 0; j < 5; j++) {
      const from = (near ? 0 : Math.PI) + 0.3 * Math.sin(9 * T + j)
      const r = (34 + 60 * k) * (0.7 + 0.12 * j)
      Kit.arc(g, rgba(j % 2 ? '#d8ffee' : '#7affc0', a), 3 - 0.4 * j, x, y + 30 - 16 * j, r, 0.28 * r, from, from + Math.PI)
    }
  })
}

function specialIssue(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [queblik, drahubrem] = P.m
  const aim = Kit.foeCenter(P)
  const blast = seg(t, 1.15, 1.6)
  const gale = eOut(seg(t, 0.95, 1.2))
  const lifted = 26 * gale * (1 - Kit.eIn(blast))
  const read = t < 0.72

  const papers = (near: boolean): void => {
    for (let i = 0; i < 14; i++) {
      const flown = eOut(seg(t, 0.75 + 0.016 * i, 0.99 + 0.016 * i))
      const angle = 7 * T + (Math.PI * i) / 7
      // Those on the other side are drawn unseen: each keeps its number among the film's things.
      const seen = flown > 0 && Math.sin(angle) > 0 === near
      const [r, high] = [44 + 50 * hx(i, 1, 5) + 130 * blast, 50 * (hx(i, 2, 5) - 0.5)]
      const x = lerp(110, aim.x + r * Math.cos(angle), flown)
      const y = lerp(110, aim.y + 0.28 * r * Math.sin(angle) + high, flown)
      Kit.newspaper(g, x, y, 6 * T + i, near ? 1.15 : 0.85, seen ? 1 - blast : 0)
    }
  }

  Kit.jolted(S, 1.15, 4, () =>
    S.cam(aim.x - 26, lerp(120, aim.y, 0.6), read ? 1.6 : 1.45, () => {
      Kit.backdrop(S, P, 0.2, '#001020')
      if (gale > 0) shine(g, aim.x, aim.y, 110, '#5fe0a8', 0.7 * gale * (1 - blast))
      whirl(g, T, aim, gale + blast, gale * (1 - blast), false)
      papers(false)
      for (const [i, one] of P.foes.entries()) {
        const blown = { hit: t - 0.96, x: one.x + 6 * gale * Math.sin(14 * T + 2 * i), y: one.y - lifted }
        Kit.foe(S, one, t < 1.15 ? blown : { hit: t - 1.15, felled: ['wind', t - 1.15] })
      }
      if (t < 1.15) scan(g, t, P)
      whirl(g, T, aim, gale + blast, gale * (1 - blast), true)
      papers(true)
    }),
  )
  if (read) reader(S, drahubrem, t)
  else {
    // He throws the whole edition.
    const pose = t < 0.86 ? 'raise' : t < 1.2 ? 'strike' : 'open'
    const hand = Kit.near(S, queblik, 58, { pose, v: { mouth: 'open', closed: t > 1.2 } })
    if (t < 0.86) for (const turn of [-0.3, 0, 0.3]) Kit.newspaper(g, hand.x, hand.y - 6, turn, 1.6, 1)
  }
  Kit.flare(S, '#ffffff', 0.5, 0.72, 0.8)
  Kit.flare(S, '#ffffff', 0.5, 1.15, 1.2625)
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
