// The scenery of the closing clip, made once: its painted surfaces and its meshes.
import { mesh } from '../kit.ts'
import type { Renderer } from '../p3d/index.ts'
import type { ClipWorld, Texture, WorldTexture } from '../types.ts'
import { bathPlaque, bathSpout, bathWater, buildBath, buildLookup, buildLookupTrim, underwaterFloor } from './bath.ts'
import { buildGate, buildMansion, gateLawn, gatePath, gateTrees, mansionFacade, mansionTrees } from './garden.ts'
import { hallFloor, hallFurniture, sofaBack, sofaCrest, sofaSeat } from './indoors.ts'
import { buildBowl, buildField, groundMesh, skyCap, skyDome } from './open.ts'
import { buildPorch, porchGround, porchTree } from './porch.ts'
import { SURFACES } from './textures/table.ts'

/** Describes everything at once; the renderer paints and builds each piece in its turn. */
export function build(renderer: Renderer): ClipWorld {
  const surfaces = Object.entries(SURFACES).map(([key, { paint, w, h, clamp }]): [string, Texture] => [
    key,
    renderer.texture(w, paint, { height: h, clamp }),
  ])
  return {
    tex: Object.fromEntries(surfaces) as Record<WorldTexture, Texture>,
    sky: mesh(renderer, skyDome),
    skyCapTeal: mesh(renderer, skyCap([0x45 / 255, 0xc8 / 255, 0xbe / 255, 1])),
    skyCapBlue: mesh(renderer, skyCap([0x5d / 255, 0xa2 / 255, 0xe6 / 255, 1])),
    ground: mesh(renderer, groundMesh),
    porch: { solid: mesh(renderer, buildPorch), tree: mesh(renderer, porchTree) },
    porchGround: mesh(renderer, porchGround),
    hall: { floor: mesh(renderer, hallFloor), furniture: mesh(renderer, hallFurniture) },
    sofa: { back: mesh(renderer, sofaBack), seat: mesh(renderer, sofaSeat), crest: mesh(renderer, sofaCrest) },
    gate: {
      solid: mesh(renderer, buildGate),
      ground: mesh(renderer, gatePath),
      lawn: mesh(renderer, gateLawn),
      trees: mesh(renderer, gateTrees),
    },
    mansion: {
      facade: mesh(renderer, mansionFacade),
      solid: mesh(renderer, buildMansion),
      trees: mesh(renderer, mansionTrees),
    },
    bath: {
      room: mesh(renderer, buildBath),
      plaque: mesh(renderer, bathPlaque),
      water: mesh(renderer, bathWater),
      spout: mesh(renderer, bathSpout),
    },
    lookup: mesh(renderer, buildLookup),
    lookupTrim: mesh(renderer, buildLookupTrim),
    bowl: mesh(renderer, buildBowl),
    field: { hills: mesh(renderer, buildField) },
    underwater: mesh(renderer, underwaterFloor),
  }
}
