using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Rallies;

// STAND-IN(rallies): the model is filled at the login only; answers and pushes do not update it.
/// The rallies of the alliance.
public sealed class RallyModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.RallyInfo> m_rallies;

    public RallyModel() => m_rallies = new(this, 8);

    [Inject] public RallyModelChangedSignal RallyModelChangedSignal { get; set; }

    public void Initialize(int rallyCount, List<Resp.RallyInfo> rallies)
    {
        m_rallies.Clear();
        Records.Apply(this, rallies, rally => m_rallies[rally.id] = rally);
        RallyModelChangedSignal.Dispatch();
    }

    public void Clear() => m_rallies.Clear();
    public int GetRallyCount() => m_rallies.Count;
    public Resp.RallyInfo? Get(long rallyId) => m_rallies.GetValueOrNull(rallyId);
}
