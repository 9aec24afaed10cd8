// Getting around: worlds, the navigation chart, fast travel.
import './areas.ts'
import './points.ts'
import './travel.ts'
import './travel.en.ts'
