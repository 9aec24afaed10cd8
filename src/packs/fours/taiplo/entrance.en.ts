// The English of Taiplo's entrance.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the one line Taiplo speaks as she arrives in entrance.ts.
addEnDict({
  'Легковат билетик. Сойдёмся на середине: я еду с вами, а вы мне немножко должны.':
    "A little light, this ticket. Let's meet in the middle: I come along, and you owe me a trifle.",
})
