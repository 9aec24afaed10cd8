// Pictures of maps as the player sees them: somebody stands on a tile, and some flags are set.
import type { Scene } from '../../look.ts'
import { atlasState } from '../../screens/navigation/atlas/model.ts'
import { placePlayer } from '../field/loading.ts'
import { Game } from '../game.ts'
import type { Dir } from '../map-def.ts'

export const standing = (map: string, x: number, y: number, flags = '', dir: Dir = 'down'): Scene => ({
  show(ui) {
    // Without its opening scene.
    const game = new Game({ seed: 1 })
    ui.game = game
    ui.enterField()
    // The notices of new things have been read.
    for (const flag of ['events_note', 'ks_note', ...flags.split(' ')]) if (flag) game.state.flags[flag] = true
    atlasState(game).noted = true
    game.state.obj = ''
    game.loadMap(map, null, { silent: true })
    placePlayer(game, x, y)
    game.player.dir = dir
    // Messages that the flags bring come without their notice.
    game.alerts()
    game.events = []
    // Nor does the name of the place.
    ui.banner = undefined
  },
  play: '0.5',
})
