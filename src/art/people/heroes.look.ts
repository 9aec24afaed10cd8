// The cast, as it appears in the game.
import { CHARS } from '../../core/content/heroes.ts'
import { SPEAKERS } from '../../core/content/speakers.ts'
import type { Looks, Sheet } from '../../look.ts'
import { Gfx } from '../gfx.ts'
import type { Look } from './look.ts'
import { grobraxLook } from './look-of.ts'

const sheet = (looks: readonly (readonly [label: string, look: Look])[]): ReturnType<Sheet> =>
  looks.map(([label, look]) => ({
    label,
    size: [360, 204],
    paint: (g) => {
      Gfx.drawPortrait(g, look, 2, 2, 48)
      Gfx.drawPortrait(g, look, 54, 2, 96)
      Gfx.drawPortrait(g, look, 156, 2, 200)
    },
  }))

export default {
  heroes: () =>
    sheet([...Object.entries(CHARS).map(([id, { look }]) => [id, look] as const), ['grobrax, a woman', grobraxLook('f')]]),
  speakers: () => sheet(Object.entries(SPEAKERS).flatMap(([id, { look }]) => (look ? [[id, look] as const] : []))),
} satisfies Looks
