// The English of the contracts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  версия: 'version',
  'К кнопкам': 'To buttons',
  'Можно выбрать только {0}. Снимите один из выбранных наборов.': 'You can choose only {0}. Deselect one of the chosen bundles.',
  'Выберите ещё {0}.': 'Choose {0} more.',
  'Покупка контракта': 'Contract Purchase',
  'Сразу:': 'At once:',
  'На выбор {0} из {1}:': 'Choose {0} of {1}:',
  'Останется {0} нефрита': '{0} jade will be left',
  Контракт: 'Contract',
  'Один раз за игру': 'Once per game',
  'на выбор': 'choose',
  'Контракты Кайскин': 'Kaiskyn Contracts',
  'Оплата звёздным нефритом': 'Paid in Star Jade',
  'Не хватает звёздного нефрита: нужно {0}.': 'Not enough Star Jade: {0} needed.',
  'Этот контракт продаётся только один раз.': 'This contract is sold only once.',
  неделя: 'week',
  'Лоплас заранее вычислила, что вам понадобится. Из вежливости она оставила в договоре пустые клетки.':
    'Loplas has already worked out what you will need. She left some boxes blank to be polite.',
  'Типовой договор со станцией «Кайскин». Куклы собрали ящик, пересчитали и расписались за вас.':
    'A standard agreement with Kaiskyn Station. The dolls packed the crate, counted it and signed for you.',
  'Лоплас: Контракт стратегического сотрудничества': 'Loplas: Strategic Cooperation Contract',
  'Лоплас: Контракт стратегической поддержки': 'Loplas: Strategic Support Contract',
  '«Кайскин»: Контракт на снабжение Гробракс': "Kaiskyn: Contract for Grobrax's Supplies",
  '«Кайскин»: Контракт на восполнение топлива': 'Kaiskyn: Refuelling Contract',
  '«Кайскин»: Контракт на совместные приключения': 'Kaiskyn: Contract for Shared Adventures',
  '«Кайскин»: Контракт на поставки в путешествиях': 'Kaiskyn: Contract for Deliveries on the Road',
  '«Кайскин»: Контракт на снабжение материалами 2': 'Kaiskyn: Material Supply Contract 2',
})
