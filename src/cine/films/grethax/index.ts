// Films and stills of the ship-city.
import './arrival.ts'
import './backdrops.ts'
import './map-stills.ts'
import './voyage.ts'
import './voyage.en.ts'
