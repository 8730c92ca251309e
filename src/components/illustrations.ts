/** Each function returns the picture for `Image`, which is read on the first call. */
export const Illustrations = {
  allCompleted: (): number => require('@assets/images/allCompleted.png'),
  errorLoadingAndBugs: (): number => require('@assets/images/errorLoadingAndBugs.png'),
  errorOffline: (): number => require('@assets/images/errorOffline.png'),
  errorNetwork: (): number => require('@assets/images/errorNetwork.png'),
  noAnswers: (): number => require('@assets/images/noAnswers.png'),
  noConversations: (): number => require('@assets/images/noConversations.png'),
  noFavoriteConversations: (): number => require('@assets/images/noFavoriteConversations.png'),
  errorNoResults: (): number => require('@assets/images/errorNoResults.png'),
  gender: (): number => require('@assets/images/gender.png'),
  sliderThumbImage: (): number => require('@assets/images/sliderThumbImage.png'),
};
