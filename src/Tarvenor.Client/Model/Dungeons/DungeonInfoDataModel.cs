/*
 * Keeps the latest details of each dungeon by dungeon id and dispatches a signal when they change.
 * Commands fill it from server answers and empty it as dungeons leave the map.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Dungeons;

/// <summary>The apostates of the dungeons that the player has opened and that the map still holds.</summary>
public sealed class DungeonInfoDataModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.DungeonInfo> m_dungeonInfos;

    public DungeonInfoDataModel() => m_dungeonInfos = new(this);

    [Inject] public DungeonInfoDataModelChangedSignal DungeonInfoDataModelChangedSignal { get; set; }

    public Resp.DungeonInfo? GetDungeonInfo(long id) => m_dungeonInfos.GetValueOrNull(id);

    /// <summary>
    /// Searches the apostates of all stored dungeons, as there is no index by apostate. Null means
    /// that no stored dungeon contains it.
    /// </summary>
    public Resp.DungeonInfo? GetDungeonInfoByApostate(long apostateId) =>
        m_dungeonInfos.Values.FirstOrDefault(info => info.apostates.Exists(apostate => apostate.id == apostateId));

    public Shr.DungeonApostateInfo? GetApostateInfo(long apostateId) =>
        GetDungeonInfoByApostate(apostateId)?.apostates.FindLast(apostate => apostate.id == apostateId);

    public void UpdateDungeonInfo(Resp.DungeonInfo info)
    {
        m_dungeonInfos[info.id] = info;
        DungeonInfoDataModelChangedSignal.Dispatch();
    }

    public void RemoveDungeonInfo(long id)
    {
        // Dungeons that were never opened have no entry, so their removal stays silent.
        if (m_dungeonInfos.Remove(id)) DungeonInfoDataModelChangedSignal.Dispatch();
    }
}
