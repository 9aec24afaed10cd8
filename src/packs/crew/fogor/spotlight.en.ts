// The English of Fogor's turn.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the lines and the quote of spotlight.ts letter for letter, so a rewording there
// has to be made here too.
addEnDict({
  'Простите, витрина. Я беру всё.': "Forgive me, stall. I'll take everything.",
  'Простите, что так мало!': "Forgive me, it's so little!",
  'Простите, звёзды. Чек у меня.': 'Forgive me, stars. I have the receipt.',
  'Простите, ценник, я вас не заметила. Мне ещё раз то же самое.':
    'Forgive me, price tag, I never noticed you. The same again, please.',
})
