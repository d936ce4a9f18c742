namespace Tarvenor.Ui.Screens.Guardians;

/// What decides a guardian's place among the cards.
/// <param name="m_name">The id of its kind.</param>
public readonly record struct LocalGuardianInfo(string m_name, UiGuardianRarity m_rarity, bool m_isPremium, bool m_isOrCanSummon, bool m_isSummoned);
