// The title's picture in both layouts.
import type { Looks } from '../../look.ts'
import * as TitleScene from './scene.ts'

export default {
  'title-scene': { size: [640, 480], paint: (g, time, w, h) => TitleScene.draw(g, w, h, time) },
  'title-scene-wide': { size: [854, 480], paint: (g, time, w, h) => TitleScene.draw(g, w, h, time) },
} satisfies Looks
