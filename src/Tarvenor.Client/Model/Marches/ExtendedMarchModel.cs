using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Marches;

/// The player's marches.
public sealed class ExtendedMarchModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.ExtendedMarch> m_marches;

    public ExtendedMarchModel() => m_marches = new(this, 16);

    [Inject] public ExtendedMarchModelChangedSignal ModelChangedSignal { get; set; }

    public void Initialize(List<Resp.ExtendedMarch> marches)
    {
        m_marches.Clear();
        Records.ApplyBackwards(this, marches, march => m_marches[march.march!.id] = march);
        ModelChangedSignal.Dispatch();
    }

    public Resp.ExtendedMarch? Get(long marchId) => m_marches.GetValueOrNull(marchId);
}
