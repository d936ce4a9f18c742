using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// Base class for long leaderboards. There is a row for each rank at once, and the rows in view are loaded as the player scrolls.
public abstract class UiGenericLeaderboardListBase : UiPooledList
{
    readonly LeaderboardWindow m_window = new();

    /// Starts afresh each time the list is shown.
    public bool ClearOnDisable { get; set; } = true;

    /// Rows are not selected: a click leads to the profile.
    public override bool OnClick(UiListEntry entry, int index) => entry.Get<UiGenericLeaderboardEntry>()!.OpenProfile();

    /// Also for rows behind the last one.
    protected abstract void SendLeaderboardRequest(int offset, int count);

    /// Returns whether rows were requested.
    protected bool RequestLeaderboardEntries(bool force) => Send(m_window.Request(Time.Now, force));

    /// To be called when the server has sent rows.
    protected void ProcessLeaderboardEvent() => Send(m_window.Answer(Time.Now));

    protected override void OnVisibleRangeChanged(int offset, int count)
    {
        Send(m_window.Scroll(offset, count, Time.Now));
        base.OnVisibleRangeChanged(offset, count);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Send(m_window.Wait(Time.Now));
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (!ClearOnDisable) return;
        m_window.Reset();
        RemoveAllEntries(setInactive: true);
    }

    bool Send((int Offset, int Count)? rows)
    {
        if (rows is not { } wanted) return false;
        SendLeaderboardRequest(wanted.Offset, wanted.Count);
        return true;
    }
}
