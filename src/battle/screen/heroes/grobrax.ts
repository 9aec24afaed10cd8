// The player's hero fights with a bat.
import { onScreen } from '../on-screen.ts'

onScreen('grobrax', { weapon: 'bat' })
