/*
 * Joins two models: the selected map position yields a dungeon from WmDungeonDataModel, and its id
 * yields the apostates from DungeonInfoDataModel. Either step can give null, which the getters
 * turn into -1, 0, null or false. Living filters the apostates for the count and for indices,
 * while GetApostate also finds killed ones, so rewards, troops, guardian and stamina cost stay
 * readable after a kill. Nothing is cached here, so each call follows the current selection and
 * server time.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Dungeons;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Reads the dungeons on the map, and the apostates that the server has sent for them.</summary>
public sealed class DungeonDataProvider : IDungeonDataProvider
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public WmDungeonDataModel DungeonDataModel { get; set; }
    [Inject] public DungeonInfoDataModel DungeonInfoDataModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IItemsDataProvider ItemsDataProvider { get; set; }

    /// <summary>Nobody once the dungeon has closed.</summary>
    IEnumerable<Shr.DungeonApostateInfo> Living =>
        GetRemainingDuration() > 0 ? GetSelectedDungeonInfo()?.apostates.Where(apostate => apostate.killedAt == 0) ?? [] : [];

    public bool HasDungeon(int x, int y) => DungeonDataModel.HasPointOfInterest(x, y);
    public MapDataDungeon? GetDungeon(int x, int y) => DungeonDataModel.GetDungeon(x, y);
    public MapDataDungeon? GetSelectedDungeon() => DungeonDataModel.GetDungeon(SelectionModel.SelectedMapPosition);
    public Resp.DungeonInfo? GetSelectedDungeonInfo() => GetSelectedDungeon() is { } dungeon ? DungeonInfoDataModel.GetDungeonInfo(dungeon.Id) : null;
    public long GetId() => GetSelectedDungeon()?.Id ?? -1;
    public int GetLevel() => GetSelectedDungeon()?.Level ?? -1;
    public long GetRemainingDuration() => GetSelectedDungeon() is { } dungeon ? GetRemainingDuration(dungeon) : 0;
    /// <summary>
    /// Clamped at 0, so an expiry of 1000 read at time 1005 gives 0 and not -5. Living and
    /// GetApostateCount take 0 to mean closed.
    /// </summary>
    public long GetRemainingDuration(MapDataDungeon dungeon) => Math.Max(0, dungeon.ExpiresAt - ServerTimeModel.CurrentTime);

    /// <summary>
    /// With info loaded this counts Living, which is already empty after closing. Without info,
    /// only a dungeon whose time has run out is certain to hold nobody and gives 0; an open one, or
    /// no dungeon at all, gives -1.
    /// </summary>
    public int GetApostateCount()
    {
        if (GetSelectedDungeonInfo() != null) return Living.Count();
        return GetSelectedDungeon() is { } dungeon && GetRemainingDuration(dungeon) == 0 ? 0 : -1;
    }

    /// <summary>
    /// The index refers to Living, the same sequence that GetSelectedApostateData indexes. It
    /// shifts when an earlier apostate is killed, so keep the id rather than the index across
    /// updates.
    /// </summary>
    public int FindApostateIndex(long apostateId) => Living.ToList().FindIndex(apostate => apostate.id == apostateId);

    /// <summary>An apostate of the selected dungeon, living or killed.</summary>
    public Shr.DungeonApostateInfo? GetApostate(long apostateId) => GetSelectedDungeonInfo()?.apostates.Find(apostate => apostate.id == apostateId);

    /// <summary>
    /// Looks the id up in the info model and not in the selected dungeon. A killed apostate is
    /// passed on as null, just like an unknown one.
    /// </summary>
    public bool GetApostateData(long apostateId, out ApostateData apostateData) =>
        ApostateData.Read(DungeonInfoDataModel.GetApostateInfo(apostateId) is { killedAt: 0 } apostate ? apostate : null, out apostateData);

    public bool GetSelectedApostateData(int index, out ApostateData apostateData, out int troopTotalAmount, out int timeReduction)
    {
        var apostate = Living.ElementAtOrDefault(index);
        // Summing as long and capping before the cast avoids an int overflow: two troops of
        // 1,500,000,000 give 2,147,483,647.
        troopTotalAmount = (int)Math.Min(apostate?.army?.troops.Sum(troop => (long)troop.amount) ?? 0, int.MaxValue);
        timeReduction = apostate?.timeReduction ?? 0;
        return ApostateData.Read(apostate, out apostateData);
    }

    /// <summary>
    /// Sorts and returns the list that belongs to the apostate, without making a copy here, so a
    /// caller that changes it changes the model's data too.
    /// </summary>
    public List<Resp.Reward>? GetPossibleRewards(long apostateId)
    {
        var rewards = GetApostate(apostateId)?.rewards;
        if (rewards != null) ItemsDataProvider.SortRewards(rewards);
        return rewards;
    }

    public bool GetTroopData(long apostateId, Dictionary<UiTroopId, int> troops) => ArmyContents.ReadTroops(GetApostate(apostateId)?.army, troops);

    public bool GetGuardianData(long apostateId, out string guardianId, out int evolutionLevel, out int level) =>
        ArmyContents.ReadGuardian(GetApostate(apostateId)?.army, out guardianId, out evolutionLevel, out level);

    public int GetStaminaCost(long apostateId) => StaminaCosts.Of(GetApostate(apostateId)?.costs) ?? -1;
}
