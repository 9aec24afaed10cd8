import type { Looks } from '../../../look.ts'
import { rich } from '../../../world/test-rich-save.ts'

const cinema = (play: string) => rich((ui) => void ui.openCinema(), `0.3 ${play}`)

export default {
  cinema: cinema('ArrowDown*16 0.5'),
  'cinema-ult': cinema('Enter 1.4'),
  'cinema-entrance': cinema('ArrowDown*3 ArrowRight Enter Enter 1.5'),
  'cinema-picture': cinema('ArrowDown*2 ArrowLeft Enter 0.5'),
} satisfies Looks
