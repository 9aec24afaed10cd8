// What the heroes' own mechanics call themselves in battle.
import { addEnPhrases } from '../phrases.ts'
import { addEnDict } from '../record.ts'

// Keys are the Russian texts and values their English wording, so altering one character of a key
// makes it a different key. Хаос and Полярность can stand unquoted because they are valid
// identifiers, while keys with spaces or punctuation need quotes. Hellscape is also used inside a
// skill description in shozham.ts, so rename it in both places.
addEnDict({
  Хаос: 'Chaos',
  Полярность: 'Polarity',
  'Разгон 1': 'Momentum 1',
  'Голем сел. Ядро открыто, его можно украсть!': 'The golem sits down. Its core is open and can be stolen!',
  'Тресодрун обещал': 'Tresodrun Promised',
  'Тресодрун отвечает': 'Tresodrun Answers',
  'Метка Тресодрун': "Tresodrun's Mark",
  'Тихий отклик': 'Quiet Response',
  'Под аплодисменты': 'To Applause',
  'Растущая луна': 'Waxing Moon',
  'Тёмная луна': 'Dark Moon',
  'Гори, чему положено гореть': 'Burn, whatever is meant to burn',
  'Третья строфа, она же вторая': 'Verse three, also known as verse two',
  'Кто не спрятался, пусть дочитает до точки': 'Whoever has not hidden may read on to the full stop',
  'Точка. Теперь громко': 'Full stop. Now loudly',
  'Щит снят': 'Shield removed',
  'Разрыв Элизиума': 'Elysium Rupture',
  'Адский пейзаж': 'Hellscape',
  'Дар Пидразем': "Pidrazem's Gift",
  'Правка отменена': 'Change reverted',
})

// The {a} marker stands in both key and value, and must keep the same spelling on both sides
// because it marks where a varying part goes.
addEnPhrases({
  '{a}: заклинание лопнуло вместе с барьером!': '{a}: the spell has burst, and the barrier with it!',
  '{a} уносит ядро голема!': "{a} carries the golem's core away!",
})
