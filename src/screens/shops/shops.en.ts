// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Не хватает Звёздного нефрита.': 'Not enough Star Jade.',
  Куплено: 'Bought',
  'Всё распродано.': 'All sold out.',
  'уже ходит': 'in circulation',
  'Слухи из-под полы': 'Under-the-Counter Rumours',
  'ВЕЧЕРНИЙ КАРМАН': 'THE EVENING POCKET',
  'Ещё не пущен. Доставка входит в цену.': 'Not out yet. Delivery is included.',
  'Пущен. Обратно не принимаем.': 'Out. No returns.',
  'Слух пошёл гулять.': 'The rumour is out for a walk.',
  'Сегодня без новостей.': 'No news today.',
  'Энергия освоения': 'Exploration Power',
  'Резерв энергии': 'Power reserve',
  Резерв: 'Reserve',
  'сверх максимума +1': 'over the maximum +1',
  'Запас полон: новая энергия идёт в резерв.': 'Stock full: new power goes to the reserve.',
  'Копится, пока запас полон: +1 каждые 360 с.': 'Fills while the stock is full: +1 every 360 s.',
  'Резерв полон. Перенесите его в запас.': 'The reserve is full. Move it to the stock.',
  '1 к 1': '1 to 1',
  '+60 за штуку': '+60 each',
  'В этот час 1/2': 'This hour 1/2',
  'цена 1': 'price 1',
  'После обмена: 1 / 2': 'After the exchange: 1 / 2',
  'Выберите количество: ←→.': 'Choose an amount: ←→.',
  'Больше 3 энергии не накопить.': "You can't hold more than 3 power.",
  'Резерв пуст.': 'The reserve is empty.',
  'Топливо уже не поместится.': 'No room for more fuel.',
  'Нет Топлива Экспресса. Оно продаётся в буфете Хидрескан.': "No Express Fuel. Hidreskan's buffet sells it.",
  'Покупки за нефрит в этот час закончились.': 'No more jade purchases this hour.',
  'Ещё 60 энергии не поместится.': 'No room for 60 more power.',
  'Энергия освоения +60.': 'Exploration Power +60.',
  'Реликвия уровня команды со случайными характеристиками': "A relic of the party's level with random stats",
})

addEnPhrases({
  '+1 через {a} · весь запас через {b}': '+1 in {a} · full in {b}',
  'Резерв заполнится через {a}.': 'The reserve fills in {a}.',
})
