// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Разбор Реликвий': 'Relic Salvage',
  'Включать усиленные Реликвии': 'Include enhanced Relics',
  'Нет Реликвий +0. Включите «Включать усиленные Реликвии».': 'No +0 Relics. Turn on "Include enhanced Relics".',
  'Нет подходящих Реликвий для разбора.': 'No Relics can be salvaged.',
  'Выберите Реликвии для разбора.': 'Select Relics to salvage.',
  'Умный выброс': 'Smart Discard',
  'Быстрый выбор': 'Quick Select',
  'Замок/Выброс': 'Lock/Discard',

  'Выбрано Реликвий: 2': 'Relics selected: 2',
  'Внимание: среди выбранных есть усиленные Реликвии (до +5)!': 'Careful: there are enhanced Relics (up to +5) among them!',
  'Разобранные Реликвии исчезнут безвозвратно.': 'Salvaged Relics are gone for good.',

  'Правила разборки Реликвий': 'Rules for Salvaging Relics',
  '1. Для разборки доступны неэкипированные и незаблокированные Реликвии. По умолчанию отображаются только Реликвии +0; переключатель «Включать усиленные Реликвии» добавляет в список предметы +1..+15.':
    '1. You can salvage Relics that are neither equipped nor locked. At first only +0 Relics are shown; the switch "Include enhanced Relics" adds those of +1..+15.',
  '2. За каждую разобранную Реликвию начисляется 150 кредитов и Обломки Реликвии (10 шт. базово + 4 шт. за каждый уровень усиления).':
    '2. Each salvaged Relic gives 150 credits and Relic Remains (10, and 4 more for each level of enhancement).',
  '3. Метки «Блокировка» (L) и «На выброс» (V) взаимоисключающие: блокировка защищает предмет от разбора, а метка «на выброс» позволяет отобрать ненужные Реликвии в одно нажатие.':
    '3. The marks "Lock" (L) and "Discard" (V) exclude each other: a lock keeps a piece from being salvaged, while the discard mark lets you select unwanted Relics with one press.',
  '4. «Умный выброс» сверяет основные и доп. характеристики с рекомендованными сборками персонажей и защищает редкие комбинации (Скорость, Восст. энергии, криты).':
    '4. Smart Discard compares main and sub stats with the recommended builds of the characters, and protects rare combinations (Speed, Energy Regen, crits).',

  'Реликвии на выброс · Выбрано 2/500': 'Relics to Discard · 2/500 selected',
  'Отбор Реликвий, соответствующих любому из следующих условий:': 'Finds the Relics that meet any of these conditions:',
  '• Основная характеристика': '• Main stat',
  'Не подходит никому из рекомендованных персонажей': 'Suits none of the recommended characters',
  '• Число совпадений полезных доп. характеристик': '• Number of useful sub stats',
  '1 и менее': '1 or fewer',
  'Защищены двойной крит, а также редкая основная (Скорость, Восст. энергии, криты) с двумя доп. из критов и Скорости.':
    'Protected: double crit, and a rare main stat (Speed, Energy Regen, crits) with two sub stats of crits or Speed.',
  'Защита от выброса': 'Discard protection',
  'Отмечено на выброс и выбрано: 2 шт.': 'Marked for discard and selected: 2.',
  'Отмечено на выброс: 3 шт., из них выбрано: 2.': 'Marked for discard: 3, of which selected: 2.',
  'Подходящих для выброса Реликвий не найдено.': 'No Relics to discard were found.',

  '• Выбрать из Реликвий на выброс:': '• From Relics marked for discard:',
  'Выбрать всё с меткой «на выброс»': 'Select all with the discard mark',
  '• Выбрать из Реликвий не на выброс:': '• From Relics without the mark:',
  'Выберите условие быстрого выбора.': 'Choose what to select.',
  'Выбрано Реликвий: 2.': 'Relics selected: 2.',
  'Подходящих Реликвий для быстрого выбора нет.': 'There are no such Relics to select.',
})
