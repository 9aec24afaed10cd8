// Watches the puzzles that stand on maps: they can be solved, and whatever a player has moved, every place can still be reached.
import { expect, test } from 'vitest'
import '../src/rules.ts'
import type { EntOf } from '../src/world/field.ts'
import { Game } from '../src/world/game.ts'
import type { MapDef } from '../src/world/map-def.ts'
import { expand } from '../src/world/other-worlds/grethax/field-tables.ts'
import type { LeadStart } from '../src/world/other-worlds/grethax/types.ts'
import { MAPS, SCRIPTS } from '../src/world/tables.ts'
import { aimBeam, beamHits } from './beams.ts'
import { Surveyor } from './surveyor.ts'

const hasCrossings = ({ lanes, marks = {} }: MapDef): boolean =>
  !!lanes || Object.values(marks).some(({ type }) => type === 'screen')

const placed = (game: Game, kind: 'pyxis' | 'sconce') => game.map.ents.filter((ent) => ent.kind === kind)
const onMap = (id: string): Game => {
  const game = new Game({ seed: 1, clock: () => 0 })
  game.loadMap(id, null, { silent: true })
  return game
}

const CROSSED = Object.entries(MAPS).filter(([, def]) => hasCrossings(def))

test.each(CROSSED.map(([id]) => id))('nobody is shut in on the map %s, and every place has a way', (id) => {
  const game = onMap(id)
  // Whatever may stand in the way does, and every screen works.
  game.visible = () => true
  for (const ent of game.map.ents) if (ent.kind === 'screen' && ent.def.if) game.state.flags[ent.def.if] = true
  const survey = new Surveyor(game)
  survey.explore()
  expect({ dead: survey.dead().slice(0, 5), missed: survey.missed() }).toEqual({ dead: [], missed: [] })
})

const mapsWith = (kind: 'pyxis' | 'sconce'): string[] =>
  Object.entries(MAPS).flatMap(([id, def]) => (Object.values(def.marks ?? {}).some(({ type }) => type === kind) ? id : []))

test.each(mapsWith('pyxis'))('the beam boards of the map %s are solved by turning mirrors, and not at once', (id) => {
  const game = onMap(id)
  const pieces = placed(game, 'pyxis') as EntOf<'pyxis'>[]
  for (const emitter of pieces.filter(({ def }) => def.role === 't')) {
    const { board } = emitter.def
    expect([board, beamHits(game, emitter), aimBeam(game, emitter)]).toEqual([board, false, true])
  }
})

test.each(mapsWith('sconce'))('the seals of the map %s have four sconces, and are lifted by their script', (id) => {
  const sconces = (placed(onMap(id), 'sconce') as EntOf<'sconce'>[]).map(({ def }) => def)
  for (const seal of new Set(sconces.map((def) => def.seal))) {
    const own = sconces.filter((def) => def.seal === seal)
    expect(own.map(({ n }) => n).sort(), seal).toEqual([1, 2, 3, 4])
    const steps = SCRIPTS[own.find(({ n }) => n === 4)?.then ?? ''] ?? []
    expect(
      steps.some((step) => typeof step === 'object' && 'flag' in step && step.flag === `lf_seal_${seal}`),
      seal,
    ).toBe(true)
  }
})

test('scents and guides lead over open ground', () => {
  const ways = Object.entries(MAPS).flatMap(([id, def]) => (def.trails ?? []).map(({ path }) => ({ id, path })))
  const placesOf = ({ marks, onEnter }: MapDef) => [...Object.values(marks ?? {}), ...(onEnter ?? [])]
  for (const [script, steps] of Object.entries(SCRIPTS)) {
    for (const step of steps) {
      if (typeof step !== 'object' || !('lines' in step) || step.lines !== 'grethaxLeadStart') continue
      const { path } = step.arg as LeadStart
      for (const [id, def] of Object.entries(MAPS)) {
        if (placesOf(def).some((place) => 'script' in place && place.script === script)) ways.push({ id, path })
      }
    }
  }
  const barred = ways.flatMap(({ id, path }) => {
    const game = onMap(id)
    return expand(path).flatMap(([x, y]) => (game.blocked(x, y) ? `${id}: ${x}, ${y}` : []))
  })
  expect(barred).toEqual([])
})
