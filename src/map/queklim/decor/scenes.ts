// Small pictures of places and things, as they hang in frames, each in three colours.
import type { TilePen } from '../../../art/tile-pen.ts'

type Scene = readonly [background: string, accent: string, ground: string]

/** Posters on door posts take one of the first six. */
export const SCENES: Readonly<Record<string, Scene>> = {
  snow: ['#8ab8dc', '#e6eef6', '#c4d0de'],
  city: ['#4a6a9a', '#d0aa96', '#7a645c'],
  club: ['#2a2024', '#c84a3a', '#5a3a2a'],
  mine: ['#1a1d26', '#ffb040', '#4a3424'],
  office: ['#c8dcf0', '#1a3a7a', '#e6e2da'],
  flower: ['#d8e4cc', '#ff7a9a', '#6a8a5a'],
  ruin: ['#2c3044', '#ffb45a', '#565468'],
  theater: ['#4a1a2a', '#ffd890', '#7a3a2a'],
  engine: ['#1e222c', '#ff8a3a', '#4a505e'],
  monument: ['#6a8ab4', '#bfe6ff', '#8a8490'],
  zone: ['#3a3a5c', '#a8d8ff', '#6a6a88'],
  cable: ['#a8c4dc', '#c86a32', '#dce6f0'],
  device: ['#141826', '#5ad0ff', '#343a4c'],
  veins: ['#160e1a', '#ff9a3a', '#3a2430'],
  bridge: ['#7aa2c4', '#4a3e34', '#b8ccdc'],
  station: ['#10162c', '#9ae0ff', '#3b4352'],
  hub: ['#2a2238', '#ffd070', '#584a6a'],
  market: ['#46384a', '#e8902a', '#7a5a4a'],
  hotel: ['#3a2418', '#ffd690', '#8a2a2a'],
  workshop: ['#3e2c24', '#e8c040', '#84603e'],
  under: ['#1c1418', '#ffb050', '#6a584e'],
  citadel: ['#8aa4c4', '#2a4a84', '#dce4ee'],
  mount: ['#9cc4cc', '#ffffff', '#4e6e80'],
  dawn: ['#f0a878', '#fff0b0', '#8a6a84'],
  labor: ['#2a2c34', '#ffd040', '#5a4a40'],
  tribobam: ['#20161a', '#ff9a5a', '#5c443c'],
  clubin: ['#3a1e1a', '#ffd890', '#8a7658'],
  admin: ['#d8d4c4', '#3a5078', '#a89a80'],
  photo: ['#e8dcc0', '#8a7a64', '#c4b090'],
  posters: ['#ece0c4', '#a8302a', '#c8a050'],
  posters2: ['#e4dccc', '#2a4a7a', '#b89a5a'],
  concept: ['#f0ead8', '#5a5a6a', '#c8b88c'],
  sewad: ['#24302c', '#8adc9a', '#46584c'],
  machine: ['#242838', '#c8d4e8', '#5a6478'],
}

const NIGHT = ['#201c28', '#e8dcc0', '#4a4454'] as const

const { floor, max, round } = Math

/** The scene `id` in a rectangle: something bright over the ground, a different thing for every kind of place. */
export function sceneIn(P: TilePen, x: number, y: number, w: number, h: number, id: string): void {
  const [back, accent, ground] = SCENES[id] ?? NIGHT
  const horizon = y + round(0.65 * h)
  P(x, y, w, h, back)
  P(x, horizon, w, y + h - horizon, ground)
  const middle = x + floor(w / 2)
  switch (Object.keys(SCENES).indexOf(id) % 4) {
    case 0: {
      // A sun or a lamp over hills.
      P(x + w - 4, y + 1, 2, 2, accent)
      P(x + 1, horizon - 1, floor(w / 2), 1, ground)
      P(x + 2, horizon - 2, max(1, floor(w / 4)), 1, accent)
      break
    }
    case 1: {
      // Roofs.
      for (let i = 0; i < 3; i++) {
        const left = x + 1 + floor((i * (w - 2)) / 3)
        P(left, horizon - 2 - (i % 2), max(2, floor(w / 4)), 2 + (i % 2), accent)
      }
      break
    }
    case 2:
      // Somebody or something in the middle.
      P(middle - 1, horizon - 4, 2, 2, accent)
      P(middle - 2, horizon - 2, 4, 3, accent)
      break
    default:
      // Light in the depth.
      P(middle - 2, horizon - 1, 4, 1, accent)
      P(middle - 1, horizon - 3, 2, 2, accent)
      P(middle, y + 1, 1, 1, accent)
  }
}
