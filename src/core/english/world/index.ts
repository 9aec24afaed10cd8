// English of maps, scripts, characters and places.
import './names.ts'
import './people.ts'
import './shops.ts'
