/*
 * Keeps the running events by identifier, and with them the tier each had reached when the list
 * was loaded. Initialize replaces everything and raises one signal at its end; Update and Remove
 * then change single events and raise a signal with the identifier. They build the key anew from
 * the message, so it must agree in id, type, schedule type and start hour to hit the stored event.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.ContinuousEvents;

/// <summary>The events that run now.</summary>
public sealed class ContinuousEventsModel : TvModel
{
    readonly ProtobufDictionary<ContinuousEventIdentifier, Resp.GameEvent> m_events;
    readonly Dictionary<ContinuousEventIdentifier, int> m_highestReachedTierShownToThePlayer = [];

    public ContinuousEventsModel() => m_events = new(this, 3);

    [Inject] public ContinuousEventsModelInitializedSignal InitializedSignal { get; set; }
    [Inject] public ContinuousEventUpdatedSignal UpdatedSignal { get; set; }
    [Inject] public ContinuousEventRemovedSignal RemovedSignal { get; set; }

    public void Initialize(List<Resp.GameEvent> events)
    {
        m_events.Clear();
        m_highestReachedTierShownToThePlayer.Clear();
        Records.Apply(this, events, running =>
        {
            var id = new ContinuousEventIdentifier(running);
            // The first event with a key stays; a later one is reported and dropped, so its
            // milestone does not overwrite the first.
            if (m_events.ContainsKey(id))
            {
                Records.ReportDouble(this, id);
                return;
            }
            m_events[id] = running;
            m_highestReachedTierShownToThePlayer[id] = running.currentMilestone;
        });
        InitializedSignal.Dispatch();
    }

    public void Update(Resp.GameEvent running)
    {
        var id = new ContinuousEventIdentifier(running);
        m_events[id] = running;
        UpdatedSignal.Dispatch(id, UiEnumHelper.Convert(running.lastUpdateSource));
    }

    public void Remove(Resp.GameEvent running)
    {
        var id = new ContinuousEventIdentifier(running);
        // A removal of an event that is not stored stays silent.
        if (m_events.Remove(id)) RemovedSignal.Dispatch(id);
    }

    public Resp.GameEvent? GetEvent(ContinuousEventIdentifier id) => m_events.GetValueOrNull(id);
    public ProtobufDictionary<ContinuousEventIdentifier, Resp.GameEvent> GetAllEvents() => m_events;
    public int GetHighestTierShownToThePlayer(ContinuousEventIdentifier id) => m_highestReachedTierShownToThePlayer.GetValueOrDefault(id);
}
