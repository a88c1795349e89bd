/** The event that rewards recharging and spending keeps its figures in `ConsumeData`; others may ask for this one. */
export default {};
