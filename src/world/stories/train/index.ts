// The train's own scenes.
import { SCRIPTS } from '../../tables.ts'
import { boarding } from './boarding.ts'
import { crew } from './crew.ts'
import { parlor } from './parlor.ts'

Object.assign(SCRIPTS, boarding, crew, parlor)
