// An evening story: who speaks, with a portrait, and what they say.
import type { Context } from '../../../../../art/canvas.ts'
import { paintSoon } from '../../../../../art/first-sight.ts'
import { Gfx } from '../../../../../art/gfx.ts'
import { rarityCell } from '../../../../../art/icons/rarity.ts'
import { lookOf } from '../../../../../art/people/look-of.ts'
import { SPEAKERS } from '../../../../../core/content/speakers.ts'
import { C } from '../../../../../shell/constants.ts'
import type { RoomLogDef } from '../../tables/index.ts'
import type { RoomEvent } from '../event.ts'
import { lines } from '../parts.ts'

export interface StoryLayout {
  x: number
  y: number
  /** The side of a portrait's cell. */
  cell: number
  nameSize: number
  /** The text's width, its line step and its most lines. */
  w: number
  step: number
  most: number
  /** The least distance from one speaker to the next. */
  pitch: number
}

export function drawStory({ ui, game }: RoomEvent, c: Context, story: RoomLogDef, layout: StoryLayout): void {
  const { x, cell, nameSize, w, step, most, pitch } = layout
  let { y } = layout
  for (const line of story.lines) {
    const bar = line.indexOf('|')
    const who = line.slice(0, bar)
    rarityCell(c, x, y, cell, cell, 4)
    paintSoon(() => Gfx.drawPortrait(c, lookOf(who, game), x + 2, y + 2, cell - 4))
    ui.text(who === 'grobrax' ? game.heroName() : (SPEAKERS[who]?.name ?? who), x + 46, y, {
      size: nameSize,
      bold: true,
      col: C.gold,
    })
    const below = lines(ui, game.fill(line.slice(bar + 1)), x + 46, y + nameSize + 4, w, { size: 10, step, most })
    y = Math.max(y + pitch, below + 5)
  }
}
