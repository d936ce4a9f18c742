namespace Tarvenor.Ui.Screens.Buildings;

/// The kinds of buildings that have a level table.
public enum UiModifierListInfoType
{
    CityBuilding = 0,
    AllianceBuilding = 1,
}
