/** The tables of routes have checked their entries; each navigator has another idea of an entry's type. */
// biome-ignore lint/suspicious/noExplicitAny: see above
export const entriesOf = <Table extends object>(table: Table) => table as { [Name in keyof Table]: any };
