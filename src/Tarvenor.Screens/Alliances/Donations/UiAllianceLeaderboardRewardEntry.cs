/*
 * Draws one row of the reward list for the rank that the list passes to Show: chest, title and
 * possible loot.
 */
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>The chest of a rank, and its contents.</summary>
public sealed class UiAllianceLeaderboardRewardEntry : UiListEntry
{
    const string LOCA_TIER = "base.scheduled_event.stage_rank_reward";

    [Authored] public Image m_chestImage;
    [Authored] public Text m_tier;
    [Authored] public UiPossibleLootList m_possibleLootList;

    public void Show(int rank)
    {
        m_chestImage.Sprite = UiGfx.GetAllianceLeaderboardRankChest(rank);
        m_tier.Value = UiTextTools.Fill(LOCA_TIER, rank);
        // A rank without configured rewards gives null, which becomes an empty list, so the row
        // shows no loot.
        m_possibleLootList.Rewards = Data.StartupDataModel.GetAllianceDpDonationLeaderBoardRewards(rank) ?? [];
    }
}
