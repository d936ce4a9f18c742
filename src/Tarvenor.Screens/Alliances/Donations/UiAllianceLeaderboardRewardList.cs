/*
 * Rebuilds its rows at each update in order of rank, so that rank 1 is at index 0, where the
 * podium's click on a chest expects it.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>The rewards of all ranks.</summary>
public sealed class UiAllianceLeaderboardRewardList : UiList
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        // The list's entries must be UiAllianceLeaderboardRewardEntry, or the cast throws.
        for (int rank = 1; rank <= Data.StartupDataModel.MaxAllianceLeaderBoardRewardRank; rank++) ((UiAllianceLeaderboardRewardEntry)AddEntry()).Show(rank);
        EndRefill();
    }
}
