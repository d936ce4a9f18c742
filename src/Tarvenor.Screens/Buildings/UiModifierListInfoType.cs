namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The kinds of buildings that have a level table.</summary>
public enum UiModifierListInfoType
{
    CityBuilding = 0,
    AllianceBuilding = 1,
}
