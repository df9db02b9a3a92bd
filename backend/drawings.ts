/**
 * Drawings for the sample pictures, on a field of 80 by 50 with the ground at 41. Each line has a colour, and a shape
 * that is filled with it. With a number after the colour, the shape is a line of that width; a line without length is a
 * dot. What matters stands in the middle, as thumbnails show only that. A picture gets the first drawing whose words
 * are in its name.
 */
export const DRAWINGS: [words: RegExp, shapes: string, tones?: 'warm' | 'green' | 'water'][] = [
  [
    /^map /i,
    `white M16 13l16-4 16 4 16-4v28l-16 4-16-4-16 4z
    soft M32 9l16 4v28l-16-4z
    middle1.4 M22 33q3-8 10-6t13 3
    dark M48 29q-8-8-5-13 5-4 10 0 3 5-5 13z
    white3.4 M48 19h0`,
  ],
  [
    /kathak|navratri|stage|theatre|play\b|full (house|hall)/i,
    `white M40-8L14 41h52z
    middle M-9-9h33q0 35-12 50H-9zM89-9H56q0 35 12 50h21z
    dark M-9 41h98v19H-9zM-9-9h98V4H-9z
    dark1.6 M37.5 20l-8 1 2-9M42.5 20l7-3-2-8M37.5 34v6M42.5 34v6
    dark5 M40 14h0
    dark2.6 M42 11h0
    dark M37.5 18h5l-1 8h-3z
    middle M38.5 25h3q10 4 13 11-14 5-29 0 3-7 13-11z
    white1 M27.5 34q12.5 4 25 0`,
  ],
  [
    /film|photo|cinema|picture/i,
    `dark M20 17h10l3-5h14l3 5h10v23H20z
    middle M20 22h40v11H20z
    white17 M40 28h0
    dark12 M40 28h0
    middle6 M40 28h0
    white2 M55 19.5h0M42 26h0`,
  ],
  [
    /wedding|mandap|mehndi|henna|decorator/i,
    `dark1.4 M21 41V16M59 41V16
    middle M17 17q23-18 46 0z
    white1.6 M21 17.5q5 8 9.5 0 5 8 9.5 0 5 8 9.5 0 5 8 9.5 0
    middle M28 41q-1-13 6-13t6 13z
    white M40 41q-1-13 6-13t6 13z
    dark5.5 M34 25h0M46 25h0`,
  ],
  [
    /spinning/i,
    `dark2.4 M16 39.5h48M35 24v15M58 39V27
    middle2.2 M22 23a13 13 0 1 0 26 0 13 13 0 1 0-26 0
    middle1 M22 23h26M35 10v26M26 14l18 18M44 14L26 32
    white.9 M38 10.5l20 16.5M38 35.5L58 27
    dark4.5 M35 23h0M58 27h0`,
  ],
  [
    /piano/i,
    `middle M22 7h36v34H22z
    dark M20 6h40v4H20zM20 41V30h-3v-7h46v7h-3v11h-3V30H23v11z
    white M19 24h42v4H19z
    dark1.4 M24 24.5v1.5M28 24.5v1.5M35 24.5v1.5M39 24.5v1.5M43 24.5v1.5M50 24.5v1.5M54 24.5v1.5
    white M34 12h12v8H34z`,
  ],
  [
    /\bjars?\b/i,
    `white M19 19h19v19q0 3-3 3H22q-3 0-3-3zM43 24h18v14q0 3-3 3H46q-3 0-3-3z
    dark M20 12h17v6H20zM44 17h16v6H44z
    soft M19 22h19v3H19zM43 27h18v3H43z
    soft2 M23 29v7M47 33v4`,
  ],
  [
    /step ?well/i,
    `dark M17 14h46v3H17zM19 6h3v8h-3zM58 6h3v8h-3z
    white M17 17h46v6H17z
    soft M23 23h34v6H23z
    white M29 29h22v6H29z
    middle M34 35h12v6H34z
    dark1 M23 17v6h34v-6M29 23v6h22v-6M34 29v6h12v-6`,
  ],
  [
    /temple/i,
    `dark1.2 M40 11V2
    middle M40 2h9l-3 2.5L49 7h-9zM27 26q7-2 8-9l5-8 5 8q1 7 8 9z
    white1.2 M34 20h12M36.5 15h7
    white M18 28h44v13H18z
    dark M15 25h50v4H15zM35 41v-6q5-6 10 0v6z
    middle2 M23 31v8M29 31v8M51 31v8M57 31v8`,
  ],
  [
    /church/i,
    `dark1.6 M40 12V2M36.5 5.5h7
    white M31 20h18v21H31zM17 30h46v11H17z
    middle M40 10l11 11H29zM14 31l4-5h13v5zM49 26h13l4 5H49z
    dark M36 41v-7q4-5 8 0v7z
    middle4 M40 25.5h0
    middle2.6 M23 35v3M57 35v3`,
  ],
  [
    /windmill/i,
    `white M35 41l3-22h4l3 22z
    middle M40 18l-3-16h6zM40 18l15 6-3 5zM40 18l-15 6 3 5z
    dark4 M40 18h0
    dark M37 41v-5h6v5z`,
  ],
  [
    /\bsalt/i,
    `white11 M57 11h0
    soft M-9 27h98v33H-9z
    white M12 39l11-14 11 14zM30 41l13-18 13 18zM53 38l9-11 9 11z
    middle1 M16 45h18M42 46h22M26 49h20`,
    'water',
  ],
  [
    /bicycle/i,
    `dark1.5 M19 33a7.5 7.5 0 1 0 15 0 7.5 7.5 0 1 0-15 0M46 33a7.5 7.5 0 1 0 15 0 7.5 7.5 0 1 0-15 0
    middle1.9 M26.5 33l7-12h14l-9 12zM33.5 21l5 12M53.5 33L47 16h5
    dark2.2 M30 18h6M33.5 21l-1-3`,
  ],
  [
    /sewing|tailor|stitch|mending|quilt|knots/i,
    `dark M24 14h27a4 4 0 0 1 4 4v17H45V23H32v5h-7v-5h-1z
    middle M18 35h44v6H18zM56 18h4v8h-4z
    white M39 8h6v6h-6z
    dark1 M28.5 28v6
    white M12 33h27v2q-8 0-11 6H14z`,
  ],
  [
    /yarn|wool|scarf|winding|spindle|carpet/i,
    `dark1.4 M33 7l11 28M53 7l-11 28
    middle20 M29 31h0
    white17 M50 32.5h0
    dark1 M20.5 28q8-6 15.5 3M20 33q8-6 13 7M27 22q9 2 10 13M42.5 31q7-5 14 2M43 35.5q7-5 10 4`,
  ],
  [
    /dye|indigo|colour|yellow/i,
    `dark.8 M8 9q32 4 64 0
    middle M20 10.3l11 .6v14H20z
    white M34.5 11h11v17h-11z
    middle M49 10.9l11-.6v14H49z
    dark M18 33h19l-2 8H20zM43 33h19l-2 8H45z
    soft M17 30h21v3H17zM42 30h21v3H42z`,
    'water',
  ],
  [
    /loom|weav|reeds|workshop|textile|sound/i,
    `white M26 12h28v14H26z
    middle.7 M29 12v14M32 12v14M35 12v14M38 12v14M42 12v14M45 12v14M48 12v14M51 12v14
    middle M26 25h28v12H26z
    white1 M26 28.5h28M26 33h28
    dark2.2 M22 41V10M58 41V10M19 12h42M19 37h42
    dark1.6 M24 24h32`,
  ],
  [
    /shirt/i,
    `middle M32 12q8 5 16 0l12 7-4.5 8L51 25v16H29V25l-4.5 2L20 19z
    dark M32 12q8 5 16 0l-2 6-6-2-6 2z
    white.8 M40 17v24
    white M43 23h5v5h-5z`,
  ],
  [
    /saree|cotton(?! field)|cloth|border|pallu|runner|cover|bandhani|block print/i,
    `white M43 10h16v23H43z
    soft M43 26h16v3H43z
    middle M21 10h26v26H21z
    dark M21 29h26v3.5H21z
    white2 M26 15h0M34 15h0M42 15h0M30 20h0M38 20h0M26 25h0M34 25h0M42 25h0
    middle1 M22.5 36v3M26.5 36v3M30.5 36v3M34.5 36v3M38.5 36v3M42.5 36v3M45.5 36v3
    dark2 M17 10h46`,
  ],
  [
    /lotus|marigold|onam|holi\b/i,
    `soft M40 38Q21 39 16 25q15-1 24 13zM40 38q19 1 24-13-15-1-24 13z
    white M40 38Q24 33 25 16q13 6 15 22zM40 38q16-5 15-22-13 6-15 22z
    middle M40 10q11 13 0 28-11-15 0-28z
    dark M17 38h46q-7 5-23 5t-23-5z`,
  ],
  [
    /lamp|christmas|evening light|flowers & lights|diwali/i,
    `middle M40 25q-8-7 0-19 8 12 0 19z
    white M40 25q-4-4 0-10 4 6 0 10z
    dark M20 25q20 6 40 0-2 13-14 13H34q-12 0-14-13z
    dark M31 38h18v3H31z
    white1.8 M29 32h0M35 33.5h0M40 34h0M45 33.5h0M51 32h0`,
    'warm',
  ],
  [
    /yoga|fitness|stretch/i,
    `white2.4 M14 41.5h52
    dark7 M40 11h0
    middle M35.5 16.5h9L46 33H34z
    middle2.6 M36 19L25 32M44 19l11 13
    dark M18 37q11-8 22-5 11-3 22 5-9 5-22 0-13 5-22 0z`,
  ],
  [
    /poe(m|try)|\bbook|librar|reading|education|class(?!mate)|academy|tutor|stories/i,
    `white M40 17q-10-6-21-3v19q11-3 21 3 10-6 21-3V14q-11-3-21 3z
    dark M19 33q11-3 21 3 10-6 21-3v5q-11-3-21 3-10-6-21-3z
    soft M40 17q10-6 21-3v19q-11-3-21 3z
    dark.8 M40 17v19M24 19q6-1 11 1M24 24q6-1 11 1M24 29q6-1 11 1M56 19q-6-1-11 1M56 24q-6-1-11 1M56 29q-6-1-11 1`,
  ],
  [
    /cook|pongal|kitchen|restaurant|bhojanalay|cater|dosa|dinner/i,
    `white1.3 M30 11q-3-3 0-6M50 11q-3-3 0-6
    dark2.6 M17 27h7M56 27h7
    dark M21 24h38v11q0 6-6 6H27q-6 0-6-6z
    middle M22 23q1-9 18-9t18 9z
    dark4.5 M40 13h0
    white1.2 M27 29v5`,
    'warm',
  ],
  [
    /school(?! fund)|\bparents|teacher|children/i,
    `dark.9 M40 14V4
    middle M40 4h9l-2 2.5L49 9h-9z
    white M17 24h46v17H17zM32 18h16v10H32z
    middle M14 24l4-5h14v5zM48 19h14l4 5H48zM30 18l10-7 10 7z
    dark M36 31h8v10h-8z
    middle M21 28h4v6h-4zM28 28h4v6h-4zM48 28h4v6h-4zM55 28h4v6h-4z
    dark4 M40 23h0`,
  ],
  [
    /identity|registration/i,
    `white M17 12h46v28H17z
    middle M17 12h46v6H17z
    soft M21 22h13v14H21z
    dark5 M27.5 26.5h0
    dark M22 36q0-6 5.5-6t5.5 6z
    middle1.4 M39 24h19M39 29h19M39 34h11`,
  ],
  [
    /music|tabla|song/i,
    `middle M15 26h26l-4 12q-9 6-18 0z
    dark M45 22h18l4 19H41z
    white M15 26a13 4.5 0 0 1 26 0 13 4.5 0 0 1-26 0zM45 22a9 3.5 0 0 1 18 0 9 3.5 0 0 1-18 0z
    dark M24 26a5 1.8 0 0 1 10 0 5 1.8 0 0 1-10 0zM51 22a3 1.4 0 0 1 6 0 3 1.4 0 0 1-6 0z
    dark1.3 M31 16V7l9-2v9
    dark4 M29.5 16h0M38.5 14h0`,
  ],
  [
    /market|trader|town shops|seller|shop assistant|storekeeper|auction|prices/i,
    `dark1.4 M21 41V20M59 41V20
    middle M20 11h40l4 9H16z
    white M28 11h8l-1 9h-9zM44 11h8l2 9h-9z
    middle M16 19.7h10a5 4.3 0 0 1-10 0zM35 19.7h10a5 4.3 0 0 1-10 0zM54 19.7h10a5 4.3 0 0 1-10 0z
    white M26 19.7h9a4.5 4.3 0 0 1-9 0zM45 19.7h9a4.5 4.3 0 0 1-9 0z
    dark M18 33h44v8H18z
    middle5 M24 30.5h0M29 30.5h0M34 30.5h0
    white5 M41 30.5h0M46 30.5h0M51 30.5h0M56 30.5h0`,
  ],
  [
    /\bfair\b(?! copy)/i,
    `dark1.6 M40 21L31 41M40 21l9 20
    middle1.4 M27 21a13 13 0 1 0 26 0 13 13 0 1 0-26 0M27 21h26M40 8v26M31 12l18 18M49 12L31 30
    white5 M27 21h0M53 21h0M40 34h0M31 12h0M49 30h0
    dark5 M40 8h0M49 12h0M31 30h0M40 21h0
    white M10 41v-7l8-7 8 7v7zM54 41v-7l8-7 8 7v7z
    middle M10 34l8-7 8 7zM54 34l8-7 8 7zM16 41v-5h4v5zM60 41v-5h4v5z`,
  ],
  [
    /\bkite|uttarayan/i,
    `dark.7 M43 33q-4 5 1 8t-3 9
    middle M47 6l13 13-17 14-7-20z
    white M47 6l-4 27-7-20z
    dark.7 M47 6l-4 27M36 13l24 6
    dark M18 15l6 4-4 8-5-6z
    dark.6 M20 27q-3 5 2 9
    middle M38 36l6 1-6 4zM47 41l-5-1 5-4z`,
  ],
  [
    /first aid|blood|pharmac|medical|nurse\b|mothers/i,
    `dark2 M33 17v-5h14v5
    white M18 17h44v24H18z
    soft M18 17h6v24h-6zM56 17h6v24h-6z
    middle M37 21h6v5h5v6h-5v5h-6v-5h-5v-6h5z`,
  ],
  [
    /clinic|hospital|health|eye test/i,
    `white M16 25h48v16H16zM29 12h22v29H29z
    dark M27 10h26v3H27zM14 23h15v3H14zM51 23h15v3H51z
    middle M38 15h4v4h4v4h-4v4h-4v-4h-4v-4h4z
    dark M35 31h10v10H35z
    middle M19 30h6v5h-6zM55 30h6v5h-6z`,
  ],
  [
    /\bdogs?\b/i,
    `middle2.2 M24 27q-5-2-4-8
    middle M24 25h22q3 0 3 4v12h-4.5v-8H30v8h-4.5v-8q-4-4-1.5-8z
    middle M43 13h9l1 3 6 1v5l-7 1-3 8h-7z
    dark M43 13h5l-1 9h-5z
    white1.6 M42 27l7 1
    dark1.6 M51.5 16.5h0M59 18h0`,
  ],
  [
    /umbrella|\brain|monsoon/i,
    `white1 M12 10l-3 7M22 6l-3 7M64 8l-3 7M73 14l-3 7M14 27l-3 7M69 29l-3 7
    dark1.6 M40 8v29q0 4-4 4t-4-4
    middle M18 26q2-16 22-16t22 16q-4-4-7.5 0-3.5-4-7 0-3.5-4-7.5 0-4-4-7.5 0-3.5-4-7 0-3.5-4-7.5 0z
    white M32.5 26q0-12 7.5-16 7.5 4 7.5 16-3.5-4-7.5 0-4-4-7.5 0z`,
    'water',
  ],
  [
    /\bnight|moon|stars|eid\b|evening( \d+)?$/i,
    `dark M-9-9h98v69H-9z
    white15 M44 17h0
    dark13 M49 14h0
    white1.4 M22 12h0M31 22h0M62 11h0M58 24h0M14 24h0M69 20h0M28 7h0
    middle M-9 36q22-10 45-2t53-4v30H-9z
    soft M-9 44q28-8 53-2t45-2v20H-9z`,
    'water',
  ],
  [
    /walk|hike|trek|route|path|\brun\b/i,
    `white11 M62 11h0
    soft M-9 30Q20 14 42 27T89 22V60H-9z
    dark2 M29 31l-4 10M31 31l4 10M48 31l-4 10M50 31l4 10
    middle M27 18h6l1 14h-7z
    white M46 19h6l1 13h-7z
    dark M22.5 19h4v9h-4zM41.5 20h4v8h-4z
    dark5 M30.5 14.5h0M49.5 15.5h0
    dark1 M32 22l6 3v16M51 23l6 3v15`,
  ],
  [
    /bird|pelican/i,
    `white11 M16 11h0
    middle M-9 33h98v27H-9z
    white M17 27q6-8 20-8 5 0 7-3t-1-5q0-4 4-4t5 5q0 8-4 15-4 8-16 8-11 0-15-8z
    dark M51 10l12 8q-8 3-12-3z
    soft M21 26q7-5 17-3-2 8-9 8-5 0-8-5z
    dark1.4 M48.5 10.5h0
    white.8 M14 39h20M44 42h22M24 46h12`,
    'green',
  ],
  [
    /bridge/i,
    `white12 M54 12h0
    soft M-9 26q24-12 49-5t49-3v42H-9z
    middle M-9 36h98v24H-9z
    dark M-9 20h98v18H74a8 9 0 0 0-16 0H48a8 9 0 0 0-16 0H22a8 9 0 0 0-16 0H-9z
    white1 M-9 23h98M10 43h18M46 45h22`,
    'water',
  ],
  [
    /lake(?! view)|\briver|swim|boat|waves|sea\b/i,
    `white13 M56 12h0
    soft M-9 24Q16 10 34 21T89 17v23H-9z
    middle M-9 29h98v31H-9z
    dark M24 33h32l-5 6H29z
    white M41 9v22h15zM38 14v17H27z
    white.9 M8 36h10M60 41h13M20 45h22`,
    'water',
  ],
  [
    /cricket/i,
    `white M36 16h3v25h-3zM42 16h3v25h-3zM30 16h3v25h-3z
    dark1.6 M31 15.5h13
    middle M48 40l5-24 7 1.5-5 24z
    dark3 M57.5 16l2-9
    dark9 M22 36.5h0
    white.9 M19.5 33q4 2.5 2.5 7`,
  ],
  [
    /\bcup\b/i,
    `middle1.8 M30 13h-7q0 9 9 11M50 13h7q0 9-9 11
    middle M29 9h22v9q0 11-11 12-11-1-11-12z
    dark M38 29h4v6h-4zM31 35h18v6H31z
    white M40 12l2 4 4.5.5-3.3 3 .9 4.5-4.1-2.3-4.1 2.3.9-4.5-3.3-3L38 16z`,
  ],
  [
    /chess/i,
    `dark M18 37h44v4H18z
    white M22 34h12v3H22zM25 24h6l2 10H23z
    white7 M28 21h0
    middle M34 33h13v4H34zM37 17h7l2 16H35zM34 14h13l-2 4h-9z
    dark1.4 M40.5 13V7M38 9.5h5
    dark M48 34h12v3H48zM51 24h6l2 10H49z
    dark7 M54 21h0`,
  ],
  [
    /archery/i,
    `dark1.8 M31 32l-5 9M49 32l5 9
    white29 M40 22h0
    middle23 M40 22h0
    white16 M40 22h0
    middle9 M40 22h0
    dark1.4 M40 22L60 9M57 7l0 4 4 1`,
  ],
  [
    /scooter/i,
    `dark9 M26 36.5h0M57 36.5h0
    middle M19 34q0-10 10-11h10q2 9 6 10h5l1-18h4l4 17-6 6H33q-1-6-7-6t-6 4z
    dark M25 19h15v4H25z
    dark1.7 M52 16l-1-4-5 1
    white3 M26 36.5h0M57 36.5h0M55 18h0`,
  ],
  [
    /tractor|farm|field|harvest|krishi/i,
    `middle M18 24h18V11h18v20H18z
    white M39 14h12v10H39z
    dark M34 9h22v3H34z
    dark1.8 M25 24v-9
    dark19 M50 32h0
    dark11 M25 36h0
    white9 M50 32h0
    white4.5 M25 36h0`,
    'green',
  ],
  [
    /\bbus\b|driver|travel|cab service/i,
    `middle M20 11h38q4 0 4.5 5l.5 20H17V14q0-3 3-3z
    white M20 15h8v9h-8zM31 15h8v9h-8zM42 15h8v9h-8zM53 15h6.5l.5 9h-7z
    dark M17 28.5h46v2H17z
    dark9 M27 37h0M52 37h0
    white3.4 M27 37h0M52 37h0`,
  ],
  [
    /milk|dair|\bcow/i,
    `middle M31 21q-8-6-14 0 4 7 14 5zM49 21q8-6 14 0-4 7-14 5z
    dark2 M33 15q-5-3-3-8M47 15q5-3 3-8
    white M31 14h18q3 8 0 17-9 8-18 0-3-9 0-17z
    middle M31 14h9q2 8-4 14h-6q-2-7 1-14z
    soft M29 31q11-6 22 0 1 10-11 10t-11-10z
    dark2.4 M35 22h0M45 22h0M36 35h0M44 35h0`,
    'warm',
  ],
  [
    /sweet|mithai|honey/i,
    `middle9 M31 33.5h0M40 33.5h0M49 33.5h0M35.5 26h0M44.5 26h0M40 18.5h0
    white1.3 M30 32h0M33 35h0M39 32h0M42 35h0M48 32h0M51 35h0M34 25h0M37 27.5h0M43 25h0M46 27.5h0M39 17h0M42 20h0
    dark M18 38h44l-6 4H24z`,
    'warm',
  ],
  [
    /baker|bread|cake/i,
    `middle M18 34q-2-16 22-16t22 16q0 5-5 5H23q-5 0-5-5z
    white2 M28 24q5 3 5 9M38 22q5 3 5 10M48 23q5 3 5 9
    dark2.4 M13 41h54
    white1.2 M32 13q-3-3 0-7M40 13q-3-3 0-7M48 13q-3-3 0-7`,
    'warm',
  ],
  [
    /\btea\b|coffee|\bmug/i,
    `white1.4 M32 16q-4-4 0-9M39 16q-4-4 0-9M46 16q-4-4 0-9
    dark2.4 M53 25h3a4.5 4.5 0 0 1 0 9h-5
    middle M24 20h30v10q0 9-9 9H33q-9 0-9-9z
    white M24 20h30v4H24z
    dark2 M19 41h40`,
    'warm',
  ],
  [
    /mangoes|spinach|tomato|vegetable|produce|grocer/i,
    `dark M36 19q-9-2-9-10 9 1 9 10zM46 19q0-9 9-10 0 9-9 10z
    middle11 M30 25h0M51 25h0
    white11 M40.5 22h0
    dark M18 28h44l-5 13H23z
    middle1.2 M20 32.5h40M22 37h36`,
    'warm',
  ],
  [
    /swing/i,
    `dark1.8 M18 41l7-31h30l7 31
    dark.9 M31 10v20M49 10v20
    white M29 20h22v9H29z
    middle M27 29h26v4H27z`,
  ],
  [
    /garden|grove|nursery|sapling|seed|basil|avenue|plant/i,
    `dark1.8 M25 41V24M41 41V20M57 41V26
    soft15 M25 22h0
    middle20 M41 18h0
    white13 M57 24h0
    dark1 M41 26l5-5M41 22l-4-4M25 28l-3-3M57 30l3-3`,
    'green',
  ],
  [
    /table|furniture|wood|carpenter/i,
    `dark.8 M40 0v8
    middle M32 14q0-7 8-7t8 7z
    middle1.8 M19 17v24M19 30h8v11M61 17v24M61 30h-8v11
    white M34 20h12q-1 5-6 5t-6-5z
    dark M22 25h36v3H22z
    dark2 M29 27l-2 14M51 27l2 14`,
    'warm',
  ],
  [
    /cupboard/i,
    `middle M25 9h30v30H25z
    white M28 12h10.5v24H28zM41.5 12H52v24H41.5z
    dark1.4 M36 22v5M44 22v5M28 39v2M52 39v2`,
  ],
  [
    /guest house|residency|hotel|reception/i,
    `dark2 M17 16v25M63 30v11
    middle M17 28h46v8H17z
    white M20 22h12v6H20z
    soft M34 22h20q9 0 9 7H34z`,
  ],
  [
    /jewel|\brings|gold|gems|bangles/i,
    `middle2.8 M28 30a12 11 0 1 0 24 0 12 11 0 1 0-24 0
    white M33 8h14l5 5-12 12-12-12z
    dark.8 M28 13h24M36 13l4 12 4-12M33 8l3 5 4-5 4 5 3-5`,
  ],
  [
    /phone|mobile/i,
    `dark M29 7h22q2 0 2 2v30q0 2-2 2H29q-2 0-2-2V9q0-2 2-2z
    white M30 11h20v23H30z
    middle M33 15h11v6H33zM37 24h10v6H37z
    white2 M40 37.5h0`,
  ],
  [
    /computer|electronic|infotech|developer|& co/i,
    `dark M22 11h36v25H22z
    white M25 14h30v19H25z
    middle M15 36h50l-4 5H19z
    middle1.4 M29 19h8M29 23.5h14M29 28h6
    dark1.4 M45 19h6M40 28h8`,
  ],
  [
    /water/i,
    `dark1.8 M33 17v-6M27 10h12
    middle M15 17h28q10 0 10 11h-8q0-3-3-3H15z
    white M49 30q-5 6 0 9 5-3 0-9z
    dark M13 14h4v14h-4z`,
    'water',
  ],
  [
    /tool|repair|hardware|knives|electric|mechanic|stick|craft(?! school)/i,
    `dark4 M28 39V18
    middle M18 9h15q6 0 7 6v4H18z
    middle6 M45 12v7
    dark2.2 M45 21v18
    dark4.4 M57 23v16
    dark3 M52.5 9v5q0 5 4.5 5t4.5-5V9`,
  ],
  [
    /letter|account|tax|insurance|law\b|lawyer|legal|assurance|associates|draft|report|fee\b|order|money|cost/i,
    `white M24 8h26l7 7v26H24z
    soft M50 8v7h7z
    middle1.5 M29 17h15M29 22h22M29 27h22M29 32h11
    dark2.6 M62 15L49 34
    dark M47.5 32l3 2-4 3z`,
  ],
  [
    /hall|museum|fort|masjid|town|mill\b/i,
    `dark1.2 M40 10V5
    middle M27 22q0-11 13-13 13 2 13 13z
    white M17 25h46v16H17z
    dark M15 22h50v3H15zM35 41v-8q5-6 10 0v8z
    middle M21 38v-6q3.5-5 7 0v6zM52 38v-6q3.5-5 7 0v6z`,
  ],
  [
    /home|village|tenant|neighbour|house/i,
    `white M14 24h16v17H14zM30 19h19v22H30zM49 26h17v15H49z
    middle M12 24l10-9 10 9zM47 26l10.5-9L68 26z
    dark M28 19l11.5-11L51 19z
    dark M36 31h7v10h-7z
    middle M19 29h6v6h-6zM33 22h4v5h-4zM42 22h4v5h-4zM54 31h7v6h-7z`,
  ],
  [
    /fund|hands\b|help|charity/i,
    `middle M40 33Q21 21 26 12q6-8 14 1 8-9 14-1 5 9-14 21z
    white2 M31 14q-2 3 1 7
    dark M16 33q8-4 14 1h12q3 3-2 4h-8q12 2 22-5 5-1 4 3-8 9-26 6H16z`,
  ],
  [
    /found|classmate|grandparent|debate|meeting/i,
    `white M15 7h23v12H27l-5 5v-5h-7zM44 10h21v11h-5v4l-5-4H44z
    middle1.3 M20 11.5h13M20 15h8M49 15.5h11
    middle M16 41q0-10 8-10t8 10zM48 41q0-10 8-10t8 10z
    dark M31 41q0-11 9-11t9 11z
    dark6.5 M24 28.5h0M56 28.5h0
    middle7 M40 26h0`,
  ],
];

/** Hills, for everything without a drawing of its own. */
export const ANYWHERE = `white11 M52 13h0
  soft M-9 28Q16 12 34 24T89 18v42H-9z
  middle M-9 37Q20 22 42 33T89 29v31H-9z
  dark M-9 44Q24 34 46 42T89 40v20H-9z
  dark1 M22 12q3-3 4 0 1-3 4 0M32 17q2-2 3 0 1-2 3 0`;
