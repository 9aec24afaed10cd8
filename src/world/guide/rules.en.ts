// The English of the guide's acts, tasks and refusals.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Акт II: Гретакс Рупагар': 'Act II: Grethax Rupagar',
  Пролог: 'Prologue',
  Эпилог: 'Epilogue',
  'Часть I': 'Part I',
  'Часть II': 'Part II',
  'Часть III': 'Part III',
  Стандарт: 'Standard',
  'Сюда не проложен путь.': 'No route leads here.',
  'В этой зоне нет якоря пространства.': 'This area has no space anchor.',
  'Появиться в игре. Начало положено': "Show up in the game. It's a start",
  'Забрать награду испытания из Указателя': 'Earn the reward of a challenge in the Index',
  'Победить 10 врагов': 'Defeat 10 enemies',
  'Пробить уязвимость 3 раза': 'Break a Weakness 3 times',
  'Уговорить врага уйти из боя через контакт': 'Talk an enemy out of a battle with Contact',
  'Провести слияние в бою': 'Perform a Fusion in battle',
  'Создать что-нибудь в Синтезе': 'Make something in Synthesis',
  'Использовать что-нибудь из припасов': 'Use any of your supplies',
  'Улучшить любой След': 'Upgrade any Trace',
  'Дать герою книгу опыта': 'Give a hero an EXP book',
  'Добавить опыта любому конусу': 'Give any cone some EXP',
})
