/*
 * Fills the details dialog for the event in SelectionModel.SelectedEvent, which has to be set
 * before the dialog opens. AddListeners writes the card, the hint and the task texts, then listens
 * for changes. An update of the selected event refreshes the card and the hint, and the dialog
 * goes back once that event is no longer running.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>The details of the selected event: its task, its rewards, and a button to join an alliance if it requires one.</summary>
public sealed class UiContinuousEventDetails : UiServerDrivenView
{
    readonly List<ContinuousEventIdentifier> m_runningEvents = new(3);

    [Inject] public ContinuousEventUpdatedSignal ContinuousEventUpdatedSignal { get; set; }
    [Inject] public ActiveContinuousEventsChangedSignal ActiveContinuousEventsChangedSignal { get; set; }

    [Authored] public SceneObject m_joinAllianceHint;
    [Authored] public UiButton m_joinAllianceBtn;
    [Authored] public Text m_todoText, m_togetText;
    [Authored] public UiContinuousEvent m_event;

    /// <summary>
    /// Joining an alliance changes both lines: the hint goes away, and the alliance's points
    /// replace the 0 shown until then.
    /// </summary>
    public void InitEventBanner(ContinuousEventIdentifier eventId)
    {
        m_joinAllianceHint.SetActive(ContinuousEventPoints.LacksAlliance(eventId));
        m_event.Initialize(eventId, ContinuousEventPoints.ToShow(eventId));
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        var selected = SelectionModel.SelectedEvent;
        InitEventBanner(selected);
        // The texts are found by the event's key: a key K gives base.events.K_TODO and
        // base.events.K_TOGET. Without a key both stay empty.
        string? family = Data.ContinuousEventsDataProvider.GetLocaKey(selected.m_eventId);
        m_todoText.Value = family == null ? "" : UiTextTools.Localize($"base.events.{family}_TODO");
        m_togetText.Value = family == null ? "" : UiTextTools.Localize($"base.events.{family}_TOGET");
        m_joinAllianceBtn.SetClickCallback(OnJoinAllianceClicked);
        ContinuousEventUpdatedSignal.AddListener(OnEventUpdate);
        ActiveContinuousEventsChangedSignal.AddListener(OnActiveEventsChanged);
        ActionBar?.SelectedAction = UiActionButtonType.AffairsEvents;
    }

    protected override void RemoveListeners()
    {
        ContinuousEventUpdatedSignal.RemoveListener(OnEventUpdate);
        ActiveContinuousEventsChangedSignal.RemoveListener(OnActiveEventsChanged);
        base.RemoveListeners();
    }

    void OnEventUpdate(ContinuousEventIdentifier eventId, UiContinuousEventUpdateSource source)
    {
        // Updates of other events are ignored. The task texts are not written again, as they
        // depend only on the event's key.
        if (eventId == SelectionModel.SelectedEvent) InitEventBanner(eventId);
    }

    void OnActiveEventsChanged()
    {
        Data.ContinuousEventsDataProvider.GetRunningEvents(m_runningEvents);
        // The signal does not name an event, so the running ones are fetched anew and searched for
        // the selected one.
        if (!m_runningEvents.Contains(SelectionModel.SelectedEvent)) DialogManager?.GoBack();
    }

    bool OnJoinAllianceClicked(UiButton button) => DialogType.Alliances.OpenDialog(closeOthers: true);
}
