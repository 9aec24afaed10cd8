// Grorax: four circles, her one spell, and a fall flat on the ground.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, ell, eOut, flare, foeCenter, jolted, lerp, LH } = Kit
const { line, placed, poly, rect, seg, shine, skyOf, without } = Kit

const BLAST = 0.88

/** Her staff, leaning to the right by the angle; tells where its stone is. */
function staff(g: Context, hand: Kit.Point, lean: number): Kit.Point {
  placed(g, hand.x, hand.y, lean, 1, () => {
    line(g, '#6a4a3a', 3, -4, 62, 3, -38)
    ell(g, '#c83030', 3, -40, 5, 5)
    ell(g, '#ffb0a0', 2, -42, 1.5, 1.5)
  })
  return { x: hand.x + 3, y: hand.y - 40 }
}

/** Her hat without her head, with its brim at the point. */
function hat(g: Context, felt: string, x: number, y: number, rot: number): void {
  placed(g, x, y, rot, 1.5, () => {
    poly(g, felt, [-9, 0, -5, -14, 2, -21, 11, -19, 6, -14, 9, 0])
    rect(g, '#e08030', -9, -5, 18, 3)
    ell(g, '#e0a030', 0, 1, 19, 5)
    ell(g, felt, 0, 0, 18, 4)
  })
}

function castTheOneSpell(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { x, y } = foeCenter(P)
  const blown = seg(t, BLAST, 1.6)
  const spent = t >= 1.1
  const toppled = eOut(seg(t, 1.16, 1.42))
  // The stack slides down as far as its top circle needs to show below the black band.
  const lowest = Math.max(y - 70, BAR + 56)

  skyOf(g, '#120610', '#1a0a0a', [0.55, '#3a1418'])
  Kit.stars(g, T, 50, 4, 0.9, 120)
  Kit.vgrad(g, y + 16, LH, [
    [0, '#3c1c18'],
    [1, '#120608'],
  ])
  jolted(S, 0.95, 5, () => {
    shine(g, x, y, 100, '#ff6a20', 0.4 * seg(t, 0.1, 0.7))
    Kit.felling(S, P, BLAST)
    for (let i = 0; i < 4; i++) {
      const open = eOut(seg(t, 0.05 + 0.126 * i, 0.33 + 0.126 * i))
      const rx = (40 + 10 * i) * open
      Kit.runeCircle(
        g,
        x,
        lowest - 16 * i,
        rx,
        rx / 4,
        (i % 2 ? -1.5 : 1.5) * T,
        i % 2 ? '#ff6a5a' : '#ffb070',
        open * (1 - blown),
      )
    }
    if (t >= 0.72 && t < 1.168) {
      const width = lerp(8, 14, seg(t, 0.72, 0.9))
      const dropped = (y - BAR) * eOut(seg(t, 0.72, 0.8))
      rect(g, '#fff4e0', x - width / 2, BAR, width, dropped)
      shine(g, x, BAR + dropped, 30, '#fff4e0', 1)
    }
    if (t < BLAST) return
    Kit.boom(g, x, y, blown, '#ff6a20')
    Kit.sparks(g, T, x, y, 30, 7, '#ffb050', 130)
  })
  // Her one spell takes all that she has: she goes down as she stands, and her hat rolls away.
  const felt = P.look.acc?.find((one) => one.startsWith('witchhat'))?.split(':')[1] ?? '#5a3c2c'
  const bare = { ...P, look: { ...P.look, ...without(P, 'mstaff') } }
  const her: Kit.FigureOptions = {
    s: lerp(0.9, 0.8, toppled),
    grows: true,
    pose: spent ? Kit.between('sink', 'lie', toppled) : t < 0.1 ? 'stand' : 'lift',
    v: spent ? { ...without(bare, 'witchhat'), closed: true } : {},
  }
  const [herX, herY] = [lerp(64, 84, toppled), lerp(212, 184, toppled)]
  if (spent) Kit.shadow(g, herX, herY, 130)
  const hand = Kit.acted(S, bare, herX, herY, her)
  if (spent) {
    const rolled = eOut(seg(t, 1.1, 1.42))
    staff(g, { x: herX + 14, y: herY + 9 }, 1.46 * toppled)
    hat(g, felt, lerp(82, 166, rolled), lerp(84, 183, rolled), 6.1 * rolled)
  } else {
    const tip = staff(g, hand, 0)
    shine(g, tip.x, tip.y, 20 + 3 * Math.sin(16 * T), '#ff6a5a', seg(t, 0, 0.3) * (1 - seg(t, BLAST, 1.1)))
    Kit.grip(S, bare.look, herX, herY, { k: 2, ...her })
  }
  flare(S, '#fff0e0', 0.9, BLAST, 0.988)
}

export const groraxUlt = {
  ult: {
    line: 'Прогноз: ясно, местами ВЗРЫВ!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'tech'],
      [0.72, 'rumble'],
      [0.95, 'break'],
      [1.02, 'crit'],
    ],
    act: castTheOneSpell,
  },
} satisfies Partial<Kit.HeroFilms>
