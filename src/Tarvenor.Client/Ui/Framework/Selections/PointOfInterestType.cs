namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The kinds of selectable objects in the city.</summary>
public enum PointOfInterestType
{
    None = 0,
    Building = 1,
    ParadeGround = 2,
}
