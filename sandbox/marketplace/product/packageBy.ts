/*
 * Finds a package in the catalogue by its numeric id.
 */
import type { World } from '../../world/world';
import { foundById } from '../ApiError';

export const packageBy = ({ catalogue }: World, id: number) => foundById(catalogue.packages, id, 'Package');
