import type { Looks } from '../../../look.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openCinema } from './cinema.ts'

const cinema = (play: string) => rich((ui) => void openCinema(ui), `0.3 ${play}`)

export default {
  cinema: cinema('ArrowDown*16 0.5'),
  'cinema-ult': cinema('Enter 1.4'),
  'cinema-entrance': cinema('ArrowDown*3 ArrowRight Enter Enter 1.5'),
  'cinema-picture': cinema('ArrowDown*2 ArrowLeft Enter 0.5'),
} satisfies Looks
