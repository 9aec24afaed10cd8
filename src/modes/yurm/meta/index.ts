// What the runs leave behind: points, weeks, ranks and their rewards.
import './record.ts'
import './runs.ts'
import './meta.en.ts'
