// The film of the closing credits, and the small 3-D kit that draws it.
import './film.ts'
import './credits.ts'
import './credits.en.ts'
