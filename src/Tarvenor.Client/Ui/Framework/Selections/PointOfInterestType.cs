namespace Tarvenor.Ui.Framework.Selections;

/// The kinds of selectable objects in the city.
public enum PointOfInterestType
{
    None = 0,
    Building = 1,
    ParadeGround = 2,
}
