/*
 * Gives each spot where somebody or something in the station has a thing to say a ready place to
 * look at it from: a map, two coordinates, a string of names that tells how far the story has
 * come, and mostly a direction. Those strings are built in three layers, each containing the one
 * before, so an entry picks its moment in the story by picking a constant. The calls to the helper
 * run as soon as the module loads, so the constants have to stand above the table and in their
 * order. The satisfies check holds the table to Looks while keeping its own keys in the type.
 */
import type { Looks } from '../../../look.ts'
import { standing as at } from '../../maps/test-standing.ts'

/**
 * The base layer: twelve names parted by single spaces. Seven entries use it as it is, and the
 * other seven get it through CALM or AWAY, so a name added or dropped here changes all fourteen.
 */
const ALARM = 'vo_tut flyhusi_hall flyhusi_route flyhusi_room flyhusi_hack flyhusi_curio chaos intro lift storm vo_view fogor_met'
/**
 * ALARM plus four names, sixteen in all. The space after the inserted constant is needed: without
 * it the last name of ALARM and the first one here would run together as "fogor_metmoment". The
 * cabins, the vault, the dolls and the office use it directly.
 */
const CALM = `${ALARM} moment supply_in vo_power doom`
/**
 * CALM plus four more, twenty names in all, for the platform, the greenhouse and the egg. Put a
 * name here if only these three should have it; put in CALM it would reach seven entries.
 */
const AWAY = `${CALM} express_intro departed queklim_arrive st_rift_met`

/** People and things that have something to say, as somebody finds them who wanders off. */
export default {
  'life-gallery': at('vo_base', 17, 15, ALARM),
  'life-hall': at('vo_base', 11, 29, ALARM, 'right'),
  'life-cabins': at('vo_base', 10, 23, CALM, 'right'),
  'life-store': at('vo_storage', 27, 9, ALARM, 'up'),
  'life-booth': at('vo_storage', 10, 11, ALARM, 'left'),
  'life-console': at('vo_control', 24, 6, ALARM, 'up'),
  'life-gun': at('vo_control', 13, 16, ALARM, 'left'),
  'life-lobby': at('vo_control', 24, 21, ALARM, 'right'),
  'life-platform': at('vo_supply', 46, 17, AWAY, 'right'),
  'life-greenhouse': at('vo_storage2', 8, 8, AWAY, 'left'),
  'life-egg': at('vo_storage2', 21, 28, AWAY, 'left'),
  'life-vault': at('vo_base', 21, 6, CALM, 'up'),
  'life-dolls': at('vo_office', 4, 5, CALM, 'up'),
  'life-office': at('vo_office', 17, 7, CALM, 'up'),
} satisfies Looks
