// Grorax: four circles, her one spell, and a fall flat on the ground.
// Her skill only gathers for it.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { backdrop, BAR, ell, eOut, flare, foeCenter, jolted, lerp, LH } = Kit
const { lightBeam, line, placed, poly, rect, seg, shine, skyOf, standing, thrown, vignette, without } = Kit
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

function gatherTheBlast(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const gathered = seg(t, 0.2, 0.85)

  backdrop(S, P, 0.55 + 0.25 * gathered, '#140404')
  shine(g, 146, 130, 90, '#ff4020', 0.3 * gathered)
  // Clouds draw together over her.
  for (let i = 0; i < 12; i++) {
    const aside = (i % 2 ? 1 : -1) * (20 + 15 * i + 130 * (1 - eOut(gathered)))
    for (const [j, grey] of ['#6a4a58', '#4a3644', '#342634'].entries())
      ell(g, grey, 160 + aside + 9 * j, 54 - 7 * j + 6 * ((5 * i) % 3), 30 - 5 * j, 9 + ((3 * i) % 5))
  }
  // Circles rise round her, and the wind with them.
  for (let i = 0; i < 4; i++) {
    const up = eOut(seg(t, 0.12 + 0.16 * i, 0.5 + 0.16 * i))
    Kit.runeCircle(
      g,
      140,
      212 - 34 * i * up,
      74 - 10 * i,
      17 - 2 * i,
      (i % 2 ? -3 : 3) * t,
      i % 2 ? '#ff6a5a' : '#ffb070',
      0.8 * up,
    )
  }
  Kit.embers(g, S.T, 40, 23, 60, 220, 212, '#ff8a4a')
  const hand = standing(S, P, 140, lerp(0.84, 0.94, gathered), {
    pose: t < 0.12 ? 'proud' : t < 0.6 ? 'raise' : 'lift',
    v: { ...without(P, 'mstaff'), ...(t > 0.5 && { mouth: 'open' }) },
  })
  const tip = { x: hand.x + 12, y: hand.y - 38 }
  line(g, '#6a4a3a', 3, hand.x - 16, hand.y + 62, tip.x, tip.y)
  for (let i = 0; i < 26 && gathered > 0; i++) {
    const phase = (1.6 * gathered + i / 26) % 1
    const way = 120 * (1 - phase)
    const at = { x: tip.x + way * Math.cos(2.4 * i), y: tip.y + 0.7 * way * Math.sin(2.4 * i) }
    lightBeam(g, '#ff5040', 2, at, thrown(at, tip, 0.1), 0.8 * phase)
  }
  shine(g, tip.x, tip.y, lerp(6, 24, gathered), '#ff4020', lerp(0.5, 1, gathered))
  ell(g, '#ffd0c0', tip.x, tip.y, 2 + 2 * gathered, 2 + 2 * gathered)
  shine(g, 135, 117, 6, '#ff3020', seg(t, 0.6, 0.75))
  vignette(g, 0.5)
}

export const grorax: Kit.HeroFilms = {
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
  skill: {
    from: 144,
    line: 'Тучи сгущаются...',
    d: 1,
    sfx: [
      [0.02, 'tech'],
      [0.4, 'glint'],
      [0.8, 'rumble'],
    ],
    act: gatherTheBlast,
  },
}
