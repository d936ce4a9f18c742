namespace Tarvenor.Ui.Framework.Selections;

/// What choosing a building leads to.
public enum BuildingPickMode
{
    DoNothing = 0,
    OpenDefaultDialog = 1,
    VisitBuilding = 2,
}
