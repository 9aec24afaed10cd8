// The films of the draws: `draw-show.ts` is what they share, `warp-show.ts` the train's own.
import './film.en.ts'
