// The English of Vaiho's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ДЕТСКАЯ КОМНАТА': "CHILDREN'S ROOM",
  'у-у…': 'sob…',
  'Плюшевый пациентик! Этот не убежит!': "A plush patient! This one won't run!",
  'Стойте! Это прививочка от беготни!': "Wait! It's a teensy jab against running!",
  'Пульсик ровненький! Пока что.': 'Such a steady little pulse! So far.',
  'Пациентики меня обожают! Аплодируют прямо на бегу.': 'My little patients adore me! They applaud as they run.',
})
