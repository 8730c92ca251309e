/** The colours of the app's theme, and the few that a face needs, mixed from them. */
export const ink = '#443C47';
export const lilac = '#857FF0';
export const deepLilac = '#7772D6';
export const paleLilac = '#F3F2FF';
export const mint = '#CCF0DA';
export const green = '#7BBD95';
export const teal = '#7BB7BD';
export const coral = '#EF7E7F';
export const salmon = '#FFB5A2';
export const yellow = '#FFE066';
export const fandango = '#BD2D80';
export const white = '#FFFFFF';
