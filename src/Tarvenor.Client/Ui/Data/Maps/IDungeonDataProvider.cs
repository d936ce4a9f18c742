using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Dungeons, and the apostates in the one on the selected tile.</summary>
public interface IDungeonDataProvider
{
    bool HasDungeon(int x, int y);
    MapDataDungeon? GetDungeon(int x, int y);
    MapDataDungeon? GetSelectedDungeon();
    long GetId();
    int GetLevel();
    /// <summary>In seconds, until it closes.</summary>
    long GetRemainingDuration();
    long GetRemainingDuration(MapDataDungeon dungeon);

    /// <summary>How many live; -1 while nobody knows.</summary>
    int GetApostateCount();
    /// <summary>Among the living ones; -1 if he is not among them.</summary>
    int FindApostateIndex(long apostateId);
    /// <summary>In any dungeon.</summary>
    bool GetApostateData(long apostateId, out ApostateData apostateData);
    bool GetSelectedApostateData(int index, out ApostateData apostateData, out int troopTotalAmount, out int timeReduction);
    List<Resp.Reward>? GetPossibleRewards(long apostateId);
    bool GetTroopData(long apostateId, Dictionary<UiTroopId, int> troops);
    bool GetGuardianData(long apostateId, out string guardianId, out int evolutionLevel, out int level);
    /// <summary>-1 without a price.</summary>
    int GetStaminaCost(long apostateId);
}
