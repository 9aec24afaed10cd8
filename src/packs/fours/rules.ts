// The heroes of the pack "fours": their rows and their rules in battle.
