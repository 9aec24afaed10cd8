// The whole party from Baitre does the one thing each of them can.
import type { Context } from '../../../../art/canvas.ts'
import { firestorm, shock, slash, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, lerp, lighter, rgba, seg, shine } = Kit
/** Who speaks when, and so is near us. */
const TURNS = [
  [0, 3],
  [0.7, 1],
  [1.35, 0],
  [2, 2],
] as const
const BLAST = 2.25
/** Where all of it falls. */
const MARK = 214

/** The golden light at the feet of somebody who is blessed. */
function blessing(g: Context, T: number, x: number, y: number, s: number, i: number): void {
  shine(g, x, y - 12, s * (50 + 6 * Math.sin(12 * T + i)), '#ffd060', 0.7)
  for (const phase of [0, 0.5]) {
    const pulse = (2.5 * T + 0.25 * i + phase) % 1
    lighter(g, () => Kit.arc(g, rgba('#ffe8a0', 1 - pulse), 2, x, y - 60 * s * pulse, s * (26 + 10 * pulse), 7 * s))
  }
}

function fullParty(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [from, close] = TURNS.findLast(([at]) => t >= at) ?? TURNS[0]
  const [pugrigre, zibek, grorax, rageplo] = P.m
  const blown = seg(t, BLAST, 2.8)
  const asks: Kit.FigureOptions = {
    pose: t < 0.15 ? 'stand' : 'open',
    v: { ...Kit.unarmed(rageplo), blush: t > 0.4, mouth: 'open' },
  }

  const speaks = { mouth: t < from + 0.55 || blown > 0 ? 'open' : undefined } as const

  S.bg('meadow', T)
  veil(g, '#140c30', 0.15 + 0.3 * seg(t, 1.9, 2.2))
  if (close === 3) {
    // They all come at the one who asks for it.
    Kit.beaten(S, P, 232 - 20 * eOut(t / 0.7), 204, 0.45, Infinity)
    Kit.near(S, rageplo, 92, asks)
    Kit.hexShield(g, 96, 130, 104 * eOut(t / 0.5), 0.9, T, '#ff9ad0')
    return
  }
  if (close === 1) {
    const blessed = t > from + 0.2
    for (const [i, one] of [pugrigre, grorax, rageplo].entries()) {
      const x = 150 + 60 * i
      if (blessed) blessing(g, T, x, 190, 0.75, i)
      Kit.far(S, one, x, { pose: blessed ? 'lift' : 'stand', v: { ...Kit.unarmed(one), mood: blessed ? 'smile' : undefined } })
    }
    blessing(g, T, 58, 214, 1.4, 4)
    Kit.near(S, zibek, 58, { pose: 'cheer', v: speaks })
    return
  }
  if (close === 0) {
    // What he has stolen somewhere flows into her.
    const drawn = eOut(seg(t, from, from + 0.2))
    const mana = { x: 222, y: 128 }
    shine(g, mana.x, mana.y, 100 * drawn, '#7aff9a', 0.7)
    Kit.far(S, grorax, mana.x, { k: 1.75, flip: true, pose: drawn > 0.6 ? 'lift' : 'stand', v: { mouth: 'open' } })
    const hand = Kit.near(S, pugrigre, 66, { pose: 'reach', v: { mood: 'sly', ...speaks } })
    slash(g, [hand.x, hand.y, mana.x, mana.y], '#3ad860', 7 + 2 * Math.sin(20 * T), drawn, 0.8)
    for (let j = 0; j < 8; j++) {
      const along = ((2 * T + j / 8) % 1) * drawn
      shine(g, lerp(hand.x, mana.x, along), lerp(hand.y, mana.y, along) + 6 * Math.sin(9 * T + j), 14, '#7aff9a', 0.8)
    }
    return
  }
  Kit.besieging(S, P, MARK, 204, BLAST)
  if (blown > 0) Kit.blast(g, T, MARK, 190, blown)
  firestorm(g, MARK, 190, blown)
  const bliss: Kit.FigureOptions = blown > 0 ? { pose: 'cheer', v: { blush: true, closed: true, mouth: 'open' } } : asks
  Kit.far(S, rageplo, MARK, { k: 1.7, flip: true, ...bliss })
  if (t < BLAST) Kit.hexShield(g, MARK, 134, 66, 0.9, T, '#ff9ad0')
  Kit.circles(g, T, MARK, 70, 3, seg(t, 1.95, 2.2), 1 - seg(t, 2.35, 2.6))
  Kit.near(S, grorax, 54, { pose: t < BLAST ? 'raise' : t < 2.6 ? 'strike' : 'sink', v: speaks })
  shock(g, MARK, 190, 150, seg(t, BLAST, 2.6), '#ff6a20')
  Kit.flare(S, '#fff0e0', 0.9, BLAST, 2.3325)
}

Kit.addFusionFilm('f_blessing', {
  lines: [
    [3, 'Все удары — мне, пожалуйста!'],
    [1, 'Благословляю! В долг!'],
    [0, 'Мана сама перетекла. Случайно.'],
    [2, 'Ожидаются свет и грохот!'],
  ],
  swaps: [0.7, 1.35, 2.0],
  d: 2.8,
  team: 'heal',
  sfx: [
    [0.1, 'shield'],
    [0.75, 'buff'],
    [1.4, 'glint'],
    [2.05, 'tech'],
    [2.35, 'rumble'],
    [2.42, 'crit'],
  ],
  act: fullParty,
})
