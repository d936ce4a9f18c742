namespace Tarvenor.Ui.Data.Maps;

/// <summary>Marches to buildings of alliances.</summary>
public interface IAllianceBuildingMarchDataProvider
{
    /// <summary>Of everybody, also those on their way home.</summary>
    List<long> GetMarchIdsForAllianceBuilding(long allianceBuildingId);
    /// <summary>The player's march there; -1 if he has none or it is on its way home.</summary>
    long GetOwnMarch(long allianceBuildingId);
    bool HasOwnMarch(long allianceBuildingId);
    bool IsMarchReturning(long marchId);
    bool CanSendMarch(long allianceBuildingId);
}
