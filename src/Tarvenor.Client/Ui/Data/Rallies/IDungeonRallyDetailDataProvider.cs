/*
 * Adds to the general rally details what a dungeon target has: the apostate, its troops and its
 * guardian, looked up by rally id.
 */
using Tarvenor.Ui.Data.Maps;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Rallies on apostates in dungeons.</summary>
public interface IDungeonRallyDetailDataProvider : IRallyDetailDataProvider
{
    bool GetApostateData(long rallyId, out ApostateData apostateData);
    bool GetApostateTroopData(long rallyId, Dictionary<UiTroopId, int> troops);
    bool GetGuardianData(long rallyId, out string guardianId, out int evolutionLevel, out int level);
}
