/*
 * Captions a chest floater with the word for claiming while today's gift can be claimed, and
 * otherwise with the time left until the next one.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>Opens the gifts for logging in, and shows the time until the next one.</summary>
public sealed class UiDailyLoginRewardsFloater : UiChestFloater
{
    /// <summary>
    /// A next claim time of 0 disables the floater; there would be no moment to count down to.
    /// </summary>
    public override bool IsEnabled() => base.IsEnabled() && Data.DailyLoginDataProvider.GetNextRewardClaimableAt() != 0;
    public override bool CanBeClicked() => true;
    public override bool CanBeOpened() => Data.DailyLoginDataProvider.IsCurrentDayClaimable();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_caption!.Value = CanBeOpened()
            ? UiTextTools.Localize("base.ui.claim")
            : UiTextTools.FormatRemainingTime(
                Data.DailyLoginDataProvider.GetNextRewardClaimableAt() - Data.ServerTimeDataProvider.CurrentTime, twoParts: true);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The one-second event keeps the countdown moving between changes of the login data.
        UpdateEventType(UiLogicEventType.DailyLoginData | UiLogicEventType.OneSecondUpdate);
    }
}
