// Only ever loaded through `import()`, so that opening the diary does not wait for the catalog's code.
export { loadCatalogFoods, retiredCatalogFoods } from '@/lib/catalog/load/catalog';
export { searchLocalFoods } from '@/lib/catalog/search/searchLocalFoods';
