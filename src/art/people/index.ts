// People: their busts, full figures and walking sprites.
import './bust/bust.ts'
import './figure/figure.ts'
import './sprite/sprite.ts'
