/*
 * Shows one event on a card. Initialize stores the event, fills the banner and texts, then the
 * tier markers, the bar and the timer; it may be called again for new points or another event.
 * Later content updates refresh only the timer, which signals when the event's time is over. With
 * a duration set, the bar fills in a coroutine that also makes the check marks pop up, and a click
 * on the card selects the event and opens its details.
 */
using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>The card of an hourly or daily event: its name, the time left, and the player's progress through its tiers.</summary>
public sealed class UiContinuousEvent : UiServerDrivenView
{
    /// <summary>In seconds. Shorter animations are skipped.</summary>
    public const float ONE_FRAME = 0.016f;
    /// <summary>Tolerance for the rounding of the bar's fill, so that reaching a tier's exact end is detected.</summary>
    const float ROUNDING = 0.0001f;

    /// <summary>
    /// Not valid until Initialize has run, which is why UpdateContent checks it.
    /// </summary>
    ContinuousEventIdentifier m_eventId;
    long m_maxTierPoints;
    /// <summary>The number of the current animation. Older animations stop when it changes.</summary>
    int m_animation;

    [Inject] public ActiveContinuousEventsChangedSignal ActiveContinuousEventsChangedSignal { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    [Authored] public UiAsyncImage m_imageTarget;
    [Authored] public Text m_eventCategory, m_eventName;
    [Authored] public UiStyleSelector m_eventTypeStyler;
    [Authored] public UiTimeFormatter m_timer;
    [Authored] public UiGenericProgressBar m_progress;
    [Authored] public UiContinuousEventTierMarkerList m_markers;
    /// <summary>Opens the event's details.</summary>
    [Authored] public UiButton? m_backgroundButton;
    /// <summary>Shown while little time is left.</summary>
    [Authored] public SceneObject? m_pulse;
    [Authored] public UiScaleAnim? m_optionalScaleAnim;
    /// <summary>
    /// 300 seconds are five minutes.
    /// </summary>
    [Authored] public int m_highlightStartTimeInSeconds = 300;
    /// <summary>In seconds; 0 fills the bar at once.</summary>
    [Authored] public float m_progressBarAnimationDuration;

    /// <summary>
    /// Maps the type to a slot of the styler, whose colours are set in ContinuousEventParts.
    /// </summary>
    static UiStyleType StyleOf(UiContinuousEventType type) => type switch
    {
        UiContinuousEventType.Alliance => UiStyleType.Selected,
        UiContinuousEventType.Global => UiStyleType.Disabled,
        _ => UiStyleType.Default,
    };

    /// <summary>The event's name, and whether it is a daily one, an hourly one or one of the alliance.</summary>
    static string GetNameWithPrefix(ContinuousEventIdentifier eventId)
    {
        string name = Data.ContinuousEventsDataProvider.GetLocalizedShortName(eventId.m_eventId ?? "");
        // The order of the cases matters: a daily alliance event is named as daily, but an hourly
        // alliance event gets the alliance prefix.
        return eventId switch
        {
            { m_scheduleType: Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_DAILY } => UiTextTools.Fill("base.events.daily", name),
            { m_eventType: UiContinuousEventType.Alliance } => UiTextTools.Fill("base.events.alliance_prefix", name),
            { m_scheduleType: Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_HOURLY } => UiTextTools.Fill("base.events.hourly_prefix", name),
            _ => name,
        };
    }

    /// <param name="showsKind">Adds to the name whether the event is daily, hourly or for alliances.</param>
    public void Initialize(ContinuousEventIdentifier eventId, long achievedPoints, bool showsKind = false)
    {
        var events = Data.ContinuousEventsDataProvider;
        m_eventId = eventId;
        m_maxTierPoints = events.GetPointsForHighestTier(eventId.m_eventId);
        string? family = events.GetLocaKey(eventId.m_eventId);
        // An event without a key looks up the banner of an empty name, and a missing banner gives
        // the default location.
        m_imageTarget.SetImage(GameAssetDatabaseManager.GetContinuousEventBanner(family?.ToLowerInvariant() ?? "")?.AssetLocation ?? default);
        m_eventCategory.Value = UiTextTools.Localize($"enums.UiContinuousEventType.{eventId.m_eventType}");
        m_eventTypeStyler.SetType(StyleOf(eventId.m_eventType));
        m_eventName.Value = family == null ? "" : showsKind ? GetNameWithPrefix(eventId) : events.GetLocalizedShortName(eventId.m_eventId);
        // The markers come before the progress, because the animation counts them to know when to
        // spawn a check mark.
        m_markers.UpdateMarkers(eventId, achievedPoints);
        m_progress.SetMaxValue(m_maxTierPoints);
        CalculateAndSetProgress(achievedPoints);
        UpdateTimer();
    }

    public void SpawnCheckMark(int tier) => m_markers.SpawnCheckMark(tier);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_eventId.IsValid) UpdateTimer();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Only cards built to open details have this button.
        m_backgroundButton?.SetClickCallback(OpenDetails);
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    void CalculateAndSetProgress(long points)
    {
        var events = Data.ContinuousEventsDataProvider;
        string id = m_eventId.m_eventId;
        float filled = TierProgress.Of(points, events.GetAmountOfTiers(id), tier => events.GetRequiredPointsForTierIndex(id, tier));
        // Raised even if the bar is filled at once, so that an animation still running from an
        // earlier call stops and does not overwrite the new value.
        m_animation++;
        if (m_progressBarAnimationDuration > ONE_FRAME) RoutineRunner.StartCoroutine(SetProgressAnimated(m_animation, points, filled));
        else m_progress.SetProgress(points, filled, showAchieved: false);
    }

