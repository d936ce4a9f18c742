using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// Asks the server where something stands, up to three times.
public abstract class WmAutomatedResolveCoordinatesBaseTask(WmAutomatedTaskType type) : WmAutomatedTaskBase(type), ICoordinateProvider
{
    const int NUMBER_OF_RETRIES = 3;
    const double SERVER_REQUEST_TIMEOUT = 1;

    protected long m_id;
    int m_retryCounter;
    double m_requestSentAt;

    [Inject] public IDynamicMapDataService MapService { get; set; }
    [Inject] public ResponseCoordinatesSignal ResponseSignal { get; set; }

    /// Outlives the task's release, because the tasks that follow read it then.
    public IntVector2 Coordinates { get; private set; }

    public void Initialize(long id)
    {
        m_id = id;
        m_retryCounter = 0;
        m_requestSentAt = double.NegativeInfinity;
    }

    public override void Prepare()
    {
        base.Prepare();
        ResponseSignal.AddListener(OnResponse);
    }

    public override void PerformTask()
    {
        if (Time.Now - m_requestSentAt <= SERVER_REQUEST_TIMEOUT) return;
        m_requestSentAt = Time.Now;
        if (++m_retryCounter > NUMBER_OF_RETRIES) Fail();
        else SendRequest(m_id);
    }

    protected abstract void SendRequest(long id);
    protected abstract bool ResponseMatchesRequest(long id);
    protected override void StopListening() => ResponseSignal.RemoveListener(OnResponse);

    void OnResponse(long id, int x, int z)
    {
        if (!ResponseMatchesRequest(id)) return;
        Coordinates = new(x, z);
        Succeed();
    }
}
