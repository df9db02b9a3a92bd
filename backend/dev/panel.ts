export const panel = (_request: Request): Response => new Response(null, { status: 404 });
