// All that this film is painted with, from one place.
export { MARGIN, wrap } from '../../art/numbers.ts'
export { bgLayer, layer } from '../../cine/kit/pictures.ts'
export * from '../intros/kit.ts'
