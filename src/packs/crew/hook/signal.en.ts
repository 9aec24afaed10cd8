import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'БАМ!': 'BAM!',
  'ТОДРЕМ ВЕЛИКИЙ МРАК': 'TODREM THE GREAT GLOOM',
  '«ЗЕМЛЕБУР КАТАКЛИЗЬМЫ!»': '"DRILL OF CATTACLISM!"',
  'Погода: пещерная.': 'Weather: cavey.',
  'Настроение: великое.': 'Mood: great and gloomy.',
  'Веду всех в': 'I lead an',
  экспидицию: 'expidishun',
  икспедицыю: 'eckspedition',
  экспедицию: 'expedition',
  'за печеньем.': 'for biscuits.',
  'Роем!': 'Dig!',
  'ДНЕВНИК ТОДРЕМ': "TODREM'S DIARY",
  'цветёт раз в год': 'blooms once a year',
})
