// The snow planet.
import { MAPS } from '../../tables.ts'
import { mabreska } from './mabreska.ts'
import { plains } from './plains.ts'

Object.assign(MAPS, {
  j_plains: plains,
  j_mabreska: mabreska,
})
