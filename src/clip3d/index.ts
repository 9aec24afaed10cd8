// The film of the closing credits, and the small 3-D kit that draws it.
import './film.ts'
