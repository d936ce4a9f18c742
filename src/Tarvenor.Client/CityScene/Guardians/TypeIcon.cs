namespace Tarvenor.CityScene.Guardians;

/// The icon of a type of guardian. Elemental guardians have one for each element.
public sealed record TypeIcon(UiGuardianType m_type, UiGuardianElementalType m_elementalType, Sprite? m_icon);
