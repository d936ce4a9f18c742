/*
 * Takes the apostate out of a rally's target and hands it, or its army, to the readers
 * ApostateData and ArmyContents. The other getters go through GetApostateInfo, which builds on
 * GetTarget of the base class.
 */
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Troops;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Reads whom a rally attacks in a dungeon.</summary>
public sealed class DungeonRallyDetailDataProvider : RallyDetailDataProvider, IDungeonRallyDetailDataProvider
{
    public bool GetApostateData(long rallyId, out ApostateData apostateData) => ApostateData.Read(GetApostateInfo(rallyId), out apostateData);

    public bool GetApostateTroopData(long rallyId, Dictionary<UiTroopId, int> troops) =>
        ArmyContents.ReadTroops(GetApostateInfo(rallyId)?.army, troops);

    public bool GetGuardianData(long rallyId, out string guardianId, out int evolutionLevel, out int level) =>
        ArmyContents.ReadGuardian(GetApostateInfo(rallyId)?.army, out guardianId, out evolutionLevel, out level);

    /// <summary>
    /// Null if the details are not loaded or the target has no apostate.
    /// </summary>
    public Shr.DungeonApostateInfo? GetApostateInfo(long rallyId) => GetTarget(rallyId)?.dungeonApostateInfo;
}
