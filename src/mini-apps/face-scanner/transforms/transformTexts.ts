type Prefix =
  | 'anime_transform'
  | 'bridal_transform'
  | 'future_self'
  | 'gender_swap'
  | 'hairstyle'
  | 'kpop_transform'
  | 'passport_photo'
  | 'pet_twin'
  | 'thai_era_transform';

/** The texts that every transform has, each under its own name. */
export const transformTexts = <Name extends Prefix>(name: Name) =>
  ({
    generateButton: `face_skin_scanner.${name}_generate`,
    disclaimer: `face_skin_scanner.${name}_disclaimer`,
    resultDisclaimer: `face_skin_scanner.${name}_result_disclaimer`,
    tryAnother: `face_skin_scanner.${name}_try_another`,
    errorTitle: `face_skin_scanner.${name}_generation_failed`,
    errorMessage: `face_skin_scanner.${name}_generation_failed_message`,
    savedMessage: `face_skin_scanner.${name}_saved_message`,
    shareMessage: `face_skin_scanner.${name}_share_message`,
    featureShareMessage: `face_skin_scanner.${name}_feature_share_message`,
    successBadge: `face_skin_scanner.${name}_success_badge`,
  }) as const;
