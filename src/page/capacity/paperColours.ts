/** The states of papers under contract: the carrier must look, it is agreed, it is over. */
export const paperColours = {open: '#F97A42', agreed: '#4790FF', over: '#AAAAAA'} as const;
