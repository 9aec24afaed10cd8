// The colours of the name plates on the field.
import { C } from '../constants.ts'

export interface PlateColours {
  fill: string
  edge: string
  col: string
}

export const PLATES = {
  person: { fill: 'rgba(6, 10, 30, 0.8)', edge: 'rgba(128, 224, 255, 0.7)', col: C.cyan },
  thing: { fill: 'rgba(14, 6, 30, 0.82)', edge: 'rgba(200, 150, 255, 0.8)', col: '#e8d0ff' },
} satisfies Record<string, PlateColours>
