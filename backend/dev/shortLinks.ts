export const shortLinks = (_request: Request): Response => new Response(null, { status: 404 });
