import { ask } from '@/api/ask';
import { saveBusinessDoc } from '@/api/documents';
import { dayFirst } from '@/core/dates';
import { bit } from '@/core/record';

/** A document that waits to be sent. */
export interface DocumentData {
  name: string;
  description: string;
  cover: File;
  file: File;
  /** The last day on which the document is valid, as "2026-12-31". Empty if it always is. */
  expiry: string;
  isShown: boolean;
}

interface Owner {
  businessId: string;
  type: string;
}

/** Sends a document, and its position among those that are sent together. */
export const saveDocument = ({ businessId, type }: Owner, document: DocumentData, position: number) =>
  ask(saveBusinessDoc, {
    business_id: businessId,
    type,
    template_subtype: 'business',
    position,
    document: {
      doc_name: document.name,
      document_type: 'document',
      template_subtype: 'business',
      expire_date: dayFirst(document.expiry),
      front_image: document.cover,
      back_image: document.file,
      description: document.description,
      visibility: bit(document.isShown),
    },
    visibility: '0',
  });
