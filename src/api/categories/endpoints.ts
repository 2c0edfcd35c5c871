import { z } from 'zod';
import { FiltersResponse, listingFilters, packageFilters, placeFilters } from '../catalogue/filters';
import { ProductsBrandResponse, ProductsQueryResponse } from '../catalogue/schemas';
import type { EndpointDeclarations } from '../paths';
import {
  CategoriesSchemaResponse,
  CategoryBannersResponse,
  CategoryBrandsResponse,
  CategoryTagsResponse,
} from './schemas';

const id = z.number();
const brand_id = z.number();
const q = z.string();
const page = z.number().optional();
const user_location = z.string().optional();
/** The visible map: south-west, then north-east corner. */
const viewport_coordinates = z.string().optional();

/** A category page shows a shopping page or a category tag. Both have the same requests, with different filters. */
export const categoryEndpoints = {
  getCategories: { response: CategoriesSchemaResponse },
  getCategoryBrandsFilters: {
    params: { id },
    queries: { ...listingFilters, viewport_coordinates },
    response: FiltersResponse,
  },
  getCategoryBrands: {
    params: { id },
    queries: { page, ...listingFilters, viewport_coordinates, user_location },
    response: ProductsQueryResponse,
  },
  getCategoryTagBrandsFilters: {
    params: { id },
    queries: { ...listingFilters, viewport_coordinates },
    response: FiltersResponse,
  },
  getCategoryTagBrands: {
    params: { id },
    queries: { page, ...listingFilters, viewport_coordinates, user_location },
    response: ProductsQueryResponse,
  },
  getCategoryBrandsBrandPackagesFilters: {
    params: { id, brand_id },
    queries: { q, ...packageFilters, ...placeFilters },
    response: FiltersResponse,
  },
  getCategoryTagBrandsBrandPackagesFilters: {
    params: { id, brand_id },
    queries: { q, ...packageFilters },
    response: FiltersResponse,
  },
  getCategoryBrandsBrandPackages: {
    params: { id, brand_id },
    queries: { q, page, ...packageFilters, ...placeFilters, user_location },
    response: ProductsBrandResponse,
  },
  getCategoryTagBrandsBrandPackages: {
    params: { id, brand_id },
    queries: { q, page, ...packageFilters, user_location },
    response: ProductsBrandResponse,
  },
  getCategoryBrandsTags: { params: { id }, response: CategoryTagsResponse },
  getCategoryBrandsSelectedBrands: { params: { id }, response: CategoryBrandsResponse },
  getCategoryBrandsBanners: {
    description: '"carousel" is shown above the listing, "product_feed" between its brands.',
    params: { id },
    queries: { banner_type: z.string() },
    response: CategoryBannersResponse,
  },
} satisfies EndpointDeclarations;
