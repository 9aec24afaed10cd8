// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Щелчок: 'Click',
  'Внести правку': 'Submit a Change',
  'С базовым шансом 100% враг получает уязвимость к стихии союзника, его сопротивления снижаются на 10% на 2 хода. Урон 200%.':
    "With a 100% base chance the enemy gains a Weakness to an ally's element, and all its RES falls by 10% for 2 turns. 200% DMG.",
  'Открытый порт': 'Open Port',
  'Вы удалены с сервера': 'You Have Been Removed',
  'Броня не найдена': 'Armour Not Found',
  'Каждая атака с базовым шансом 65% вносит во врага баг на 3 хода: атака −10%, защита −8% или скорость −6%.':
    'Each attack plants a bug in the enemy for 3 turns with a 65% base chance: ATK −10%, DEF −8% or SPD −6%.',
  'Взлом без спроса': 'Unasked Break-In',
  'Все враги получают квантовый урон в 80% атаки Скофиблак, который снижает любую стойкость.':
    "All enemies take Quantum DMG of 80% of Skofyblak's ATK, which lowers Toughness whatever their Weakness.",
  'Предложить партию': 'Offer a Match',
  'Показать исходный код': 'Show the Source Code',
  'Правка отменена': 'Change reverted',
  'Баг: атака': 'Bug: ATK',
  'Баг: защита': 'Bug: DEF',
  'Баг: скорость': 'Bug: SPD',
  'Изменения отклонены': 'Changes declined',
  'Уязвимость уже есть': 'Already weak to it',
  Уязвимость: 'Weakness',
  'Исправим в следующей': 'Fixed in the Next Release',
  'Баги держатся на 1 ход дольше.': 'Bugs last 1 turn longer.',
  'Долгая поддержка': 'Long-Term Support',
  'Внесённая уязвимость держится на 1 ход дольше.': 'The implanted Weakness lasts 1 turn longer.',
  'Известные проблемы': 'Known Issues',
  'Навык снижает сопротивления врага с 3 ослаблениями и больше ещё на 3% на 2 хода.':
    'The Skill lowers all RES of an enemy with 3 debuffs or more by another 3% for 2 turns.',
  'Трофей с сервера': 'A Trophy From the Server',
  'Если цель устояла, абсолютная техника восстанавливает 7 энергии за каждое её ослабление, не больше 5.':
    'If the target survives, the Ultimate restores 7 Energy for each debuff on it, up to 5.',
  'Права администратора': 'Administrator Rights',
  'Урон врагам с багами +15%.': 'DMG to enemies with bugs +15%.',
  'Записка Кайскин': 'A Note for Kaiskyn',
  'Стек ошибок': 'Stack Trace',
  'Абсолютная техника бьёт ещё раз за каждое ослабление цели, не больше 5: 20% атаки.':
    'The Ultimate strikes once more for each debuff on its target, up to 5: 20% of ATK.',
  'Жвачка на клавише': 'Gum on the Key',
  'Новый рекорд': 'New High Score',
  'Урон +8% за каждое ослабление цели, не больше 40%.': 'DMG +8% for each debuff on the target, up to 40%.',
  Скофиблак: 'Skofyblak',
})
