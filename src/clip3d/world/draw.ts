// Puts one set of the closing clip into the frame.
import { M4, type Renderer } from '../p3d/index.ts'
import type { ClipStage, ClipWorld, SetChanges, SetName } from '../types.ts'

interface Shot {
  renderer: Renderer
  world: ClipWorld
  t: number
  changes: SetChanges
}

function sky({ renderer, world }: Shot, kind: 'teal' | 'blue', turn = 0): void {
  const blue = kind === 'blue'
  renderer.draw(world.sky, M4.rotY(turn), { texture: blue ? world.tex.skyBlue : world.tex.skyTeal, noFog: true })
  renderer.draw(blue ? world.skyCapBlue : world.skyCapTeal, undefined, { noFog: true })
}

function meadow({ renderer, world, changes }: Shot): void {
  renderer.draw(world.ground, undefined, { texture: world.tex.grass, uvScroll: changes.grassScroll })
}

const SETS: Record<SetName, (shot: Shot) => void> = {
  sky: (shot) => sky(shot, 'teal'),
  meadow(shot) {
    sky(shot, 'teal')
    meadow(shot)
  },
  bowl(shot) {
    SETS.meadow(shot)
    const [x, , z] = shot.changes.bowl ?? [0, 0, 0]
    shot.renderer.draw(shot.world.bowl, M4.translate(x, 0, z))
  },
  field(shot) {
    sky(shot, 'teal')
    shot.renderer.draw(shot.world.field.hills, undefined, { texture: shot.world.tex.mountains, noFog: true })
    meadow(shot)
  },
  porch(shot) {
    const { renderer, world } = shot
    sky(shot, 'blue')
    renderer.draw(world.porchGround, undefined, { texture: world.tex.flags })
    renderer.draw(world.porch.solid)
    renderer.draw(world.porch.tree, undefined, { texture: world.tex.trees })
  },
  hall({ renderer, world }) {
    renderer.draw(world.hall.floor, undefined, { texture: world.tex.tiles, noFog: true })
    renderer.draw(world.hall.furniture, undefined, { noFog: true })
  },
  sofa({ renderer, world }) {
    renderer.draw(world.sofa.seat, undefined, { noFog: true })
    renderer.draw(world.sofa.back, undefined, { texture: world.tex.velvet, noFog: true })
    renderer.draw(world.sofa.crest, undefined, { texture: world.tex.carving, noFog: true })
  },
  gate(shot) {
    const { renderer, world } = shot
    sky(shot, 'blue', 0.4)
    renderer.draw(world.gate.lawn, undefined, { texture: world.tex.grass })
    renderer.draw(world.gate.ground, undefined, { texture: world.tex.flags })
    renderer.draw(world.gate.trees, undefined, { texture: world.tex.trees })
    renderer.draw(world.gate.solid)
  },
  mansion(shot) {
    const { renderer, world } = shot
    sky(shot, 'blue', 0.9)
    renderer.draw(world.mansion.facade, undefined, { texture: world.tex.mansion })
    renderer.draw(world.mansion.trees, undefined, { texture: world.tex.trees })
    renderer.draw(world.mansion.solid)
  },
  bath({ renderer, world, t }) {
    renderer.draw(world.bath.room)
    renderer.draw(world.bath.plaque, undefined, { texture: world.tex.plaque })
    renderer.draw(world.bath.water, undefined, { texture: world.tex.waterTop, uvScroll: [0.02 * t, 0] })
    renderer.draw(world.bath.spout, undefined, { blend: true, alpha: 0.7 })
  },
  bathLookup({ renderer, world }) {
    renderer.draw(world.lookup, undefined, { texture: world.tex.ceiling, noFog: true })
    renderer.draw(world.lookupTrim, undefined, { noFog: true })
  },
  water({ renderer, world, t }) {
    const uvScroll = [0.015 * t, 0.01 * Math.sin(0.7 * t)] as const
    renderer.draw(world.underwater, undefined, { texture: world.tex.sandy, uvScroll, noFog: true })
  },
}

/** Draws the set of that name, `t` seconds into the clip. */
export function draw(renderer: Renderer, world: ClipWorld, set: SetName, t: number, stage?: Pick<ClipStage, 'world'>): void {
  SETS[set]?.({ renderer, world, t, changes: stage?.world ?? {} })
}
