// Grobrax with the bat: a falling star struck back into the sky.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, eIn, eOut, glow, lerp, lighter, line, rgba, ring, seg, star5 } = Kit
export const WHITE = '#ffffff'
export const TRAIL = '#ffe7a0'
export const STAR = '#fff2b0'

function strikeTheStar(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const hit = 0.62
  const contact = { x: 188, y: 126 }
  const swing = eOut(seg(t, 0.48, 0.66))
  const reached = lerp(-2.4, 0.3, swing)
  const [end, way] =
    t < hit ? [{ x: 260, y: 36 }, 1 - eIn(seg(t, 0.05, hit))] : [{ x: g._wide ? 430 : 380, y: 16 }, eIn(seg(t, hit, 1.17))]
  const x = lerp(contact.x, end.x, way)
  const y = lerp(contact.y, end.y, way)

  backdrop(S, P, 0.55, '#05040a')
  Kit.speedLines(g, T, 120, 120, 30, WHITE, 0.3, 60)
  const hand = Kit.acted(S, P, 112, 262, { rot: lerp(-0.1, 0.14, swing), pose: Kit.between('lift', 'reach', swing) })
  Kit.bat(g, hand.x, hand.y, reached, 1.4)
  lighter(g, () => {
    if (t > 0.48) {
      const left = 1 - seg(t, hit, 0.92)
      arc(g, rgba(TRAIL, left / 2), 12, 122, 150, 72, 72, -2.4, reached)
      arc(g, rgba(WHITE, left), 4, 122, 150, 72, 72, -2.4, reached)
    }
    for (let i = 0; i < 6 && t >= hit; i++) {
      const back = 0.15 + 0.12 * i
      line(g, rgba('#ffd860', 0.6 - 0.09 * i), 3 - 0.4 * i, x, y, lerp(x, contact.x, back), lerp(y, contact.y, back))
    }
    glow(g, x, y, 22, '#ffe070', 0.9)
  })
  star5(g, x, y, 9, 9 * T, STAR)
  if (t > hit) {
    const k = seg(t, hit, 0.87)
    lighter(g, () => {
      ring(g, rgba(WHITE, 1 - k), 3, contact.x, contact.y, 10 + 70 * k)
      glow(g, contact.x, contact.y, 60, WHITE, 1 - k)
    })
  }
  Kit.sparks(g, T, x, y, 10, 1, '#ffe8a0', 26)
}

Kit.addFilms('grobrax', {
  ult: {
    line: 'Загадывайте, отбиваю!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.35,
    sfx: [
      [0.15, 'glint'],
      [0.62, 'crit'],
      [0.68, 'whoosh'],
    ],
    act: strikeTheStar,
  },
})
