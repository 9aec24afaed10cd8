/*
 * Sets up the navigation screens, the star map, the minimap and the disc change as named looks,
 * each a starting state with an optional string of keys and waits. `explored` prepares a save in
 * which nearly everything is known and hands the UI to a callback; `card` builds on it to show a
 * single point's card. The disc looks start from the plain rich save, and the closed star map from
 * a new game.
 */
import { QUESTS } from '../../../core/content/quests.ts'
import { EXPRESS_AREAS, WORLDS } from '../../../core/content/worlds.ts'
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { mapLayout } from '../../../world/field/layout.ts'
import { trackMission } from '../../../world/missions/missions.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openDiscSwap } from '../disc/interlude.ts'
import { openNav } from './screen.ts'

/** All maps but the mine are known, each with its first anchor, and a quest leads to the station's office. */
const explored = (map: string, open: (ui: UI) => void, play = '0.3') =>
  rich((ui) => {
    const game = ui.game!
    const areas = [...EXPRESS_AREAS, ...WORLDS.flatMap(({ groups }) => groups.flatMap((group) => group.areas))]
    // Areas without a layout have no chart or anchors to show. The mine stays unknown because
    // 'nav-unknown' needs an unexplored area.
    const maps = areas.map((area) => area.map).filter((id) => mapLayout(id) && id !== 'u_mine')
    game.state.visited = Object.fromEntries(maps.map((id) => [id, true]))
    // A map without anchors adds an empty list, which flatMap drops.
    game.state.anchors = maps.flatMap((id) => mapLayout(id)!.anchors[0]?.key ?? [])
    game.setQuest('rotodram_star', Object.keys(QUESTS.rotodram_star.steps)[0])
    trackMission(game, 'rotodram_star')
    // Cleared after the quest is set, so that what the setup queued does not play over the
    // picture.
    game.events = []
    game.loadMap(map, null, { silent: true })
    open(ui)
  }, play)

const card = (area: string, kind: string) =>
  explored('express', (ui) => {
    const nav = openNav(ui, undefined, { area })
    // Selects the first point of the wanted kind and opens its card without any key presses.
    Object.assign(nav, { sel: nav.points().findIndex((point) => point.kind === kind), detail: true })
  })

export default {
  nav: explored('j_mabreska', (ui) => openNav(ui)),
  'nav-zoom': explored('vo_supply', (ui) => openNav(ui), 'ArrowRight KeyE*3 1'),
  'nav-anchor': card('u_gumbrel', 'anchor'),
  'nav-shop': card('j_mabreska', 'shop'),
  'nav-console': card('express', 'nav'),
  'nav-refused': explored('j_plains', (ui) => openNav(ui, undefined, { area: 'u_rivet' }), 'Enter 0.3'),
  'nav-quest': explored('express', (ui) => openNav(ui, undefined, { area: 'vo_office', quest: 'rotodram_star' })),
  'nav-unknown': explored('express', (ui) => openNav(ui, undefined, { area: 'u_mine' })),
  'nav-minimap': explored('vo_control', () => {}),
  'nav-stars': explored('vo_control', (ui) => ui.openStarMap()),
  'nav-stars-closed': {
    // Starts from a new game, where the worlds are not yet opened up as they are in the rich save.
    show(ui) {
      ui.newGame()
      ui.openStarMap()
    },
    play: 'ArrowLeft 0.3',
  },
  'nav-disc': rich((ui) => void openDiscSwap(ui, 1, 2), '1.3'),
  'nav-disc-read': rich((ui) => void openDiscSwap(ui, 2, 3), '1.3 Enter 1'),
} satisfies Looks
