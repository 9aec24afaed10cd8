// The player's hero fights with a bat.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('grobrax', { weapon: 'bat' })
