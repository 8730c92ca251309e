/** The names under which the pages are reported. */
export enum PairingScreenType {
  Loading = 'Loading',
  Intro = 'PairingIntro',
  IntroCommon = 'PairingCommon',
  IntroReceiver = 'PairingIntroReceiver',
  Name = 'PairingName',
  Photo = 'PairingPhoto',
  PartnerInvite = 'PartnerInvite',
  Pairing = 'PairingMain',
  Complete = 'PairingComplete',
}
