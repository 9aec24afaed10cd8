// The hero's own room in the atlas.
import { addMissions } from './atlas.ts'

addMissions({
  room_home: {
    still: 'cargo',
    beats: {
      room_talk: 'express_room:v',
      'room_talk:2': 'express_room:v',
      room_inspect: 'express_room:v',
      room_party: 'express_room:q',
    },
  },
})
