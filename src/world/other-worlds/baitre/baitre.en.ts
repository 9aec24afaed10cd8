// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'поменяться отрядами с Пугригре': 'exchange squads with Pugrigre',
  'Три задания с доски': 'Three Jobs from the Board',
  'выполнить три задания гильдии': 'do three jobs for the guild',
  'пройти Подземелье Ловрайм': 'get through the Lovraim Dungeon',
  Финал: 'The Finale',
  'завершить историю': 'finish the story',
  'Урон и кража усиления или щита. Иногда приносит добычу.':
    'Deals damage and steals a buff or a shield. Sometimes there is loot in it.',
  Связывание: 'Bind',
  'Слабый урон. Обычный враг пропускает ход, по нему попадает Рагепло.':
    'Little damage. An ordinary foe loses a turn, and Rageplo manages to hit it.',
  'Иссушающее касание': 'Draining Touch',
  Касание: 'Touch',
  'Тянет силы из самого здорового врага, даёт союзнику энергию и поднимает Гроракс.':
    'Draws strength from the healthiest foe, gives an ally energy and gets Grorax back on her feet.',
  'Навыки карточки': 'Card Skills',
  'Гигантские жабы': 'Giant Toads',
  'Пять гигантских жаб на лугах у западной стены. Платим за каждую.':
    'Five giant toads on the meadows by the west wall. We pay for each.',
  'Обход холма у старого замка': 'Patrol of the Hill by the Old Castle',
  'Жители жалуются на ежедневный грохот с холма. Проверить и доложить.':
    'Residents complain of a daily bang from the hill. Look into it and report.',
  'Очистить озеро': 'Purify the Lake',
  'Вода в озере испортилась. Нужен жрец, который её очистит. Аллигаторы прилагаются.':
    'The water in the lake has gone bad. A priest is needed to purify it. Alligators included.',
  'Сначала мастерская. Так в плане Веклайт.': "First the workshop. That is Veklaith's plan.",
  'Сначала верните отряды. Зибек не отпустит.': "Give the squads back first. Zibek won't let you go.",
  'У пруда вылезла Золотая жаба!': 'The Golden Toad has climbed out by the pond!',
  'В камышах у пруда что-то плещется.': 'Something is splashing in the reeds by the pond.',
})
