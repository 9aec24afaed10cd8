// Grorax only gathers for her one spell.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, lerp, lighter, line, rgba, seg, addGlow, standing, vignette, without } = Kit

const TIP = { x: 166, y: 64 }

/**
 * The staff is a plain line from the hand that standing returns to the fixed TIP, so its upper end
 * holds still while the figure sways. The ramp gathered leads the backdrop, the sparks and the
 * glow together, from t = 0.2 to 0.85.
 */
function gatherTheBlast(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const gathered = seg(t, 0.2, 0.85)

  backdrop(S, P, 0.55 + 0.25 * gathered, '#140404')
  const hand = standing(S, P, 140, 0.8, { rot: 0.01 * Math.sin(8 * T), v: without(P, 'mstaff') })
  line(g, '#6a4a3a', 3, hand.x, hand.y, TIP.x, TIP.y)
  if (gathered > 0) {
    lighter(g, () => {
      for (let i = 0; i < 26; i++) {
        // Adding i / 26 spreads the sparks evenly along the way in. With gathered = 0.5, spark 13
        // gets (0.8 + 0.5) % 1 = 0.3, so it is 84 from the tip with opacity 0.24. A spark that
        // wraps from the tip back to the rim starts there at opacity 0, which hides the jump. Once
        // gathered stops at 1 the sparks stand still.
        const phase = (1.6 * gathered + i / 26) % 1
        const way = 120 * (1 - phase)
        const [x, y] = [TIP.x + way * Math.cos(2.4 * i), TIP.y + 0.7 * way * Math.sin(2.4 * i)]
        ell(g, rgba('#ff5040', 0.8 * phase), x, y, 1.5, 1.5)
      }
    })
    addGlow(g, TIP.x, TIP.y, lerp(6, 24, gathered), '#ff4020', lerp(0.5, 1, gathered))
    ell(g, '#ffd0c0', TIP.x, TIP.y, 2 + 2 * gathered, 2 + 2 * gathered)
  }
  // This glow has its own ramp and does not depend on the gathering at the staff's tip.
  addGlow(g, 135, 119, 5, '#ff3020', seg(t, 0.6, 0.75))
  vignette(g, 0.5)
}

Kit.addFilms('grorax', {
  skill: {
    line: 'Тучи сгущаются...',
    d: 1,
    sfx: [
      [0.02, 'tech'],
      [0.4, 'glint'],
      [0.8, 'rumble'],
    ],
    act: gatherTheBlast,
  },
})
