// The English of Vegyx's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тс-с. На перроне семь ламп, горят шесть. Под седьмой всё это время была я.':
    'Hush. Seven lamps on the platform, six lit. I was under the seventh all along.',
})
