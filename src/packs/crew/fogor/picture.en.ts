// The English of Fogor's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The title, the six fragment names and their texts from picture.ts serve as keys here, letter for
// letter. One-word keys stand without quotes because Cyrillic letters are allowed in a bare
// property name; a key with a space needs them. The fragments tell one story in order, so a change
// to one translation should be read against its neighbours.
addEnDict({
  'Главный пульт станции': "The Station's Main Console",
  Отчёты: 'Reports',
  'В каждом её отчёте есть пустая строка. Между девятой кометой и итогом.':
    'Each of her reports has one blank line, between the ninth comet and the total.',
  'Пульт наблюдений': 'Observation Console',
  'Десятую она нашла три года назад и попросила пульт никому не говорить.':
    'She found a tenth three years ago, and begged the console not to tell.',
  Созвездие: 'Constellation',
  'Комета маленькая, хромая и ходит вот между этими пятью звёздами.':
    'It is a small, limping comet, and it potters about among these five stars.',
  Письма: 'Letters',
  'Узнай о ней семья, комету купят и подарят. С бантом.':
    'If the family heard, they would buy it and give it to her. With a bow on.',
  'Проектор щита': 'Shield Projector',
  'Когда комета летит мимо, Фогор гасит щит на секунду. Чтобы не слепил.':
    'When it passes, Fogor dims the shield for a second, so as not to dazzle it.',
  'Пост охраны': 'Guard Post',
  'Охрана всё видит. В журнале записано: «Ничья, пусть летает».': 'Security sees everything. The log says: "Nobody\'s, let fly."',
})
