using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Ceremonies;

/// The ceremonies on offer and under way.
public sealed class CeremoniesModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.Ceremony> m_ceremonies;

    public CeremoniesModel() => m_ceremonies = new(this, 8);

    [Inject] public CeremoniesModelUpdatedSignal UpdateSignal { get; set; }

    public void Initialize(List<Resp.Ceremony> ceremonies)
    {
        m_ceremonies.Clear();
        Records.Apply(this, ceremonies, ceremony => m_ceremonies[ceremony.id] = ceremony);
        UpdateSignal.Dispatch();
    }

    public ProtobufDictionary<long, Resp.Ceremony> GetCeremonies() => m_ceremonies;

    /// The one whose worship is being made; none if nobody celebrates.
    public Resp.Ceremony? GetCeremonyInProgress() => m_ceremonies.Values.FirstOrDefault(ceremony => ceremony.worshipProduction?.doneAt > 0);
}
