// How loudly the clip's song is sung at every moment.
import { ENDING_VOICE } from '../../audio/ending-voice.ts'
import { envelope } from '../kit.ts'

export const VOICE = envelope(ENDING_VOICE, 20)
