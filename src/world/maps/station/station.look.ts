import type { Looks } from '../../../look.ts'
import { standing as at } from '../test-standing.ts'

const AFTER = 'chaos intro lift storm moment supply_in vo_power doom'

/** What the player sees of the station, place by place. */
export default {
  'station-airlock': at('vo_base', 21, 42),
  'station-hall': at('vo_base', 21, 36, 'vo_tut', 'up'),
  'station-hall-later': at('vo_base', 30, 29, AFTER),
  'station-corridor': at('vo_base', 4, 23, 'vo_tut flyhusi_hall', 'up'),
  'station-cabins': at('vo_base', 13, 22, 'vo_tut flyhusi_hall flyhusi_route'),
  'station-servers': at('vo_base', 25, 22, 'vo_tut flyhusi_hall flyhusi_route flyhusi_room', 'up'),
  'station-gallery': at('vo_base', 21, 15, 'vo_tut flyhusi_hall flyhusi_hack', 'left'),
  'station-vault': at('vo_base', 21, 7, 'flyhusi_curio', 'up'),
  'station-waking': at('vo_storage', 7, 22, 'chaos'),
  'station-store': at('vo_storage', 30, 19, 'chaos intro'),
  'station-lift': at('vo_storage', 28, 9, 'chaos intro lift', 'up'),
  'station-console': at('vo_control', 20, 8, 'chaos intro lift storm', 'up'),
  'station-console-hall': at('vo_control', 22, 21, 'chaos intro lift storm'),
  'station-supply': at('vo_supply', 21, 14, 'chaos intro lift storm moment'),
  'station-bridge': at('vo_supply', 34, 12, 'chaos intro lift storm moment supply_in vo_power', 'right'),
  'station-platform': at('vo_supply', 48, 12, AFTER, 'up'),
  'station-office': at('vo_office', 12, 8, AFTER),
} satisfies Looks