    IEnumerator SetProgressAnimated(int animation, long points, float target)
    {
        // Each tier takes an equal share of the bar. With 4 tiers and a fill of 0.5, 0.5 * 4 = 2,
        // so the marks of tiers 0 and 1 have been spawned. One long frame can pass several tiers
        // and spawns all their marks.
        int spawned = 0, tiers = m_markers.GetEntryCount();
        for (float filled = 0; filled < target;)
        {
            // Ends the coroutine if a newer animation has begun or the card is gone, since the
            // runner is a separate object.
            if (animation != m_animation || !this.Exists()) yield break;
            // The step grows with the target, so the duration is the same for any fill: a target
            // of 0.5 over 1 second moves 0.05 in a frame of 0.1 seconds.
            filled = Math.Min(target, filled + target * Time.Delta / m_progressBarAnimationDuration);
            // The number counts up to the points as the gap closes: with 1000 points, a target of
            // 0.5 and a fill of 0.25 it shows 750.
            m_progress.SetProgress((long)((1 - (target - filled)) * points), filled, showAchieved: false);
            while (spawned < tiers && spawned + 1 <= filled * tiers + ROUNDING) SpawnCheckMark(spawned++);
            yield return null;
        }
    }

    /// <summary>For a result, hides the timer and does not report the event's end.</summary>
    void UpdateTimer()
    {
        if (!m_timer.SceneObject.ActiveSelf) return;
        int remaining = Data.ContinuousEventsDataProvider.GetRemainingTime(m_eventId);
        // Exactly 300 seconds left already counts as short, 301 does not.
        bool isShort = m_highlightStartTimeInSeconds >= remaining;
        m_optionalScaleAnim?.Enabled = isShort;
        m_pulse?.SetActive(isShort);
        m_timer.SetHighlighted(isShort);
        m_timer.RemainingSeconds = remaining;
        // Zero seconds do not count as over yet. The signal goes out at each update while the time
        // is negative, and its listeners may initialize this card again.
        if (remaining < 0) ActiveContinuousEventsChangedSignal.Dispatch();
    }

    bool OpenDetails(UiButton button)
    {
        // Must be set before the dialog opens, because the details read the selected event from
        // here.
        SelectionModel.SelectedEvent = m_eventId;
        return DialogType.EventDetails.OpenDialog(closeOthers: true);
    }
}
