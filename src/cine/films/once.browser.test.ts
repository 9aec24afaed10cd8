import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import type { Look } from '../../art/people/look.ts'
import { grobraxLook } from '../../art/people/look-of.ts'
import { Game } from '../../world/game.ts'
import { CINES } from '../shots.ts'
import { CineStage, lookFor, paintMoment, type Who } from '../stage.ts'
import { STILLS } from '../stills.ts'

test.each(['m', 'f'] as const)('nobody meets the hero that the player is, asleep or awake (%s)', (gender) => {
  const game = new Game()
  game.state.gender = gender
  /** Where the hero stands in this moment. A colour over somebody is drawn at the same place. */
  const places = new Set<string>()
  const meet = (look: Look, place: string): void => {
    if (look === grobraxLook(gender)) places.add(place)
  }
  for (const how of ['fig', 'bust', 'sprite'] as const) {
    vi.spyOn(CineStage.prototype, how).mockImplementation((who: Who, ...place: unknown[]) =>
      meet(lookFor(who, undefined, game), place.slice(0, 2).join()),
    )
  }
  // Whoever lies behind glass is drawn without the stage.
  const { figureCanvas } = Gfx
  vi.spyOn(Gfx, 'figureCanvas').mockImplementation((look, k) => {
    meet(look, 'glass')
    return figureCanvas.call(Gfx, look, k)
  })
  const g = context2d(memoryCanvas(1, 1))
  const twice: string[] = []
  for (const [id, { shots }] of Object.entries(CINES)) {
    for (const [i, { d, draw }] of shots.entries()) {
      for (const t of [0, 0.5 * d, d]) {
        places.clear()
        paintMoment(g, draw, { T: t, t, d, i }, game)
        if (places.size > 1) twice.push(`${id} ${i + 1}`)
      }
    }
  }
  for (const [id, draw] of Object.entries(STILLS)) {
    places.clear()
    paintMoment(g, draw, { T: 0, t: 0, d: 1, i: 0 }, game)
    if (places.size > 1) twice.push(id)
  }
  expect([...new Set(twice)]).toEqual([])
})
