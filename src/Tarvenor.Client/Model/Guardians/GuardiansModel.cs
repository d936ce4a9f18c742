using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Guardians;

/// The player's guardians, and those of others that he holds captive.
public sealed class GuardiansModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.Guardian> m_guardians;

    public GuardiansModel() => m_guardians = new(this, 12);

    [Inject] public GuardiansModelChangedSignal ModelChangedSignal { get; set; }

    public void Initialize(List<Resp.Guardian> own, List<Resp.Guardian> captured)
    {
        m_guardians.Clear();
        Records.ApplyBackwards(this, own, guardian => m_guardians[guardian.id] = guardian);
        Records.ApplyBackwards(this, captured, guardian => m_guardians[guardian.id] = guardian);
        ModelChangedSignal.Dispatch();
    }

    public Resp.Guardian? GetByUniqueId(long id) => m_guardians.GetValueOrNull(id);
}
