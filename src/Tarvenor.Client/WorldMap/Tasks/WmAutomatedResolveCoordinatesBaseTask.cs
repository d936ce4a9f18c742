using Tarvenor.Core;
using Tarvenor.Net;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Asks the server where something stands, up to three times if no answer comes.</summary>
public abstract class WmAutomatedResolveCoordinatesBaseTask(WmAutomatedTaskType type) : WmAutomatedTaskBase(type), ICoordinateProvider
{
    const int NUMBER_OF_RETRIES = 3;
    const double SERVER_REQUEST_TIMEOUT = 1;

    protected long m_id;
    int m_retryCounter;
    /// <summary>Counts the uses of this pooled task, so that a late refusal does not end a later chain.</summary>
    int m_use;
    double m_requestSentAt;

    [Inject] public IDynamicMapDataService MapService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public ResponseCoordinatesSignal ResponseSignal { get; set; }

    /// <summary>Outlives the task's release, because the tasks that follow read it then.</summary>
    public IntVector2 Coordinates { get; private set; }

    public void Initialize(long id)
    {
        m_id = id;
        m_use++;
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
        else Ask(m_id, m_use);
    }

    protected abstract void SendRequest(long id);
    protected abstract bool ResponseMatchesRequest(long id);
    protected override void StopListening() => ResponseSignal.RemoveListener(OnResponse);

    /// <summary>The player is told of a refusal, so it ends the task.</summary>
    void Ask(long id, int use) => AnswerWatch.RunWhenFree(MapService, () =>
    {
        if (use == m_use && InProgress) AnswerWatch.Run<object>(MapService.ServiceName, () => SendRequest(id), static _ => { }, failure =>
        {
            if (failure.Error != null && use == m_use && InProgress) Fail();
        });
    });

    void OnResponse(long id, int x, int z)
    {
        if (!ResponseMatchesRequest(id)) return;
        Coordinates = new(x, z);
        Succeed();
    }
}
