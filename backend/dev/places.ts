export const places = (_request: Request): Response => new Response(null, { status: 404 });
