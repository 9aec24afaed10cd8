// The cars of the train.
import { MAPS } from '../../tables.ts'
import { cabin } from './cabin.ts'
import { lab } from './lab.ts'
import { parlor } from './parlor.ts'
import { party } from './party.ts'
import { room } from './room.ts'
import './parlor.en.ts'
import './train.en.ts'

Object.assign(MAPS, {
  express: parlor,
  express_cabin: cabin,
  express_party: party,
  express_room: room,
  express_lab: lab,
})
