// The English of the quotes.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Звёздный рыцарь не знает поражений, ха-ха-ха!': 'The Star Knight knows no defeat, ha-ha-ha!',
  'Мудрый выбор! Но мои услуги стоят недёшево!': 'A wise choice! But my services do not come cheap!',
  'Блайнупан из «Врофета» на позиции.': 'Blainupan of Vrofetha, in position.',
})
