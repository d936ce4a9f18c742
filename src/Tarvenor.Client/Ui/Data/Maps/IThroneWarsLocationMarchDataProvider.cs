namespace Tarvenor.Ui.Data.Maps;

/// The player's marches to the contested places of the throne wars.
public interface IThroneWarsLocationMarchDataProvider
{
    /// -1 if he has none there or it is on its way home.
    long GetOwnMarch(long placeableId);
    bool HasOwnMarch(long placeableId);
}
