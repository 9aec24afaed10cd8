// Gabesku's banner, which goes down with her.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('gabesku', { passing: ['Знамя Хранительницы'] })
