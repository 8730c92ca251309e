export interface Token {
  key: string;
  /** Without the "@" that marks a colour role. */
  value: string;
  keyword: string;
  isKeyword: boolean;
  isColor: boolean;
}

const emptyToken = (): Token => ({
  key: '',
  value: '',
  keyword: '',
  isKeyword: false,
  isColor: false,
});

/** Cuts an inline text into its tokens. A stray space gives an empty token. */
export const scan = (text: string, onToken: (token: Token) => void): void => {
  let token = emptyToken();
  let readingKey = true;
  let inParentheses = false;

  const endToken = () => {
    onToken(token);
    token = emptyToken();
    readingKey = true;
    inParentheses = false;
  };

  const readValue = (char: string) => {
    token.value += char;
    if (char === '(') inParentheses = true;
    if (char === ')') inParentheses = false;
  };

  const last = text.length - 1;
  for (let index = 0; index <= last; index++) {
    const char = text.charAt(index);
    if (index === last) {
      // The last character belongs to the value even where no colon came before it.
      if (char !== ' ' && char !== ':') token[token.isKeyword ? 'keyword' : 'value'] += char;
      endToken();
    } else if (char === ' ') {
      if (!inParentheses) endToken();
    } else if (char === '@') {
      if (readingKey) token.isKeyword = true;
      else token.isColor = true;
      readingKey = false;
    } else if (char === ':') readingKey = false;
    else if (readingKey) token.key += char;
    else if (token.isKeyword) token.keyword += char;
    else readValue(char);
  }
};
