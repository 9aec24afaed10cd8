// The English of Plagyl in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// Adds the English for the words drawn by blast.ts, keyed by the exact Russian string. Punctuation
// and spaces belong to the key: the label for viewers ends in a space in both languages because a
// number is joined straight after it. Two chat lines that blast.ts also uses have their entries in
// entrance.en.ts.
addEnDict({
  'уличный артист': 'street performer',
  Харизма: 'Charisma',
  'В ЭФИРЕ!': 'ON AIR!',
  ЭФИР: 'LIVE',
  'Зрителей: ': 'Viewers: ',
  'привет, малышка!': 'hi, kiddo!',
  'огонька бы': 'more fire pls',
  ку: 'yo',
  'ЗИБЕК!': 'ZIBEK!',
  'ЗИБЕК!!!': 'ZIBEK!!!',
  'вот это богиня': 'what a goddess',
  'я за новенькую': 'team new girl',
  'чаевые: 100 докло': 'tip: 100 doklo',
  'а кто в красном?': "who's the red one?",
  'Восьмой! Девятый! ...Вы все к ней?': "Eight! Nine! ...You're all here for her?",
  'Мимо! Опять мимо! Прошу вас, ближе!': 'Missed! Missed again! Closer, I beg you!',
  'Восьмой зритель — это ты! Стой там, я загораюсь!': "Viewer number eight is you! Stay there, I'm catching fire!",
})
