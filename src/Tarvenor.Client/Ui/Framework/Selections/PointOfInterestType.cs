namespace Tarvenor.Ui.Framework.Selections;

/// What of the city is chosen.
public enum PointOfInterestType
{
    None = 0,
    Building = 1,
    ParadeGround = 2,
}
