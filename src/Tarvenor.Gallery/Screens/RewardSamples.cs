/*
 * Shows the daily login rewards and the unboxing overlay. State reaches a window in two ways here:
 * the login sample fills a model in Choose, while the others hand over a context through OpenWith.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Affairs;
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.DailyLoginRewards")]
sealed class DailyLoginRewardsSample : WindowSample<DailyLoginRewardsScene>
{
    protected override void Choose()
    {
        Get<DailyLoginModel>().Initialize(SampleWorld.Definitions().dailyLoginRewards);
        // The next reward becomes claimable at the current server time, so with two days claimed
        // the third is due at once. The definitions have to be loaded before this state.
        Get<DailyLoginModel>().UpdateState(new() { claimedDay = 2, bracket = 1, nextRewardClaimableAt = Get<ServerTimeModel>().CurrentTime });
    }
}

[SceneBuilder("Dialog.Affairs.DailyRewards")]
sealed class DailyRewardsSample : WindowSample<AffairsScene>
{
    protected override IDialogContext OpenWith() => new AffairsContext(AffairsSubscreen.DailyRewards);
}

[SceneBuilder("Overlay.Unboxing.Many")]
sealed class ManyRewardsSample : WindowSample<UnboxingScene>
{
    /// <summary>
    /// Turns up to 40 item definitions into rewards of two each, enough to make the list long.
    /// Amount is passed separately and does not follow from the number of rewards.
    /// </summary>
    protected override IDialogContext OpenWith() => new UiUnboxingData(UiTextTools.GetItemName("ITEM_CHEST_WELCOME"),
        [.. SampleWorld.Definitions().itemData.Take(40).Select(item => new Resp.Reward { category = "ITEM", type = item.itemId, amount = 2 })], Amount: 40);
}

[Preview("Overlay.Unboxing")]
sealed class UnboxingSample : WindowSample<UnboxingScene>
{
    /// <summary>
    /// Mixes resources and items, with amounts from 1 to 12,000, so that short and long numbers
    /// appear side by side. Unlike the long list, it also names the chest's item type.
    /// </summary>
    protected override IDialogContext OpenWith() => new UiUnboxingData(UiTextTools.GetItemName("ITEM_CHEST_WELCOME"),
    [
        new() { category = "RESOURCE", type = "ANKHS", amount = 50 }, new() { category = "RESOURCE", type = "GOLD", amount = 12_000 },
        new() { category = "ITEM", type = "ITEM_SPEEDUP_3600", amount = 4 }, new() { category = "ITEM", type = "ITEM_BUILDER_24", amount = 1 },
    ], Amount: 3)
    { ChestItemType = "ITEM_CHEST_WELCOME" };
}
