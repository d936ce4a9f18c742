/*
 * Shows the VIP dialogs in chosen player states, by writing to the shared models and picking a
 * context. VipSample sets a low level and a login streak, and its subclasses change the tab or the
 * level. The level-up and streak windows reuse only the streak, while the two overlay samples
 * differ just in the restriction and level they pass.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.Players;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.VipLevels;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Vip")]
class VipSample : WindowSample<VipScene>
{
    protected override void Choose()
    {
        var player = Get<PlayerModel>().PlayerInfo!;
        (player.vipLevel, player.vipPoints) = (2, 260);
        VisitThreeDaysInARow();
    }

    /// <summary>
    /// The next claim is counted from the current server time, so it still lies ahead whenever the
    /// sample is opened.
    /// </summary>
    internal static void VisitThreeDaysInARow() => Get<VipDailyLoginModel>()
        .UpdateState(new() { vipReward = true, claimedDay = 3, nextRewardClaimableAt = Get<ServerTimeModel>().CurrentTime + 40_000 });
}

[SceneBuilder("Dialog.Vip.Points")]
sealed class VipPointsSample : VipSample
{
    protected override IDialogContext OpenWith() => new VipContext(VipTabType.VipPoints);
}

/// <summary>At the highest level, and without active bonuses.</summary>
[SceneBuilder("Dialog.Vip.Time")]
sealed class VipTimeSample : VipSample
{
    protected override void Choose()
    {
        // The base goes first because it sets level 2, which is then overwritten; its 260 points
        // and the login streak remain.
        base.Choose();
        var player = Get<PlayerModel>().PlayerInfo!;
        (player.vipLevel, player.vipActiveUntil) = (SampleWorld.Definitions().vipLevelData.Count, 0);
    }

    protected override IDialogContext OpenWith() => new VipContext(VipTabType.VipTime);
}

[Preview("Dialog.VipLevelUp")]
sealed class VipLevelUpSample : WindowSample<VipLevelUpScene>
{
    protected override void Choose() => VipSample.VisitThreeDaysInARow();
}

[Preview("Dialog.VipLoginStreak")]
sealed class VipLoginStreakSample : WindowSample<VipLoginStreakScene>
{
    protected override void Choose() => VipSample.VisitThreeDaysInARow();
}

[Preview("Overlay.BecomeVip")]
class BecomeVipSample : WindowSample<BecomeVipScene>
{
    protected override IDialogContext OpenWith() => new VipOverlayContext(VipRestriction.LevelTooLow, 6);
}

[SceneBuilder("Overlay.BecomeVip.Paused")]
sealed class PausedVipSample : BecomeVipSample
{
    protected override IDialogContext OpenWith() => new VipOverlayContext(VipRestriction.VipNotActive, 2);
}
