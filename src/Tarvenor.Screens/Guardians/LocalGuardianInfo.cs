namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The values by which the cards of guardians are sorted.</summary>
/// <param name="m_name">The id of the guardian's kind.</param>
public readonly record struct LocalGuardianInfo(string m_name, UiGuardianRarity m_rarity, bool m_isPremium, bool m_isOrCanSummon, bool m_isSummoned);
