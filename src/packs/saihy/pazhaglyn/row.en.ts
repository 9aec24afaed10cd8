// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Пажаглин: 'Pazhaglyn',
  Пофлефлил: 'Pofleflyl',
  Зушин: 'Zushin',
  Боси: 'Bosy',
  'Вариант первый: молния': 'Option One: Lightning',
  'Электрический урон 210%, с базовым шансом 100% защита цели −15% на 2 хода.':
    "Electric DMG 210%, with a 100% base chance the target's DEF −15% for 2 turns.",
  'Снятая крышка': 'Back Panel Off',
  'Вариант второй: снег': 'Option Two: Snow',
  'Ледяной урон 140%, соседним целям 60%. Заморозка с базовым шансом 35%.':
    'Ice DMG 140%, 60% to adjacent targets. Freezes with a base chance of 35%.',
  'Вариант третий: мечи': 'Option Three: Swords',
  '6 ударов с физическим уроном 48%: первый по цели, остальные по случайным врагам.':
    '6 hits of Physical DMG 48%: the first on the target, the rest on random enemies.',
  'Стукнуть сбоку': 'Thump It on the Side',
  'Урон 100% стихией выбранного рагефлета.': "100% DMG of the chosen ragefleth's element.",
  'Рагефлет выбирается в начале хода и меняет стихию обычной атаки и навыка: молния по одной цели, лёд по трём или шесть ударов мечами.':
    'The ragefleth is chosen at the start of the turn and changes the element of the Basic Attack and the Skill: lightning on one target, ice on three, or six sword strokes.',
  'Все каналы сразу': 'All Channels at Once',
  'Электрический урон 180% всем врагам. Следующий навык не тратит очко.':
    'Electric DMG 180% to all enemies. The next Skill costs no point.',
  'Пробив врага атакой или навыком, ходит ещё раз, а один раз между своими ходами даёт такой ход союзнику не из Сайхи. Первое пробитие каждым рагефлетом приносит 1 очко навыка. Урон Атаки всем отрядом +30%.':
    'After breaking an enemy with an attack or Skill he acts again, and once between his turns he lends such an action to an ally who is not from Saihy. The first break with each ragefleth brings 1 Skill Point. All-Out Attack DMG +30%.',
  'Расписаться в получении': 'Sign for It',
  'Атака Пажаглин повышается на 15% на 2 хода, первый навык не тратит очко.':
    "Pazhaglyn's ATK rises by 15% for 2 turns, and his first Skill costs no point.",
  'Предложить варианты': 'Offer Options',
  'Настроить антенну': 'Adjust the Aerial',
  'Корпус уже вскрыт': 'The Case Is Open',
  'Урон по пробитым врагам +20%.': 'DMG against broken enemies +20%.',
  'Лишняя деталь': 'One Part Left Over',
  'Первое пробитие каждым рагефлетом восстанавливает 10 энергии.': 'The first break with each ragefleth restores 10 Energy.',
  'Верю каждому': 'I Believe You All',
  'Урон Атаки всем отрядом повышен ещё на 15%.': 'All-Out Attack DMG rises by another 15%.',
  'Первая подпись': 'The First Signature',
  'Урон абсолютной техники +30%.': 'Ultimate DMG +30%.',
  'Слабый контакт': 'A Loose Contact',
  'Навык с молнией снижает защиту цели ещё на 10% на 2 хода.':
    "The Skill with lightning lowers the target's DEF by another 10% for 2 turns.",
  'Настроечная таблица': 'Test Card',
  'Тессмар на связи': 'Tessmar on the Line',
  'Абсолютная техника приносит 1 очко навыка.': 'The Ultimate brings 1 Skill Point.',
  'Туман на экране': 'Fog on the Screen',
  'Вариант последний': 'The Last Option',
  'Когда он ходит ещё раз после пробития, его урон +40%.': 'When he acts again after a break, his DMG +40%.',
  'Дикая карта: очко навыка': 'Wild Card: Skill Point',
  'Тессмар: очко навыка': 'Tessmar: Skill Point',
  'Рагефлет!': 'Ragefleth!',
})
