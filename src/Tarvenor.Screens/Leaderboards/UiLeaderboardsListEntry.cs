/*
 * Draws one row from the shared leaderboard data. The entry supplies only an index, while the
 * category and context are read from the owning UiLeaderboardsList at each update. A row whose
 * data is missing is drawn blank, and the list signal marks it dirty once its rank lies in the
 * changed range.
 */
using Tarvenor.Model.Leaderboards;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>A row of the world's leaderboards. Its data may not be loaded yet.</summary>
public sealed class UiLeaderboardsListEntry : UiPooledListEntry<UiIndexedListEntryData>
{
    const int NOBODY = -1;

    [Authored] public UiGenericLeaderboardEntry m_nameScoreEntry;

    [Inject] public LeaderboardsDataModelListChangedSignal LeaderboardsDataModelListChangedSignal { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (GetEntryData(Index) is not { m_index: var index }) return;
        var list = (UiLeaderboardsList)List;
        var (type, context) = (list.CurrentLeaderboardType, list.CurrentLeaderboardContext);
        bool isAlliance = context == UiLeaderboardContext.Alliance;
        if (!Data.LeaderboardsDataProvider.EntryExists(type, context, index))
        {
            // Overwrites what the pooled row showed for an earlier entry, so no old name stays
            // visible while the data is missing.
            m_nameScoreEntry.SetData(NOBODY, "", "", rank: 0, score: 0, isAlliance);
            return;
        }
        Data.LeaderboardsDataProvider.GetEntryData(
            type, context, index, out int rank, out long score, out string name, out string tag, out int playerId, out int allianceId);
        m_nameScoreEntry.SetData(isAlliance ? allianceId : playerId, tag, name, rank, score, isAlliance);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        LeaderboardsDataModelListChangedSignal.AddListener(OnListChanged);
    }

    protected override void RemoveListeners()
    {
        LeaderboardsDataModelListChangedSignal.RemoveListener(OnListChanged);
        base.RemoveListeners();
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        NotifyDirty(delayedUpdate: false);
    }

    /// <param name="first">One-based, like `last`.</param>
    void OnListChanged(int first, int last)
    {
        // Index is zero-based: for first = 11 and last = 20, the rows with Index 10 to 19 are
        // redrawn.
        if (Index >= first - 1 && Index < last) NotifyDirty();
    }
}
