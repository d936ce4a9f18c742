namespace Tarvenor.CityScene.Guardians;

/// <summary>The icon of a type of guardian. Elemental guardians have one for each element.</summary>
public sealed record TypeIcon(UiGuardianType m_type, UiGuardianElementalType m_elementalType, Sprite? m_icon);
