namespace Tarvenor.Ui.Data.Buildings;

/// What is known about the player's buildings and about types of buildings.
public interface IBuildingDataProvider
{
    /// The palace's level allows none yet.
    bool IsLocked(UiBuildingType type);
}
