namespace Tarvenor.Ui.Data.Maps;

/// Marches to buildings of alliances.
public interface IAllianceBuildingMarchDataProvider
{
    /// Of everybody, also those on their way home.
    List<long> GetMarchIdsForAllianceBuilding(long allianceBuildingId);
    /// The player's march there; -1 if he has none or it is on its way home.
    long GetOwnMarch(long allianceBuildingId);
    bool HasOwnMarch(long allianceBuildingId);
    bool IsMarchReturning(long marchId);
    bool CanSendMarch(long allianceBuildingId);
}
