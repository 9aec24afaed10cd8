// The English of Zibek in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English of the card's class and stamp, the four spoken lines and the quote, keyed by
// the exact Russian of blast.ts. The crunch of the gators carries its own English there.
addEnDict({
  'верховная жрица': 'archpriestess',
  'НИЖЕ НЕ БЫВАЕТ': 'ROCK BOTTOM',
  'Узрите богиню источника! Монетки бросайте сюда!': 'Behold the goddess of the spring! Toss your coins in here!',
  'Я завариваюсь. Час, и озеро святое.': "I'm steeping. One hour and the lake is holy.",
  'Чудо засчитано! Поднимайте! ПОДНИМАЙТЕ!': 'That counts as a miracle! Pull me up! UP!',
  'Не выйду! Теперь это мой храм!': "I'm not coming out! This is my temple now!",
  'Я пришла! Это чудо. Вычтите его из долга.': "I came! It's a miracle. Take it off my debt.",
})
