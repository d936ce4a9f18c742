/*
 * Shows a floating button while a scheduled event stage or a continuous event is running, and
 * leads to the events page when clicked. Model signals refresh its visibility, while one-second
 * updates refresh its caption through UpdateContent. IsEnabled also refills m_runningEvents, the
 * list from which UpdateContent then works out the time that ends first.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The floater for running events. In the last minutes of the event that ends first, it shows a countdown.</summary>
public sealed class UiEventFloater : UiFloater
{
    readonly List<ContinuousEventIdentifier> m_runningEvents = [];

    [Inject] public BuildingsModelChangedSignal BuildingsModelChangedSignal { get; set; }
    [Inject] public ScheduledEventModelChangedSignal ScheduledEventModelChangedSignal { get; set; }
    [Inject] public ContinuousEventsModelInitializedSignal ContinuousEventsModelInitializedSignal { get; set; }

    [Authored] public UiScaleAnim m_scaleAnim;
    /// <summary>The remaining time, in seconds, below which the countdown is shown.</summary>
    [Authored] public int m_remainingTimeThreshold = 300;

    /// <summary>Returns the smaller time. Negative times belong to events that are not running.</summary>
    public static long GetSooner(long remaining, long other) => remaining < 0 || (other >= 0 && other < remaining) ? other : remaining;

    /// <summary>
    /// The call refills the shared list, so the result and the list match. A scheduled stage counts
    /// only with at least one second left.
    /// </summary>
    public override bool IsEnabled()
    {
        Data.ContinuousEventsDataProvider.GetRunningEvents(m_runningEvents);
        return Data.ScheduledEventDataProvider.GetRemainingStageTime() >= 1 || m_runningEvents.Count > 0;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // This check must come before the loop below, because it brings m_runningEvents up to
        // date. A disabled floater keeps its old caption.
        if (!IsEnabled())
        {
            UpdateVisibility();
            return;
        }
        long remaining = Data.ScheduledEventDataProvider.GetRemainingStageTime();
        // A negative time gives way to the other one. For example, -1 for the scheduled event with
        // running times of 500 and 200 gives 500 and then 200.
        foreach (var running in m_runningEvents) remaining = GetSooner(remaining, Data.ContinuousEventsDataProvider.GetRemainingTime(running));
        // Both limits are included: with a threshold of 300, the countdown shows from 300 down to
        // 1, while 301 shows the normal title.
        bool isShort = remaining >= 1 && remaining <= m_remainingTimeThreshold;
        m_scaleAnim.Enabled = isShort;
        m_caption!.Color = isShort ? Theme.Warning : Theme.Strong.Color;
        m_caption.Value = isShort ? UiTextTools.FormatRemainingTime(remaining, twoParts: true) : UiTextTools.Localize("base.title.AffairsEvents");
    }

    public override bool OnClick(UiButton button)
    {
        base.OnClick(button);
        return DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Events), closeOthers: true);
    }

    /// <summary>Adds the listeners here, because a hidden floater must react to the next event, too.</summary>
    public override void PostConstruct()
    {
        BuildingsModelChangedSignal.AddListener(OnBuildingsChanged);
        ScheduledEventModelChangedSignal.AddListener(UpdateVisibility);
        ContinuousEventsModelInitializedSignal.AddListener(UpdateVisibility);
        base.PostConstruct();
    }

    /// <summary>
    /// Each listener added in PostConstruct must be removed here, or its signal would keep calling
    /// a destroyed floater.
    /// </summary>
    protected override void PreDestruct()
    {
        BuildingsModelChangedSignal.RemoveListener(OnBuildingsChanged);
        ScheduledEventModelChangedSignal.RemoveListener(UpdateVisibility);
        ContinuousEventsModelInitializedSignal.RemoveListener(UpdateVisibility);
        base.PreDestruct();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The countdown needs an update each second to move on.
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    /// <summary>
    /// This adapts the signal's two arguments to UpdateVisibility. It is a named method so that the
    /// same listener can be removed again.
    /// </summary>
    void OnBuildingsChanged(List<Resp.Building> buildings, BuildingsModelChangeType change) => UpdateVisibility();
}
