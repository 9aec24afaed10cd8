// The environment, the strategies and whatever else holds for a whole run.
import './strats.en.ts'
