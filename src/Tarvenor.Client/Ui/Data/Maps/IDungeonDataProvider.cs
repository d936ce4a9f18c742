using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// Dungeons, and the apostates in the one on the selected tile.
public interface IDungeonDataProvider
{
    bool HasDungeon(int x, int y);
    MapDataDungeon? GetDungeon(int x, int y);
    MapDataDungeon? GetSelectedDungeon();
    long GetId();
    int GetLevel();
    /// In seconds, until it closes.
    long GetRemainingDuration();
    long GetRemainingDuration(MapDataDungeon dungeon);

    /// How many live; -1 while nobody knows.
    int GetApostateCount();
    /// Among the living ones; -1 if he is not among them.
    int FindApostateIndex(long apostateId);
    /// In any dungeon.
    bool GetApostateData(long apostateId, out ApostateData apostateData);
    bool GetSelectedApostateData(int index, out ApostateData apostateData, out int troopTotalAmount, out int timeReduction);
    List<Resp.Reward>? GetPossibleRewards(long apostateId);
    bool GetTroopData(long apostateId, Dictionary<UiTroopId, int> troops);
    bool GetGuardianData(long apostateId, out string guardianId, out int evolutionLevel, out int level);
    /// -1 without a price.
    int GetStaminaCost(long apostateId);
}
