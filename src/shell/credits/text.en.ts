// The English of text.ts.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Контакт, Слияния и Слухи — команда Zelkor': 'Contact, Fusions and Rumours by Zelkor Team',
  'Программирование, графика, музыка:': 'Programming, art, music:',
  'Спасибо за игру!': 'Thank you for playing!',
  'Следующая остановка — Гретакс Рупагар...': 'Next stop: Grethax Rupagar...',
})

addEnPhrases({
  'Тема главного меню — {a} (MIDI-переложение)': 'Main menu theme by {a} (MIDI arrangement)',
  'Боевые темы — {a} (MIDI-переложения)': 'Battle themes by {a} (MIDI arrangements)',
})
