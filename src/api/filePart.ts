import { z } from 'zod';
import type { LocalFile } from '@/platform/files/types';

const isFile = (value: unknown) => typeof value === 'object' && value !== null && ('uri' in value || 'size' in value);

/** A file in a form. The app passes a `LocalFile`, and the service receives its content. */
export const filePart = z.custom(isFile, 'is not a file') as unknown as z.ZodType<File, LocalFile>;
