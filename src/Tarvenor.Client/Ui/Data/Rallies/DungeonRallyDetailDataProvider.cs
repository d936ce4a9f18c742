using Tarvenor.Ui.Data.Maps;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Rallies;

/// Reads whom a rally attacks in a dungeon.
public sealed class DungeonRallyDetailDataProvider : RallyDetailDataProvider, IDungeonRallyDetailDataProvider
{
    public bool GetApostateData(long rallyId, out ApostateData apostateData)
    {
        var apostate = GetApostateInfo(rallyId);
        apostateData = apostate != null ? new(apostate.id, apostate.level, apostate.armyName, apostate.armyIcon) : default;
        return apostate != null;
    }

    public bool GetApostateTroopData(long rallyId, Dictionary<UiTroopId, int> troops)
    {
        troops.Clear();
        foreach (var troop in GetApostateInfo(rallyId)?.army?.troops ?? []) troops[UiEnumHelper.Convert(troop.troopId)] = troop.amount;
        return troops.Count > 0;
    }

    public bool GetGuardianData(long rallyId, out string guardianId, out int evolutionLevel, out int level)
    {
        var army = GetApostateInfo(rallyId)?.army;
        var guardian = army?.guardians.FirstOrDefault();
        (guardianId, evolutionLevel, level) = (guardian?.guardianId ?? "", guardian?.evolutionLevel ?? 0, guardian?.level ?? 0);
        return army != null;
    }

    public Shr.DungeonApostateInfo? GetApostateInfo(long rallyId) => GetTarget(rallyId)?.dungeonApostateInfo;
}
