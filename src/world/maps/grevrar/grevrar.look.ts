import type { Looks, Scene } from '../../../look.ts'
import { standing as at } from '../test-standing.ts'

const LANDED = 'ks_signal ks_land ks_met'
const TOWN = `${LANDED} ks_town ks_cards`
const SWAPPED = `${TOWN} ks_swap`
const WOKEN = `${SWAPPED} ks_toads ks_blast ks_lake ks_i1 ks_i2 ks_i3`

/** A scene as it is played, so many lines into it. */
const scene = (place: Scene, script: string, lines: number): Scene => ({
  async show(ui) {
    await place.show(ui)
    ui.game!.runScript(script)
  },
  play: `1 ${'Enter 0.3 Enter 0.3 '.repeat(lines)}2`,
})

/** A place as it is at this step of a quest. */
const during = (quest: string, step: string, place: Scene): Scene => ({
  ...place,
  async show(ui) {
    await place.show(ui)
    ui.game!.state.quests[quest] = step
  },
})

/** What the player sees of Baitre and the country around it, place by place. */
export default {
  'guest-landing': at('ax_meadow', 14, 14, LANDED),
  'guest-town-gate': at('ax_meadow', 29, 6, LANDED, 'up'),
  'guest-pond': at('ax_meadow', 24, 28, LANDED, 'left'),
  'guest-field': at('ax_meadow', 45, 22, LANDED),
  'guest-square': at('ax_town', 26, 22, TOWN),
  'guest-south-gate': at('ax_town', 25, 40, TOWN),
  'guest-bath': at('ax_town', 10, 16, TOWN, 'up'),
  'guest-workshops': at('ax_town', 42, 31, TOWN, 'up'),
  'guest-guild': at('ax_guild', 12, 8, TOWN, 'up'),
  'guest-magic': at('ax_wiz', 7, 8, TOWN, 'up'),
  'guest-stable': at('ax_stable', 9, 7, TOWN, 'left'),
  'guest-castle': at('ax_fort', 23, 10, SWAPPED, 'right'),
  'guest-castle-woken': at('ax_fort', 24, 7, WOKEN, 'right'),
  'guest-hill-path': at('ax_fort', 6, 23, SWAPPED, 'right'),
  'guest-lake': at('ax_lake', 21, 12, SWAPPED),
  'guest-forest': at('ax_forest', 22, 9, WOKEN, 'up'),
  'guest-goblins': at('ax_forest', 24, 26, WOKEN, 'up'),
  'guest-dungeon-door': at('ax_forest', 10, 9, WOKEN, 'up'),
  'guest-dungeon': at('ax_lovraim', 15, 38, WOKEN, 'up'),
  'guest-toys': at('ax_lovraim', 15, 7, WOKEN, 'up'),
  'guest-cabbages': at('ax_estate', 19, 10, SWAPPED, 'left'),
  'guest-job-cabbages': at('ax_estate', 17, 10, `${SWAPPED} ks_job`, 'left'),
  'guest-job-lunch': at('ax_forest', 23, 9, `${WOKEN} ks_job`),
  'guest-iron-gate': at('ax_estate', 19, 5, SWAPPED, 'up'),
  'guest-mansion': at('ax_mansion', 10, 7, WOKEN, 'up'),
  'guest-home': at('ax_mansion', 10, 7, `${WOKEN} ks_done`, 'right'),
  'guest-siege': during('ks_q6', 'boss', at('ax_gate', 17, 8, SWAPPED)),
  'exchange-meeting': scene(at('ax_meadow', 14, 14, 'ks_signal ks_land'), 'ks_landing', 2),
  'exchange-welcome': scene(at('ax_town', 25, 44, LANDED), 'ks_town_enter', 2),
  'exchange-measure': scene(at('ax_guild', 12, 16, LANDED), 'ks_guild_enter', 2),
  'exchange-hill': scene(at('ax_fort', 2, 22, SWAPPED), 'ks_hill', 1),
  'exchange-cage-trip': scene(at('ax_lake', 20, 3, SWAPPED), 'ks_lake_go', 1),
  'exchange-siege': scene(at('ax_gate', 17, 5, WOKEN), 'ks_siege', 1),
  'exchange-supper': scene(at('ax_guild', 17, 14, TOWN), 'ks_dinner_deal', 3),
} satisfies Looks
