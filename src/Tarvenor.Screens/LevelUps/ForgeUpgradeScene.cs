/*
 * Adds UiForgeLevelUpgradeOverlay to the dialog's screen and hands it the claim button and the
 * reward list, which goes on the stage that Celebration returns.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Ui.Screens.LevelUps;

/// <summary>Builds the celebration of a new forge level.</summary>
[SceneBuilder("Dialog.ForgeLevelUpgradeOverlay")]
sealed class ForgeUpgradeScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var view = screen.Add<UiForgeLevelUpgradeOverlay>();
        view.m_claimButton = screen.Celebration(UiBuildingType.Forge, "base.title.ForgeLevelUpgradeOverlay", stopsPointer: true, out var stage);
        view.m_rewards = stage.GainedRewards();
    }
}
