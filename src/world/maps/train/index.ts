// The cars of the train.
import { MAPS } from '../../tables.ts'
import { parlor } from './parlor.ts'

Object.assign(MAPS, { express: parlor })
