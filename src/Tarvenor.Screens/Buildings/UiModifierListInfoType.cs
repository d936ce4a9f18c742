namespace Tarvenor.Ui.Screens.Buildings;

/// Whose levels the modifier list shows.
public enum UiModifierListInfoType
{
    CityBuilding = 0,
    AllianceBuilding = 1,
}
