export const signIn = (_request: Request): Response => new Response(null, { status: 404 });
