namespace Tarvenor.Model.Guardians;

/// One role of a kind of guardian, with the rarity and premium flag that decide how it is styled.
/// <param name="PurposeId">The end of its text's key, after "base.guardian_purposes.".</param>
public readonly record struct GuardianPurpose(string PurposeId, UiGuardianRarity GuardianRarity, bool IsPremium);
