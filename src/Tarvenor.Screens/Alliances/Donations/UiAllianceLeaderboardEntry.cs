/*
 * Turns a row number into a donor or into the hint. The list inserts the hint as an extra row
 * among the donors, so the rows behind it are shifted by one against the provider's entries.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>A donor with his rank, or the hint at the end of the ranks.</summary>
public sealed class UiAllianceLeaderboardEntry : UiPooledListEntry<UiIndexedListEntryData>
{
    const string LOCA_HINT_MIN_SCORE = "base.allianceleaderboard.hint_min_score_for_rank";

    [Authored] public UiGenericLeaderboardEntry m_genericLeaderboardEntry;
    [Authored] public SceneObject m_content;
    [Authored] public Text m_hint;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Without data there is no row number, so the entry keeps what it showed.
        if (GetEntryData(Index) is not { m_index: var row }) return;
        var provider = Data.AllianceDataProvider;
        long least = Data.StartupDataModel.AllianceLeaderBoardMinScore;
        int hintRow = provider.GetLeaderBoardFirstNotRankedIndex();
        bool isHint = row == hintRow;
        m_content.SetActive(!isHint);
        m_hint.SceneObject.SetActive(isHint);
        Disabled = isHint;
        if (isHint)
        {
            m_hint.Value = UiTextTools.Fill(LOCA_HINT_MIN_SCORE, UiTextTools.FormatValueWithDigitGrouping(least, asIncrement: false));
            // The row may have shown a donor before, whose profile a click would open.
            m_genericLeaderboardEntry.SetData(UiPlayerInfo.m_null, UiGenericLeaderboardEntry.NO_RANK, score: 0);
            return;
        }
        // With the hint in row 3, rows 0 to 2 show donors 0 to 2 and row 4 shows donor 3. A
        // hintRow of -1 means that there is no hint, and row and donor are the same.
        provider.GetLeaderBoardData(useHistory: false, hintRow >= 0 && row > hintRow ? row - 1 : row, out var player, out long score, out int rank);
        player.allianceTag = "";
        // Reaching the minimum exactly is enough: with a minimum of 500, a score of 499 loses its
        // rank and 500 keeps it.
        m_genericLeaderboardEntry.SetData(player, score < least ? UiGenericLeaderboardEntry.NO_RANK : rank, score);
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        // A pooled row that gets other data would otherwise go on showing the former donor.
        NotifyDirty(delayedUpdate: false);
    }
}
