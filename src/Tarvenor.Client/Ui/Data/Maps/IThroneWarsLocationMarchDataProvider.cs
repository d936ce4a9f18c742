namespace Tarvenor.Ui.Data.Maps;

/// <summary>The player's marches to the contested places of the throne wars.</summary>
public interface IThroneWarsLocationMarchDataProvider
{
    /// <summary>-1 if he has none there or it is on its way home.</summary>
    long GetOwnMarch(long placeableId);
    bool HasOwnMarch(long placeableId);
}
