using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Marches;

/// The player's marches.
public sealed class ExtendedMarchModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.ExtendedMarch> m_marches;
    readonly Dictionary<long, MapDataFarmingGround> m_farmingGroundInfos = [];

    public ExtendedMarchModel() => m_marches = new(this, 16);

    [Inject] public ExtendedMarchModelChangedSignal ModelChangedSignal { get; set; }

    public void Initialize(List<Resp.ExtendedMarch> marches)
    {
        m_marches.Clear();
        Records.ApplyBackwards(this, marches, march => m_marches[march.march!.id] = march);
        ModelChangedSignal.Dispatch();
    }

    public Resp.ExtendedMarch? Get(long marchId) => m_marches.GetValueOrNull(marchId);

    // STAND-IN(marches): the indexes by player, position and target, and the signal for a removed march.
    public List<Resp.ExtendedMarch>? GetByPlayer(int playerId) =>
        m_marches.Values.Where(record => record.march!.player?.id == playerId).ToList() is { Count: > 0 } marches ? marches : null;

    public bool Remove(long marchId)
    {
        if (!m_marches.Remove(marchId)) return false;
        m_farmingGroundInfos.Remove(marchId);
        ModelChangedSignal.Dispatch();
        return true;
    }

    public MapDataFarmingGround? GetFarmingGroundInfoIfLoaded(long marchId) => m_farmingGroundInfos.GetValueOrDefault(marchId);

    /// Keeps the ground's details for every march that heads for it, with that march as the occupier.
    public void AddFarmingGroundTargetInfo(Resp.MapFarmingGround ground)
    {
        Records.Apply(this, m_marches.Values.Where(record => record.targetId == ground.id), record =>
        {
            ground.coordinates = record.march!.target;
            ground.occupierMarchId = record.march.id;
            ground.occupier = record.march.player;
            var info = new MapDataFarmingGround();
            info.Initialize(ground);
            m_farmingGroundInfos[record.march.id] = info;
        });
        RecycleResponseObject(ground);
        ModelChangedSignal.Dispatch();
    }
}
