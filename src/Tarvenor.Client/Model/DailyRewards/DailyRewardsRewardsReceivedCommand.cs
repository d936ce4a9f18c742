/*
 * Pushes an unboxing overlay with a localized headline and a new collection of the rewards
 * received, and leaves the model as it is. Without an overlay stack nothing is shown.
 */
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Model.DailyRewards;

/// <summary>Shows what a claimed tier has brought.</summary>
public sealed class DailyRewardsRewardsReceivedCommand : DailyRewardsDataReceivedCommand<Resp.DailyPlayerActivityRewards>
{
    const string LOCAKEY_UNBOXING_HEADLINE = "base.dailyrewards.unboxing_headline";

    protected override void Save() => UiView.OverlayStack?.Push(
        OverlayType.Unboxing, new UiUnboxingData(UiTextTools.Localize(LOCAKEY_UNBOXING_HEADLINE, useCache: false), [.. Data.rewards]));
}
