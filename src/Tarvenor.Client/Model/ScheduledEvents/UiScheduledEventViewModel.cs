namespace Tarvenor.Model.ScheduledEvents;

/// <summary>What is selected in the event's screen. It outlives the screen, so that the screen opens again as it was left.</summary>
public sealed class UiScheduledEventViewModel
{
    ScheduledEventTabType m_selectedTab;
    int m_selectedStage = -1, m_selectedLeague = -1, m_rank = -1;
    long m_achievedPoints = -1, m_selectedHistoryStartTime;

    [Inject] public ScheduledEventModel Events { get; set; }

    /// <summary>Raised after any change.</summary>
    public event Action? OnDataChanged;

    public ScheduledEventTabType SelectedTab { get => m_selectedTab; set => Set(ref m_selectedTab, value); }
    /// <summary>From 0; the number of stages stands for the total ranking.</summary>
    public int SelectedStage { get => m_selectedStage; set => Set(ref m_selectedStage, value); }
    /// <summary>From 0. The player's own until he chooses another one; -1 while the server has not told it.</summary>
    public int SelectedLeague { get => m_selectedLeague < 0 ? Events.GetCurrentLeague() : m_selectedLeague; set => Set(ref m_selectedLeague, value); }
    /// <summary>The player's, in the selected stage.</summary>
    public long AchievedPoints { get => m_achievedPoints; set => Set(ref m_achievedPoints, value); }
    public int Rank { get => m_rank; set => Set(ref m_rank, value); }
    /// <summary>The start of the selected past run; 0 for none.</summary>
    public long SelectedHistoryStartTime { get => m_selectedHistoryStartTime; set => Set(ref m_selectedHistoryStartTime, value); }

    /// <summary>Raises the event at most once.</summary>
    public void SetData(ScheduledEventTabType tabType, int stage, int league, long achievedPoints, int rank, long historyStartTime)
    {
        var values = (tabType, stage, league, achievedPoints, rank, historyStartTime);
        if (values == (m_selectedTab, m_selectedStage, m_selectedLeague, m_achievedPoints, m_rank, m_selectedHistoryStartTime)) return;
        (m_selectedTab, m_selectedStage, m_selectedLeague, m_achievedPoints, m_rank, m_selectedHistoryStartTime) = values;
        NotifyDirty();
    }

    /// <summary>Forgets the selection without raising the event.</summary>
    public void Reset()
    {
        m_selectedTab = ScheduledEventTabType.Invalid;
        m_selectedStage = m_selectedLeague = m_rank = -1;
        m_achievedPoints = -1;
        m_selectedHistoryStartTime = 0;
    }

    public void NotifyDirty() => OnDataChanged?.Invoke();

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        NotifyDirty();
    }
}
