// Zhiragan: she leaps onto her cloud, calls the thunder and lets a healing rain fall.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { cloud } from './props.ts'

const { arc, drifting, dying, eased, flare, hero, lerp, lighter, line } = Kit
const { liveBolt, rgba, seg, shine, skyOf, stageEdges } = Kit

const TEAL = '#7af0e0'

function coils(g: Context, T: number): void {
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const head = (5 - i) * T + 2.1 * i
      for (let part = 0; part < 5; part++) {
        const to = head - 0.7 * part
        arc(g, rgba(TEAL, 0.7 - 0.13 * part), 5 - part, 134, 150, 54 + 20 * i, 26 + 12 * i, to - 0.7, to)
      }
    }
  })
}

function prescribeRain(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const leap = seg(t, 0, 0.8)
  const x = lerp(96, 134, leap)
  const feet = 262 - 16 * leap - 56 * Math.sin(Math.PI * leap)
  const rain = rgba(TEAL, 0.6 * seg(t, 0.6, 0.85))

  skyOf(g, '#0a1a2e', '#2a4a6a')
  for (let i = 0; i < 7; i++) {
    const drifted = (i / 7 + 0.04 * T) % 1
    cloud(g, lerp(left - 50, right + 50, drifted), 42 + 26 * ((2 * i) % 3), 1.3, '#2c4a6c', '#1a3050')
  }
  // All of them stand on one bank.
  for (let at = left - 20; at < right + 40; at += 42) cloud(g, at, 214, 1.5, '#9cc0da', '#4c6e92')
  const soaked = seg(t, 0.8, 1)
  for (const [i, ally] of Kit.otherAllies(P).entries())
    Kit.standing(S, ally, [36, 228, 280][i]!, 0.56, {
      flip: i > 0,
      ...(soaked && { pose: 'open', v: { mood: 'smile', closed: true } }),
    })
  // A cloud of their own for each, to be taken with rain.
  const brewed = eased(t, 0.62, 0.9)
  for (const i of brewed > 0 ? Kit.otherAllies(P).keys() : []) {
    const at = [36, 228, 280][i]!
    shine(g, at, 150, 44, TEAL, 0.35 * brewed)
    for (let drop = 0; drop < 9; drop++) {
      const fallen = (3 * t + 0.37 * drop) % 1
      line(g, rgba('#c8fff4', 0.9 * brewed), 1, at - 20 + 5 * drop, 96 + 104 * fallen, at - 21 + 5 * drop, 104 + 104 * fallen)
    }
    cloud(g, at, 88, 0.75 * brewed, '#eef8ff', '#a8c8e4')
  }
  coils(g, T)
  shine(g, 134, 110, 100, TEAL, 0.7 * dying(t, 0.6, 1.2))
  if (t > 0.6 && t < 0.8) liveBolt(S, [140, 0, 134, 90], 0, TEAL, 4)
  hero(S, P, x, feet - 52, { s: 0.9, pose: leap < 0.08 ? 'stand' : leap < 0.9 ? 'leap' : t < 1.25 ? 'cheer' : 'open' })
  cloud(g, x, 208, 1.4, '#eef8ff', '#a8c8e4')
  if (t > 0.6) drifting(S, 60, 320, (dropX, y) => line(g, rain, 1, dropX, y, dropX - 1, y + 10))
  flare(S, TEAL, 0.25, 0.6, 0.75)
}

export const zhiraganUlt = {
  ult: {
    line: 'Прописываю всем ливень!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.4,
    team: 'heal',
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'crit'],
      [0.8, 'heal'],
    ],
    act: prescribeRain,
  },
} satisfies Partial<Kit.HeroFilms>
