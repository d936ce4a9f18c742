namespace Tarvenor.Ui.Data.Troops;

/// Tells everything that keeps the player from training troops. Who pays with the premium currency needs neither resources nor a free place.
public interface ITroopRestrictionProvider
{
    UiTroopRestriction GetTroopRestriction(UiTroopId troopType, int troopAmount, bool premium);
    bool CanBeProduced(UiTroopId troopType);
    /// Below 0 when more fortifications stand than the stronghold holds.
    int GetPossibleTrainingCount(UiTroopId troopType, bool premium);
    /// The divine power that is still needed, or null.
    string? LockedBy(UiTroopId troopType);
}
