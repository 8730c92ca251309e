import State from 'react-native-web/dist/modules/TextInputState';

// The stack navigator needs no text field, but only what knows which one has the focus.
export default { State };
