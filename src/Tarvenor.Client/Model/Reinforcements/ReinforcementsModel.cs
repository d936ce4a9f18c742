using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Reinforcements;

/// <summary>How many troops of others the cities of players take, for each player that was asked about.</summary>
public sealed class ReinforcementsModel : TvModel
{
    readonly ProtobufDictionary<int, Resp.ReinforcementInfo> m_reinforcementInfos;

    public ReinforcementsModel() => m_reinforcementInfos = new(this, 4);

    [Inject] public ReinforcementInfoUpdatedSignal ReinforcementInfoUpdatedSignal { get; set; }

    public Resp.ReinforcementInfo? GetByPlayer(int playerId) => m_reinforcementInfos.GetValueOrNull(playerId);

    public void Update(Resp.ReinforcementInfo info)
    {
        m_reinforcementInfos[info.playerId] = info;
        ReinforcementInfoUpdatedSignal.Dispatch();
    }
}
