// What the three say when the wall of televisions finds them.
import { QUOTES } from '../../../draws/signal/quotes.ts'

QUOTES.tiboth = 'Звёздный рыцарь не знает поражений, ха-ха-ха!'
QUOTES.gamagyn = 'Мудрый выбор! Но мои услуги стоят недёшево!'
QUOTES.blainupan = 'Блайнупан из «Врофета» на позиции.'
