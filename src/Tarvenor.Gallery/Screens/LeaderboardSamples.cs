/*
 * Opens the leaderboards as a member of an alliance and as a player without one. Membership comes
 * from Choose, and the ranking shown first from the context in OpenWith.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Screens.Leaderboards;

namespace Tarvenor.Gallery.Screens;

/// <summary>The strongest players.</summary>
[Preview("Dialog.Leaderboards")]
class LeaderboardsSample : WindowSample<LeaderboardsScene>
{
    protected override void Choose() => SampleMembership.Join(Context.Root!.Binder, leads: false);
}

[SceneBuilder("Dialog.Leaderboards.Alliances")]
class AllianceRankingSample : LeaderboardsSample
{
    /// <summary>
    /// Choose is inherited, so the player has joined an alliance, as a plain member, before this
    /// ranking opens.
    /// </summary>
    protected override IDialogContext OpenWith() => new RankingContext(UiLeaderboardType.ByKilledTroops, UiLeaderboardContext.Alliance);
}

/// <summary>The alliances, as a player without one sees them.</summary>
[SceneBuilder("Dialog.Leaderboards.NoAlliance")]
sealed class NoAllianceRankingSample : WindowSample<LeaderboardsScene>
{
    /// <summary>
    /// Derives from WindowSample directly, since LeaderboardsSample would make the player join an
    /// alliance.
    /// </summary>
    protected override IDialogContext OpenWith() => new RankingContext(UiLeaderboardType.ByPower, UiLeaderboardContext.Alliance);
}
