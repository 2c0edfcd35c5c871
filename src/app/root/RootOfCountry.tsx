import type { ComponentType } from 'react';
import { IS_ENV_TH } from '@/app/config';
import { screen } from './screen';

type Load = () => Promise<{ default: ComponentType }>;

const loadTh: Load = () => import('./RootStack').then((module) => ({ default: module.RootStack }));
const loadIndo: Load = () => import('./RootIndoStack').then((module) => ({ default: module.RootIndoStack }));

export const RootOfCountry = screen(IS_ENV_TH ? loadTh : loadIndo);
