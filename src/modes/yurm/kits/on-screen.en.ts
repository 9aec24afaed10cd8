// The English of these details.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are whole sentences from the counters and foe states in on-screen.ts, stops and commas
// included. A sentence edited there no longer matches its key here, so both change together. The
// name 'Кандалы' has its English in kits.en.ts, because routines.ts shows it as a status as well,
// while the sentence that explains it in the details belongs to this list.
addEnDict({
  Голоса: 'Votes',
  'Когда их хватит, цепи исполнят решение.': 'When there are enough, the chains carry out the decision.',
  Звёзды: 'Stars',
  'Усиливают урон, а больше всего абсолютную технику.': 'They strengthen DMG, and the Ultimate most of all.',
  'Ближе с каждым ходом врагов и с каждым сражённым.': 'Closer with every enemy turn and every fallen enemy.',
  'Растёт от ударов по ней, от её атак и побед и кончается ответом.':
    'Grows with blows at her, her own attacks and every fallen enemy, and ends in an answer.',
  Ноты: 'Notes',
  'Каждая усиливает урон до конца боя.': 'Each strengthens DMG until the end of the battle.',
  'Злость Тресодрун': "Tresodrun's Anger",
  'Следующие ответы сильнее.': 'The next answers are stronger.',
  Чудеса: 'Miracles',
  'Возвращают отсчёту время, когда кто-то едва не погиб.':
    'They return time to the countdown when somebody has very nearly died.',
  'Получает больше урона, а атаки по нему приносят очки навыка.': 'Takes more DMG, and attacks on it bring Skill Points.',
  'Получает больше урона, пока Тресодрун не помашет ещё раз.': 'Takes more DMG until Tresodrun waves again.',
  'Весь отряд наносит ему больше урона.': 'The whole team deals more DMG to it.',
})
