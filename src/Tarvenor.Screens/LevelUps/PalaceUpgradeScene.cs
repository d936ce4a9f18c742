/*
 * Lays out the palace celebration and connects its labels, rewards and button to
 * UiPalaceLevelUpgradeOverlay. The texts start empty, and the view fills them when it updates.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Ui.Screens.LevelUps;

/// <summary>Builds the celebration of a new palace level.</summary>
[SceneBuilder("Overlay.PalaceUpgrade")]
sealed class PalaceUpgradeScene : WindowScene
{
    protected override void Fill(SceneObject window)
    {
        window.OpensAndCloses<UiOverlay>();
        var view = window.Add<UiPalaceLevelUpgradeOverlay>();
        view.m_closeButton = window.Celebration(UiBuildingType.Palace, "base.title.PalaceUpgrade", stopsPointer: false, out var stage);
        view.m_level = stage.Text("", Theme.Subtitle.In(Theme.Sand100), Align.MiddleCenter, "Level");
        view.m_newBuildingText = List(stage, "base.levelup.new_buildings");
        view.m_newLimitsText = List(stage, "base.levelup.new_limits");
        view.m_rewards = stage.GainedRewards(picture: 104);
    }

    /// <summary>
    /// Returns the empty text below the headline. The view hides the parent of this text when it
    /// has nothing to list, which takes the headline away too.
    /// </summary>
    static Text List(SceneObject stage, string headlineKey) =>
        stage.Pair(UiTextTools.Localize(headlineKey), "", Theme.Small, Theme.Heading, Align.MiddleCenter).Second;
}
