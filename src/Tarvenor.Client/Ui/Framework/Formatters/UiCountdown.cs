/*
 * Setting EndTime starts updates once per second, each of which writes the remaining seconds to
 * the display. On reaching zero the countdown stops its updates and invokes the callback once,
 * until a different end time is set.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Counts down to a server time and calls back when it is reached. It pauses while its display is hidden.</summary>
public sealed class UiCountdown : UiServerDrivenView
{
    [Authored] public UiTimeFormatter m_remainingTimeDisplay;
    bool m_countDownFinished;

    public Action? CountdownFinishedCallback { get; set; }

    public long EndTime
    {
        get;
        set
        {
            // Setting the same time again does not restart a finished countdown.
            if (value == field) return;
            field = value;
            m_countDownFinished = false;
            UpdateEventType(UiLogicEventType.OneSecondUpdate);
            NotifyDirty(delayedUpdate: false);
        }
    }

    public void Init(long endsAt, Action? callback)
    {
        // Assigned before EndTime, whose setter asks for an update without delay and may thus find
        // the time already reached.
        CountdownFinishedCallback = callback;
        EndTime = endsAt;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        // With EndTime 100, a current time of 97 shows 3, and 105 shows 0 rather than -5.
        if (!m_countDownFinished && m_remainingTimeDisplay.SceneObject.ActiveInHierarchy) Show(Math.Max(0, EndTime - Data.ServerTimeDataProvider.CurrentTime));
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (!m_countDownFinished) UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    void Show(long remaining)
    {
        m_remainingTimeDisplay.RemainingSeconds = remaining;
        if (remaining > 0) return;
        // Finished before the callback runs, so the callback can set a new EndTime and its restart
        // is not overwritten.
        m_countDownFinished = true;
        UpdateEventType(UiLogicEventType.None);
        CountdownFinishedCallback?.Invoke();
    }
}
