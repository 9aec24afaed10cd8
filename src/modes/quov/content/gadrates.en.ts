// The English of gadrates.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Аптечка у двери': 'First Aid by the Door',
  'В конце своего хода герой лечится на 3% макс. HP.': 'At the end of their turn a hero heals 3% of Max HP.',
  'Чай на всех': 'Tea for Everyone',
  'Победа над врагом лечит отряд на 8% макс. HP.': 'Defeating an enemy heals the party by 8% of Max HP.',
  'Тёплые ладони': 'Warm Palms',
  'Герои лечат сильнее на 15%.': "The heroes' healing is 15% stronger.",
  'Плотный ужин': 'A Proper Supper',
  'Макс. HP отряда +10%.': "The party's Max HP +10%.",
  'Подуть на ссадину': 'Blow on the Graze',
  'Получив удар, герой лечится на 4% макс. HP.': 'After a blow the hero heals 4% of Max HP.',
  'Капля на краю': 'A Drop on the Rim',
  'Лечение от героев копит росу: 60% вылеченного, до 200% макс. HP.':
    "The heroes' healing gathers dew: 60% of what was healed, up to 200% of Max HP.",
  'Своей атакой вылеченный выплёскивает её в цель, сильнее на 20%.':
    "The healed hero's attack spills it over the target, 20% stronger.",
  'Передай соседу': 'Pass It On',
  'Лечение от героя достаётся и остальным союзникам: 25% вылеченного.':
    "A hero's healing reaches the other allies too: 25% of what was healed.",
  'Рука на плече': 'A Hand on the Shoulder',
  'Вылечив союзника, герой и сам союзник получают +15% атаки на 2 хода.':
    'Healing an ally gives both the hero and the ally +15% ATK for 2 turns.',
  'Здоровое сердце': 'A Healthy Heart',
  'После атаки герой бьёт главную цель ещё раз.': 'After an attack the hero hits the main target once more.',
  'Сила удара: 12% его HP.': "The blow is worth 12% of the hero's HP.",
  'Не сегодня': 'Not Today',
  'Раз за бой герой, который должен пасть, остаётся на ногах с 40% макс. HP.':
    'Once a battle a hero who should fall stays standing with 40% of Max HP.',
  Перекличка: 'Roll Call',
  'Пробитие врага лечит отряд на 10% макс. HP и даёт ему +15% урона на 2 хода.':
    'Breaking an enemy heals the party by 10% of Max HP and gives it +15% DMG for 2 turns.',
  'Никого на обочине': 'Nobody Left by the Road',
  'Когда HP героя впервые за бой падает ниже половины, отряд лечится на 18% макс. HP.':
    'When a hero first drops below half HP in a battle, the party heals 18% of Max HP.',
})
