// The page's camera, for whoever embeds the game.
import { shot } from './shot.ts'

declare global {
  var BugShot: typeof shot | undefined
}

globalThis.BugShot ??= shot
