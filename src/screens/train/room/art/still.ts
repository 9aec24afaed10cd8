// The finished room as a still picture.
import { worldStill } from '../../../../cine/films/grethax/map-stills.ts'
import { ROOM_MAP } from '../rules/map-decor.ts'
import { ROOM_BUILDS, ROOM_SLOTS } from '../tables/index.ts'

worldStill('room_home', {
  map: ROOM_MAP,
  at: [26, 8],
  actors: [['hidreskan', 27, 8, 'down']],
  holds: [
    ...ROOM_BUILDS.map(({ id }) => `%rm_built_${id}`),
    ...ROOM_SLOTS.map(({ id, items }) => `%rm_slot_${id}_${items[0].id}`),
  ],
})
