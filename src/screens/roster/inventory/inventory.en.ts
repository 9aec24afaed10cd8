// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

// The keys must match the Russian texts of the screens to the letter, double spaces included, so a
// text changed there has to be changed here too. Where a screen writes live numbers, the key has
// 1, 2, 3 and so on in the order they appear, and the English repeats them: a cone's level, cap,
// HP, attack and defence are 1 to 5. Texts that hand both languages to `t`, like the question
// before a split, need no entry. Two different Russian verbs share the word Salvage.
addEnDict({
  Припасы: 'Supplies',
  Ресурсы: 'Materials',
  Ценное: 'Valuables',
  Раздел: 'Section',
  Использовать: 'Use',
  Слот: 'Slot',
  Фильтр: 'Filter',
  Замок: 'Lock',
  Разобрать: 'Salvage',
  Расщепить: 'Salvage',
  Подробнее: 'Details',
  'Надеть на…': 'Equip on…',
  'Количество: 1/2': 'Owned: 1/2',
  'Здесь пока пусто.': 'Nothing here yet.',
  'Ключевой предмет сюжета.': 'A key item of the story.',
  'Активировать Эйдолон': 'Activate Eidolon',
  'Наложить конус Кайскин': 'Superimpose a Kaiskyn cone',
  'Магазин Кайскин': "Kaiskyn's Shop",
  'HP +1 · Ат. +2 · Защ. +3': 'HP +1 · ATK +2 · DEF +3',
  'Реликвия заблокирована.': 'The relic is locked.',
  'Расщепить реликвию?': 'Salvage the relic?',
  'Сначала снимите реликвию с персонажа.': 'Take the relic off its wearer first.',

  'Энергия команды уже полна.': "The team's Energy is already full.",
  'Сейчас это не нужно.': 'There is no need for this now.',
  'Энергия уже полна.': 'Energy is already full.',
  'Павшему союзнику это не поможет.': "This won't help a fallen ally.",
  'энергия 1/2': 'Energy 1/2',
  'копит ноты': 'gathers notes',
  'Все ваши конусы Кайскин уже на S5.': 'All your Kaiskyn cones are at S5 already.',
  'У вас пока нет световых конусов из Магазина Кайскин.': "You have no Light Cones from Kaiskyn's Shop yet.",

  'Ур. 1/2:  HP +3  Атака +4  Защита +5': 'Lv. 1/2:  HP +3  ATK +4  DEF +5',
  'Нет конусов. Они выпадают в Звёздном прыжке и продаются в магазинах.': 'No cones. They come from Warps and are sold in shops.',
  'Нет украшений. Их дают награды погружения в Зебрер (Офис Кайскин на станции).':
    "No ornaments. They are among the rewards of a run in Zebrer (Kaiskyn's Office on the station).",
  'Нет реликвий для этого слота.': 'No relics for this slot.',
})
