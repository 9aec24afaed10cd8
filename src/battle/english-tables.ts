// The names of lasting damage that the language switch rewrites.
import { addEnTables } from '../core/english/tables.ts'
import { DOT_NAME } from './abilities/dots.ts'

addEnTables({ DOT_NAME })
