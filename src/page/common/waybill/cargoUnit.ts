/** What cargo is counted in, by its category: only "2" is measured, everything else is weighed. */
export const cargoUnit = (cargoCategory?: string | number) => (String(cargoCategory) === '2' ? '方' : '吨');
