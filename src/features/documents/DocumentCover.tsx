import type { BusinessData } from '@/api/documents';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import { fileKind } from '@/core/fileKind';

interface DocumentCoverProps {
  document: BusinessData;
  className: string | undefined;
}

/** The cover of a document. If it isn't a picture, a drawing that stands for a PDF takes its place. */
export const DocumentCover = ({ document: { front_full_url }, className }: DocumentCoverProps) => (
  <Picture
    className={className}
    src={fileKind(front_full_url) === 'picture' ? front_full_url : AssetPath.pdf_image}
    fallback={AssetPath.pdf_image}
  />
);
