namespace Tarvenor.Ui.Framework.Selections;

/// What happens after a building has been selected.
public enum BuildingPickMode
{
    DoNothing = 0,
    OpenDefaultDialog = 1,
    VisitBuilding = 2,
}
