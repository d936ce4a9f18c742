namespace Tarvenor.Ui.Data.Buildings;

/// Whether buildings do something.
public partial interface IBuildingDataProvider
{
    /// It waits for the player to start something.
    bool IsIdling(int slotId);
    bool IsProductive(int slotId);
    /// Nothing is while the city burns.
    bool IsProductive(UiBuildingType type);
}
