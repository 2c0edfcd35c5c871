type Named = { id: number };

export const createCatalogue = () => ({ brands: [] as Named[], branches: [] as Named[], packages: [] as Named[] });
