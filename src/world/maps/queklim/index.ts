// The snow planet.
import { MAPS } from '../../tables.ts'
import { plains } from './plains.ts'

Object.assign(MAPS, {
  j_plains: plains,
})
