// Getting around: worlds, the navigation chart, fast travel.
import './areas.ts'
import './travel.ts'
import './travel.en.ts'
