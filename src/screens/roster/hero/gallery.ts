// What the character screen asks of the gallery of eidolon pictures.
import type { Context } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import type { Assembly, CharScreen } from './record.ts'

export interface GalleryScene {
  title: string
  /** Each begins with the fragment's name. */
  frags: readonly (readonly [name: string, ...rest: unknown[]])[]
  aura?: string
}

export interface Gallery {
  has(key: string): boolean
  /** Where the six stars stand. */
  nodes(): readonly (readonly [x: number, y: number])[]
  /** The picture of the outfit worn, when it has its own. */
  keyOf(key: string, game: Game): string
  sceneOf(picture: string): GalleryScene | undefined
  stageName(shown: number): string
  stageGift(star: number): string

  /** `lifeK` tells how far the scene has come to life, from 0 to 1. */
  backdrop(
    ui: UI,
    c: Context,
    key: string,
    eid: number,
    options: { asm: Assembly | null; sel: number; focus: boolean },
  ): { shown: number; lifeK: number }
  shade(c: Context, alone: boolean, ui: UI): void
  figure(c: Context, look: Look, x: number, y: number, scale: number, time: number, lifeK: number, seed: number): void
  aura(c: Context, kind: string, x: number, y: number, time: number, strength: number): void

  syncAsm(s: CharScreen, game: Game, key: string): void
  tickAsm(s: CharScreen, dt: number, ui: UI, game: Game): void
  skipAsm(s: CharScreen, game: Game): void
}
