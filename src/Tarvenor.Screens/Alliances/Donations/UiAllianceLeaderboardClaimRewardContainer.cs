/*
 * Shows last week's chest with its rank and points, or a marker if there is nothing to claim.
 * UiAllianceDonorView asks the server for the data and subscribes to the updates; UpdateContent
 * here draws what the provider holds by then. A click hands the claim to AllianceOrders, and the
 * chest disappears when an update finds the reward no longer claimable.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>The chest that the player earned last week. Hidden once it has been opened.</summary>
public sealed class UiAllianceLeaderboardClaimRewardContainer : UiAllianceDonorView
{
    [Authored] public SceneObject m_chestContainer, m_noReward;
    [Authored] public Text m_rankText, m_scoreText;
    [Authored] public Image m_chestImage;
    [Authored] public UiButton m_claimButton;

    [Inject] public AllianceOrders Orders { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var provider = Data.AllianceDataProvider;
        bool isClaimable = provider.IsLeaderBoardRewardClaimable();
        m_chestContainer.SetActive(isClaimable);
        m_noReward.SetActive(!isClaimable);
        // Both containers are switched before this return, so a claimed chest is hidden even
        // though its texts and picture keep their old values.
        if (!isClaimable || !provider.GetClaimableLeaderBoardRewardData(out long score, out int rank)) return;
        m_rankText.Value = UiTextTools.FormatRank(rank);
        // Ranks without a colour of their own give null and take the plain text colour.
        m_rankText.Color = RankColors.Of(rank) ?? Framework.Theme.Sand100;
        m_scoreText.Value = UiTextTools.Fill("base.allianceleaderboard.points", UiTextTools.FormatValueWithDigitGrouping(score, asIncrement: false));
        m_chestImage.Sprite = UiGfx.GetAllianceLeaderboardRankChest(rank);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_claimButton.SetClickCallback(_ => Orders.ClaimDonationReward());
        m_claimButton.SetOrder(AllianceOrders.ClaimDonationRewardKey);
    }
}
