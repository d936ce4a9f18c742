using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>Base class for long leaderboards. All rows exist from the start, and their data is loaded as the player scrolls.</summary>
public abstract class UiGenericLeaderboardListBase : UiPooledList
{
    readonly LeaderboardWindow m_window = new();

    /// <summary>Rows cannot be selected, because a click opens the profile.</summary>
    public override bool OnClick(UiListEntry entry, int index) => entry.Get<UiGenericLeaderboardEntry>()!.OpenProfile();

    /// <summary>The range may extend beyond the last row.</summary>
    protected abstract void SendLeaderboardRequest(int offset, int count);

    /// <summary>Returns true if rows were requested.</summary>
    protected bool RequestLeaderboardEntries(bool force) => Send(m_window.Request(Time.Now, force));

    /// <summary>Call this when rows have arrived from the server.</summary>
    protected void ProcessLeaderboardEvent() => Send(m_window.Answer(Time.Now));

    protected override void OnVisibleRangeChanged(int offset, int count)
    {
        Send(m_window.Scroll(offset, count, Time.Now));
        base.OnVisibleRangeChanged(offset, count);
    }

    /// <summary>A profile leads back to the same rows.</summary>
    protected override void AddListeners()
    {
        base.AddListeners();
        m_window.Reset();           // the last answer may have come while nobody listened
        if (DialogManager?.GoingBack == true) RequestLeaderboardEntries(force: true);
        else BeginAnew();
    }

    protected virtual void BeginAnew() => Clear();

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Send(m_window.Wait(Time.Now));
    }

    bool Send((int Offset, int Count)? rows)
    {
        if (rows is not { } wanted) return false;
        SendLeaderboardRequest(wanted.Offset, wanted.Count);
        return true;
    }
}
