export const usePseudolocalisation = () => false;
