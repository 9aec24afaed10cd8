// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs the Russian of Taiplo's row and rules with its English: the names and texts of her moves,
// talent, traces and eidolons. The first key is the same word as `BENE` in row.ts, which
// overlay.ts also shows as the name of the state. The percentages in the skill and ultimate texts
// are the ones that `numbers` in row.ts uses as keys, so they stand in the English as the same
// figures. Two eidolons have only their names here, because their texts are the shared constants
// `SKILL_UP` and `ULT_UP`.
addEnDict({
  Благословение: 'Benediction',
  'Веером по рукам': 'A Rap of the Fan',
  'Только для вас': 'For You Alone',
  'Благословение одному союзнику на 3 хода: атака +50%, но не больше 25% атаки Тайпло, а за его обычной атакой, навыком и абсолютной техникой следует электрический удар в 40% его атаки.':
    "Benediction for one ally for 3 turns: ATK +50%, up to 25% of Taiplo's ATK, and their Basic Attack, Skill and Ultimate are followed by an Electric hit of 40% of their ATK.",
  'Сделка века': 'The Deal of the Century',
  'Другой союзник с самой пустой шкалой энергии получает 50 энергии, его урон +50% на 2 хода.':
    'The other ally whose Energy bar is emptiest gains 50 Energy and +50% DMG for 2 turns.',
  'Когда Тайпло атакует, союзник с Благословением наносит её цели электрический урон в 60% своей атаки.':
    'When Taiplo attacks, the ally with Benediction deals Electric DMG of 60% of their ATK to her target.',
  Задаток: 'A Deposit',
  'Тайпло получает 50 энергии.': 'Taiplo gains 50 Energy.',
  'Сойтись на середине': 'Meet in the Middle',
  'Распушить хвост': 'Fluff the Tail',
  'Следующий клиент': 'Next Client',
  'После навыка скорость Тайпло +20% на 1 ход.': "After the Skill, Taiplo's SPD +20% for 1 turn.",
  'Золотой обод': 'The Gold Rim',
  'Урон обычной атаки +40%.': 'Basic Attack DMG +40%.',
  'Плата за хранение': 'A Storage Fee',
  'В начале своего хода Тайпло восстанавливает 5 энергии.': 'Taiplo regains 5 Energy as her turn starts.',
  'Срочная доставка': 'Express Delivery',
  'После своей абсолютной техники союзник с Благословением получает +20% скорости на 1 ход.':
    'After their Ultimate, the ally with Benediction gains +20% SPD for 1 turn.',
  'Процент с головы': 'So Much per Head',
  'Союзник с Благословением, сразив врага, восстанавливает 5 энергии.':
    'The ally with Benediction regains 5 Energy on defeating an enemy.',
  'Весы с характером': 'Scales with Opinions',
  'Скрытая комиссия': 'A Hidden Fee',
  'Удар Благословения сильнее на 20% атаки.': 'The hit of Benediction gains 20% of ATK.',
  'К ночи втрое': 'Trebled by Nightfall',
  'Себе в убыток': 'At a Loss to Myself',
  'Абсолютная техника даёт союзнику 60 энергии вместо 50.': 'The Ultimate gives the ally 60 Energy instead of 50.',
  'Энергия +50': 'Energy +50',
  'Выгодный курс': 'A Favourable Rate',
})
