// The subtitles that the language switch rewrites.
import { addEnTables } from '../core/english/tables.ts'
import { CINES } from './shots.ts'

addEnTables({ CINES })
