using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Marches;

// STAND-IN(marches): the model is filled at the login only; answers and pushes do not update it.
/// Marches that come to the player's city or to places that he holds.
public sealed class IncomingReportsModel : TvModel
{
    readonly ProtobufDictionary<long, Shr.IncomingReport> m_reports;

    public IncomingReportsModel() => m_reports = new(this);

    [Inject] public IncomingReportsModelChangedSignal ChangedSignal { get; set; }

    public void Initialize(List<Shr.IncomingReport> reports)
    {
        m_reports.Clear();
        Records.ApplyBackwards(this, reports, report => m_reports[report.id] = report);
        ChangedSignal.Dispatch();
    }

    public bool HasCurrentId(long marchId) => m_reports.ContainsKey(marchId);
}
