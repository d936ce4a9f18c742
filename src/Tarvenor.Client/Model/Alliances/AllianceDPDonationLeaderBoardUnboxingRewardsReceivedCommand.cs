/*
 * Opens an unboxing overlay with the received rewards. The player's rank is used twice, as the
 * number in the headline and to choose the picture of the chest.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Model.Alliances;

/// <summary>Shows what the player got for the last period of donations.</summary>
public sealed class AllianceDPDonationLeaderBoardUnboxingRewardsReceivedCommand : Command
{
    [Inject] public Resp.AllianceDivinePowerDonationLeaderBoardUnboxingRewards UnboxingData { get; set; }

    public override void Execute()
    {
        string title = UiTextTools.Localize("base.allianceleaderboard.unboxing_headline").ReplaceTag(UnboxingData.rank);
        var chest = UiGfx.GetAllianceLeaderboardRankChest(UnboxingData.rank);
        // Without an overlay stack the push is skipped and the data for it is not even built.
        UiView.OverlayStack?.Push(OverlayType.Unboxing, new UiUnboxingData(title, [.. UnboxingData.rewards]) { ChestSprite = chest });
    }
}
