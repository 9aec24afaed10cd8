// The English of Quavrol's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кваврол, странствующий торговец. Всего лишь прохожу мимо.': 'Quavrol, travelling merchant. Merely passing by.',
})
