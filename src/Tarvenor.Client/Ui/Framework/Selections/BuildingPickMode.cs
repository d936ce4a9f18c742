namespace Tarvenor.Ui.Framework.Selections;

/// <summary>What happens after a building has been selected.</summary>
public enum BuildingPickMode
{
    DoNothing = 0,
    OpenDefaultDialog = 1,
    VisitBuilding = 2,
}
