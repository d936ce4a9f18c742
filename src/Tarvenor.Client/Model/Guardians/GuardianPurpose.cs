namespace Tarvenor.Model.Guardians;

/// <summary>One role of a kind of guardian, with the rarity and premium flag that decide how it is styled.</summary>
/// <param name="PurposeId">The end of its text's key, after "base.guardian_purposes.".</param>
public readonly record struct GuardianPurpose(string PurposeId, UiGuardianRarity GuardianRarity, bool IsPremium);
