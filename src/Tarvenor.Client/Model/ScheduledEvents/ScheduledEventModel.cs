using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Model.ScheduledEvents;

// STAND-IN(events): the model is filled at the login only; answers and pushes do not update it.
/// The events that the server has announced. The one that ends first is the current one.
public sealed class ScheduledEventModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.ScheduledEvent> m_events;
    (long Id, bool IsRunning) m_lastState;

    public ScheduledEventModel() => m_events = new(this);

    [Inject] public ServerTimeModel TimeModel { get; set; }
    [Inject] public ScheduledEventModelChangedSignal ChangedSignal { get; set; }

    public void Initialize(List<Resp.ScheduledEvent> events)
    {
        m_events.Clear();
        Records.Apply(this, events, planned => m_events[planned.id] = planned);
        m_lastState = State();
        ChangedSignal.Dispatch();
    }

    /// Once a second: nobody else tells that an event begins or ends.
    public void CheckIfStateChanged()
    {
        var state = State();
        if (state == m_lastState) return;
        m_lastState = state;
        ChangedSignal.Dispatch();
    }

    (long Id, bool IsRunning) State()
    {
        long now = TimeModel.CurrentTime;
        Resp.ScheduledEvent? current = null;
        foreach (var (_, planned) in m_events)
            if (planned.endTime > now && (current == null || planned.endTime < current.endTime)) current = planned;
        return current == null ? default : (current.id, current.startTime <= now);
    }
}
