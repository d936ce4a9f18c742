namespace Tarvenor.Ui.Data.Buildings;

/// <summary>Whether buildings do something.</summary>
public partial interface IBuildingDataProvider
{
    /// <summary>It waits for the player to start something.</summary>
    bool IsIdling(int slotId);
    bool IsProductive(int slotId);
    /// <summary>Nothing is while the city burns.</summary>
    bool IsProductive(UiBuildingType type);
}
