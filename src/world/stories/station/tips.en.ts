// The English of tips.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'WASD или стрелки: идти. Shift: идти шагом. Пробел: говорить и действовать.':
    'WASD or arrows: move. Shift: walk. Space: talk and act.',
  'Круг слева: идти. Шаг: идти шагом. OK: говорить и действовать.':
    'The circle on the left: move. Walk: move slowly. OK: talk and act.',
  'Зверь копит антиматерию. Сотрите его полосу стойкости раньше, чем он выстрелит: пробитый враг теряет заряд.':
    'The beast is charging antimatter. Wear down its Toughness before it fires: a broken enemy loses its charge.',
  'Найдены книги опыта. Телефон, «Персонажи»: выберите героя и поднимите уровень. Двое крепких полезнее, чем четверо удивлённых.':
    'You found books of EXP. On the phone, "Characters": choose a hero and raise the level. Two strong ones are worth more than four surprised ones.',
  'Светлые плиты помнят шаги. Пройдите по всем плитам кольца, и мост соберётся.':
    'The pale slabs remember steps. Walk over every slab of the ring, and the bridge comes together.',
  'В телефоне новые разделы: Прыжок зовёт попутчиков за пропуски, Путеводитель подскажет дела, в Снабжении магазин, Атлас хранит сцены, Друзья ходят в гости.':
    'New on the phone: Warp calls companions for passes, the Guide knows what to do next, Supplies is a shop, the Atlas keeps scenes, Friends drop in.',
})
