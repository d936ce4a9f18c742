namespace Tarvenor.Ui.Data.Troops;

/// <summary>Tells everything that keeps the player from training troops. Who pays with the premium currency needs neither resources nor a free place.</summary>
public interface ITroopRestrictionProvider
{
    UiTroopRestriction GetTroopRestriction(UiTroopId troopType, int troopAmount, bool premium);
    bool CanBeProduced(UiTroopId troopType);
    /// <summary>Below 0 when more fortifications stand than the stronghold holds.</summary>
    int GetPossibleTrainingCount(UiTroopId troopType, bool premium);
    /// <summary>The divine power that is still needed, or null.</summary>
    string? LockedBy(UiTroopId troopType);
}
