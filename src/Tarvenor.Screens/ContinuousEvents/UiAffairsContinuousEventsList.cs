/*
 * Keeps the rows of the events page in step with the running events. OnEventsInitialized rebuilds
 * all rows, while the signals for a single event update, add or remove just one. A card whose time
 * is up raises ActiveContinuousEventsChangedSignal from within its own Initialize, so a rebuild
 * can call back into this class; two flags turn that into at most one further rebuild in the next
 * frame.
 */
using System.Collections;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>The page of events in the affairs dialog, with all running events.</summary>
public sealed class UiAffairsContinuousEventsList : UiList
{
    /// <summary>
    /// Reused by each refill; 3 is only the starting capacity, not a limit.
    /// </summary>
    readonly List<ContinuousEventIdentifier> m_runningEvents = new(3);
    /// <summary>
    /// m_isFilling is true during a rebuild, m_isOutdated while another one is waiting for the next
    /// frame or running from there.
    /// </summary>
    bool m_isFilling, m_isOutdated;

    [Inject] public ContinuousEventUpdatedSignal ContinuousEventUpdatedSignal { get; set; }
    [Inject] public ContinuousEventRemovedSignal ContinuousEventRemovedSignal { get; set; }
    [Inject] public ContinuousEventsModelInitializedSignal ContinuousEventsModelInitializedSignal { get; set; }
    [Inject] public ActiveContinuousEventsChangedSignal ActiveContinuousEventsChangedSignal { get; set; }
    [Inject] public IContinuousEventsDataProvider ContinuousEventsDataProvider { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public SceneObject m_noEventsHint;
    /// <summary>The card of the scheduled event.</summary>
    [Authored] public SceneObject m_specialEventEntry;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        OnEventsInitialized();
    }

    /// <summary>
    /// Gives null when no active row shows the event.
    /// </summary>
    public UiAffairsContinuousEventEntry? GetEntryForEvent(ContinuousEventIdentifier eventId) =>
        (UiAffairsContinuousEventEntry?)m_activeEntryObjects.Find(entry => ((UiAffairsContinuousEventEntry)entry).m_eventId == eventId);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ScheduledEvent);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // A mark left by a coroutine that did not finish would keep OnActiveEventsChanged from
        // queueing a rebuild.
        m_isOutdated = false;
        m_dialog.SetTopBarTitle("base.title.AffairsEvents", localize: true);
        m_dialog.ClearTopBarCustomResources();
        ActionBar?.SelectedAction = UiActionButtonType.AffairsEvents;
        LuminaAnswers.LogAffairsViewTab("events");
        ContinuousEventUpdatedSignal.AddListener(OnEventUpdated);
        ContinuousEventRemovedSignal.AddListener(OnEventRemoved);
        ContinuousEventsModelInitializedSignal.AddListener(OnEventsInitialized);
        ActiveContinuousEventsChangedSignal.AddListener(OnActiveEventsChanged);
    }

    protected override void RemoveListeners()
    {
        ContinuousEventUpdatedSignal.RemoveListener(OnEventUpdated);
        ContinuousEventRemovedSignal.RemoveListener(OnEventRemoved);
        ContinuousEventsModelInitializedSignal.RemoveListener(OnEventsInitialized);
        ActiveContinuousEventsChangedSignal.RemoveListener(OnActiveEventsChanged);
        base.RemoveListeners();
    }

    void OnEventsInitialized()
    {
        m_isFilling = true;
        ContinuousEventsDataProvider.GetRunningEvents(m_runningEvents);
        BeginRefill();
        foreach (var running in m_runningEvents) ((UiAffairsContinuousEventEntry)AddEntry()).Initialize(running);
        EndRefill();
        // Must come before ShowHint, which reads whether this card is active.
        m_specialEventEntry.SetActive(Data.ScheduledEventDataProvider.HasEvent());
        ShowHint();
        m_isFilling = false;
    }

    /// <summary>
    /// The hint appears only if there is neither a running event nor a scheduled one.
    /// </summary>
    void ShowHint() => m_noEventsHint.SetActive(GetEntryCount() == 0 && !m_specialEventEntry.ActiveSelf);

    /// <summary>Cards raise this signal when their time is up, even while the list is being filled.
    /// Filling it again at once would cause an endless loop.</summary>
    void OnActiveEventsChanged()
    {
        if (!m_isFilling) OnEventsInitialized();
        else if (!m_isOutdated) StartCoroutine(FillInNextFrame());
    }

    /// <summary>
    /// The mark is set before the first yield, so if two cards expire in one rebuild, the first
    /// queues a refill and the second finds it queued.
    /// </summary>
    IEnumerator FillInNextFrame()
    {
        m_isOutdated = true;
        yield return null;
        OnEventsInitialized();
        // Cleared only after the refill: a card that is still expired then does not queue yet
        // another one.
        m_isOutdated = false;
    }

    /// <summary>
    /// An event without a row gets a new one, so this also covers events that have just started.
    /// </summary>
    void OnEventUpdated(ContinuousEventIdentifier eventId, UiContinuousEventUpdateSource source)
    {
        (GetEntryForEvent(eventId) ?? (UiAffairsContinuousEventEntry)AddEntry()).Initialize(eventId);
        ShowHint();
    }

    void OnEventRemoved(ContinuousEventIdentifier eventId)
    {
        // An event without a row is ignored.
        if (GetEntryForEvent(eventId) is { } entry) RemoveEntry(entry, reversed: false, setInactive: true);
        ShowHint();
    }
}
