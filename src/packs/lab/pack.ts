// The rows of the test heroes.
import { addPack } from '../pack.ts'
import { loplas, loplasTraces } from './loplas/row.ts'
import { rebozhyx, rebozhyxTraces } from './rebozhyx/row.ts'

export const LAB = addPack({
  KITS: { loplas, rebozhyx },
  TRACES: { loplas: loplasTraces, rebozhyx: rebozhyxTraces },
})
