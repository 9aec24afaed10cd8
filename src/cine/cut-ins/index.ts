// The films of ultimates, skills, follow-ups and combo attacks.
