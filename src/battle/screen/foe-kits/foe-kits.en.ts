// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian strings of this folder's screens and details, so rewording one there
// needs the same change here. The two sentences that the bosses' extra text joins have an entry
// each.
addEnDict({
  'В клетке Зибек': "In Zibek's Cage",
  'Герой занят очищением воды.': 'The hero is busy purifying water.',
  'Каждый удар по нему выпускает жука.': 'Every hit lets a bug out.',
  'Пробитие это прекратит.': 'A break ends it.',
  'По прицелу': 'Locked target',
  'Восстанавливает себе 50% макс. HP.': 'Restores 50% of its Max HP.',
  'Забирает у отряда очков навыка: 1.': 'Takes Skill Points from the party: 1.',
  'До пробития получает меньше урона, и каждый удар по нему выпускает жука.':
    'Until it is broken it takes less DMG, and every hit lets a bug out.',
  'Урон проходит только от Зибек': 'Only Zibek can damage it',
  'Урон снижен, нужен Взрыв Гроракс': "Damage is reduced: it takes Grorax's Blast",
  'Ядро открыто': 'Core exposed',
  'Вода чистая': 'The water is clean',
})

// The element and the share differ from move to move, so this text is a pattern: {a} takes the
// damage word, {b} the percentage.
addEnPhrases({
  'Бьёт цель, которую выбрал другой враг: {a} урон, {b} её макс. HP.':
    'Strikes the target another enemy picked: {a} DMG, {b} of its Max HP.',
})
