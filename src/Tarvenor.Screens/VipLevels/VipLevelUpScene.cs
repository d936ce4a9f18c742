/*
 * Puts the parts of the level-up celebration on the screen and hands them to UiVipOverlay, which
 * fills the empty texts and the list. The dialog itself serves as the animator whose finished
 * fade-out makes the overlay send its closed signal.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.LevelUps;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Builds the celebration of a new VIP level.</summary>
[SceneBuilder("Dialog.VipLevelUp")]
sealed class VipLevelUpScene : DialogScene
{
    const float BONUSES = 312;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var view = screen.Add<UiVipOverlay>();
        view.m_dialog = dialog;
        view.m_closeButton = screen.Celebration("action/m_vipFeatures", "base.vip.new_vip_level", "base.ui.OK", stopsPointer: true, out var stage);
        // Searched before the stage gets the two texts below, so that only a text made by
        // Celebration can be found. The overlay overwrites its wording.
        view.m_headline = stage.GetInChildren<Text>(inactive: true)!;
        view.m_vipLevelText = stage.Text("", Theme.Subtitle.In(Theme.Sand100), Align.MiddleCenter, "Level");
        view.m_activeTime = stage.Text("", Theme.Value.In(Theme.Positive), Align.MiddleCenter, "Time left");
        var place = stage.Line(align: Align.MiddleCenter, name: "Bonuses").Sized(height: BONUSES);
        view.m_vipFeatureList = place.Column(name: "List").Sized(Theme.Column, BONUSES).PooledList<UiSimpleVipFeatureList>(VipFeatureParts.Entry);
    }
}
