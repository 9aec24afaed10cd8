// The pet in every pose, on the field, and in the supply hub.
import type { Looks, Scene } from '../../../look.ts'
import type { Game } from '../../../world/game.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openSupply } from '../hub/hub.ts'
import type { PetPose, PetView } from './cat.ts'
import { updatePet } from './follower.ts'
import { petAct } from './habits.ts'
import { buyPet, petStats, setPet } from './owning.ts'
import { blitPet, fieldCanvas, petCanvas } from './sprites.ts'
import type { PetAct } from './table.ts'

const ID = 'tolim'
const POSES: Record<PetView, PetPose[]> = {
  front: ['walk', 'sit', 'groom', 'yawn', 'squint', 'happy', 'sleep'],
  back: ['walk', 'sit'],
  side: ['walk', 'fly', 'sit', 'hiss'],
}

function adopt(game: Game): void {
  buyPet(game, ID)
  setPet(game, ID)
  Object.assign(petStats(game, ID), { steps: 12_408, pets: 36 })
}

const inHub = (play = '', prepare?: (game: Game) => void): Scene =>
  rich((ui) => {
    ui.game!.state.shop.intro = true
    prepare?.(ui.game!)
    openSupply(ui, 'pets')
  }, `4.2 ${play} 0.3`)

/** The hero faces the pet. */
const onField = (map: string, leader: string, play: string, act?: PetAct): Scene =>
  rich((ui) => {
    const game = ui.game!
    adopt(game)
    game.state.party = [leader]
    game.loadMap(map, null, { silent: true })
    game.player.dir = 'down'
    updatePet(game, 0)
    const pet = game.pet!
    game.player.dir = pet.x < game.player.x ? 'left' : 'right'
    if (act) petAct(game, pet, act)
  }, play)

export default {
  'pet-poses': () =>
    (Object.keys(POSES) as PetView[]).flatMap((view) =>
      POSES[view].flatMap((pose) =>
        (pose === 'walk' || pose === 'fly' ? [0, 1] : [0]).map((frame) => ({
          label: `${view} ${pose} ${frame}`,
          size: [220, 116] as const,
          back: '#8a9478',
          paint(g: CanvasRenderingContext2D) {
            blitPet(g, petCanvas(ID, view, pose, frame), 58, 4, 6)
            blitPet(g, fieldCanvas(ID, view, pose, frame), 150, 34, 6)
            blitPet(g, fieldCanvas(ID, view, pose, frame), 204, 4, 2)
          },
        })),
      ),
    ),
  'pet-shop': inHub(),
  'pet-buy': inHub('Enter'),
  'pet-bought': inHub('Enter Enter'),
  'pet-owned': inHub('3.5', adopt),
  'pet-field-petted': onField('express', 'grorax', '0.2 Space 0.4'),
  'pet-field-hiss': onField('j_plains', 'zibek', '0.2 Space 0.4'),
  'pet-field-asleep': onField('u_mine', 'pugrigre', '0.7', 'sleep'),
  'pet-field-sneeze': onField('j_plains', 'rageplo', '0.6', 'sneeze'),
  'pet-field-walk': onField('j_fort', 'grobrax', 'ArrowUp:1 ArrowRight:0.4'),
  'pet-field-flight': rich((ui) => {
    const game = ui.game!
    adopt(game)
    game.loadMap('j_plains', null, { silent: true })
    updatePet(game, 0)
    const { x, y } = game.player
    Object.assign(game.pet!, { x: x + 7, y, trail: [6, 5, 4, 3, 2, 1].map((behind) => ({ x: x + behind, y })) })
  }, '0.1'),
} satisfies Looks
