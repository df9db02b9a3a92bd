/// <reference types="vite/client" />
declare const __APP_VERSION__: string;
declare const __APP_BUILD__: string;
/** Whether the local back end's pages under /dev/ play what a browser lacks: pushes, links, sign-in providers. */
declare const __DEVELOPER_PAGES__: boolean;
