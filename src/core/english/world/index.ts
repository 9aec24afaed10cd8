// English of maps, scripts, characters and places.
import './missions.ts'
import './field.ts'
import './names.ts'
import './people.ts'
import './shops.ts'
