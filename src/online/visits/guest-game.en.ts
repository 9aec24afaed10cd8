// The English of guest-game.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Терминал отвечает только хозяину.': 'The terminal answers only to its owner.',
  'Сейчас не до разговоров.': 'This is no time for a chat.',
  'Это можно только хозяину.': 'Only the owner may do that.',
  'Замок пускает только хозяина.': 'The lock lets only the owner in.',
  'Это чужая коллекция.': "This is somebody else's collection.",
})
