// The English of Fogor in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// Each key repeats a string of blast.ts letter for letter, punctuation included, so a phrase
// reworded there needs its key changed here too.
addEnDict({
  'астроном?': 'astronomer?',
  'КРАЖА!': 'STEAL!',
  'ВЗНОС ЗА 100 ЛЕТ': '100 YEARS OF DUES',
  'Всем всё! Запишите на меня.': 'Everything for everyone! Put it on my bill.',
  'Счёт? Какой счёт? Чисто случайно порвался.': 'Bill? What bill? It tore. Pure accident.',
  'Простите, гильдия. Кажется, я вас купила.': 'Sorry, guild. I seem to have bought you.',
})
