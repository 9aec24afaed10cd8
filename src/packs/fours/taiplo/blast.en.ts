// The English of Taiplo in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs Russian strings from Taiplo's part in the blast's film with their English. The Russian
// text is the key, so a line reworded in blast.ts needs the same change here to keep its pair.
addEnDict({
  брокер: 'broker',
  Красноречие: 'Eloquence',
  'СДЕЛКА ЗАКРЫТА': 'DEAL CLOSED',
  ДОЛГ: 'DEBT',
  докло: 'doklo',
  'А я ещё заняла!': 'I borrowed more!',
  'Сойдёмся на середине. Половину я уже уговорила.': "Let's meet halfway. Half of it has already left.",
  'Взрыв вдвое больше. Обморок тоже, по договору.': 'Double blast, double faint. Read the contract.',
  'Вы меня не вытянули, вы меня арендовали. Поздравляю!': "You didn't draw me, you rented me. Congratulations!",
})
