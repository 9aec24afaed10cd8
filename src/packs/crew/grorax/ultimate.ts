// Grorax: four circles, her one spell, and a fall flat on the ground.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, eOut, flare, foeCenter, foes, hero, lerp, rect, seg, addGlow, skyOf } = Kit
/**
 * The moment of the explosion in seconds. The foes' flash, the boom, the fading of the circles and
 * the final flare all start from it, but the beam and the sound cues have times of their own and
 * must be moved by hand.
 */
const BLAST = 0.88

/**
 * The steps overlap on one clock: circles open from 0.05 to 0.708, the beam stands from 0.72 to
 * 1.168, the blast begins at 0.88, and the fall runs from 1.35 to the end at 1.6. Later drawing
 * covers earlier, so the hero stands in front of the explosion.
 */
function castTheOneSpell(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { x, y } = foeCenter(P)
  const blown = seg(t, BLAST, 1.6)
  const toppled = eOut(seg(t, 1.35, 1.6))
  // The stack slides down as far as its top circle needs to show below the black band.
  const lowest = Math.max(y - 70, BAR + 56)

  skyOf(g, '#120610', '#1a0a0a', [0.55, '#3a1418'])
  Kit.stars(g, T, 50, 4, 0.9, 120)
  foes(S, P, { flash: t >= BLAST && t < BLAST + 0.216 ? 0.8 : 0 })
  for (let i = 0; i < 4; i++) {
    // Each circle opens 0.126 after the one below it. The fourth runs from 0.428 to 0.708, just
    // ahead of the beam at 0.72.
    const open = eOut(seg(t, 0.05 + 0.126 * i, 0.33 + 0.126 * i))
    const rx = (40 + 10 * i) * open
    // Neighbouring circles turn in opposite directions. The factor 1 - blown fades the whole stack
    // out as the explosion spreads.
    Kit.runeCircle(g, x, lowest - 16 * i, rx, rx / 4, (i % 2 ? -1.5 : 1.5) * T, i % 2 ? '#ff6a5a' : '#ffb070', open * (1 - blown))
  }
  if (t >= 0.72 && t < 1.168) {
    const width = lerp(8, 14, seg(t, 0.72, 0.9))
    // The beam falls from the black band to the foes' centre in 0.08 seconds, while its width
    // keeps growing until 0.9. The glow below uses the same length, so it rides on the beam's
    // lower end.
    const dropped = (y - BAR) * eOut(seg(t, 0.72, 0.8))
    rect(g, '#fff4e0', x - width / 2, BAR, width, dropped)
    addGlow(g, x, BAR + dropped, 30, '#fff4e0', 1)
  }
  if (t > BLAST) {
    Kit.boom(g, x, y, blown, '#ff6a20')
    Kit.sparks(g, T, x, y, 30, 7, '#ffb050', 130)
  }
  // One ramp moves her and turns her by a quarter circle, so she lies flat exactly when the film
  // ends.
  hero(S, P, lerp(64, 40, toppled), lerp(262, 212, toppled), { rot: (Math.PI / 2) * toppled })
  flare(S, '#fff0e0', 0.9, BLAST, 0.988)
}

Kit.addFilms('grorax', {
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
})
