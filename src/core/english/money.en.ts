// Money, passes and what is received.
import { addEnPhrases } from './phrases.ts'
import { addEnDict } from './record.ts'

addEnDict({
  Кредиты: 'Credits',
  кредиты: 'credits',
  '{0} кредитов': '{0} credits',
  '{0} кредита': '{0} credits',
  '{0} кредит': '{0} credit',
  '{0} кр.': '{0} cr.',
  '+3 000 кредитов': '+3,000 credits',
  'Звёздный нефрит': 'Star Jade',
  нефрит: 'jade',
  нефрита: 'jade',
  '{0} нефрита': '{0} jade',
  '{0} звёздного нефрита': '{0} Star Jade',
  'Неугасаемый звёздный свет': 'Undying Starlight',
  'звёздного света': 'Starlight',
  'Неугасаемый пепел': 'Undying Embers',
  пепла: 'Embers',
  'Топливо Экспресса': 'Express Fuel',
  Дубликат: 'Duplicate',
  'Эйдолон +1': 'Eidolon +1',
  'Все эйдолоны открыты': 'All Eidolons unlocked',
  Статист: 'Extra',
  'в сохранение не идёт': 'not kept in the save',
  'Наложение S2': 'Superimposition S2',
  'Световой конус': 'Light Cone',
  'добавлен в инвентарь': 'added to the inventory',
  'Не хватает кредитов.': 'Not enough credits.',
})

addEnPhrases({
  'конус «{a}»': 'cone "{a}"',
  'Конус «{a}»': 'Cone "{a}"',
  'наряд «{a}»': 'outfit "{a}"',
  'костюм Хидрескан «{a}»': 'Hidreskan\'s outfit "{a}"',
  'обои «{a}»': 'wallpaper "{a}"',
  'реликвия «{a}: {b}»': 'relic "{a}: {b}"',
  'реликвия «{a}» ({b})': 'relic "{a}" ({b})',
  'украшения «{a}»': 'ornaments "{a}"',
  'украшения «{a}»{b}': 'ornaments "{a}"{b}',
})
