/*
 * Builds the picture with the next level and a progress bar, the improvements, and a footer with
 * two buttons, then hands them all to UiBuildingProgress, which fills them. It builds no offer, so
 * no costs appear here.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the panel of a building that is under construction or being torn down.</summary>
[SceneBuilder("Dialog.Upgrading")]
sealed class BuildingProgressScene : DialogScene
{
    const float PICTURE = 104;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var panel = screen.SidePanel("");
        var about = panel.Content.Line(24, name: "About");
        var picture = about.Icon("building/Palace", PICTURE);
        var texts = about.Column(Theme.Tight, name: "Texts").Flexible();
        var level = texts.Text("", Theme.Subtitle, name: "Next level");
        var bar = texts.Bar(0, Theme.Gold400);
        var improvements = BuildingParts.Improvements(panel.Content);

        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        // The helper returns the look, so the click component is fetched from it when the view is
        // wired.
        var cancel = BuildingParts.Button(foot, "Cancel", ButtonKind.DarkBlue, "base.ui.CANCEL");
        var speedUp = foot.SpeedUpButton();
        // The cancel button got its share inside the helper. The speed-up button needs it here, so
        // that both divide the footer.
        speedUp.SceneObject.Share();
        screen.Add<UiBuildingProgress>(p =>
        {
            p.m_dialog = dialog;
            p.m_actionAndBuildingName = panel.Title;
            p.m_nextLevel = level;
            p.m_picture = picture;
            p.m_progress = bar;
            p.m_improvementValues = improvements;
            p.m_btCancel = cancel.Get<UiButton>()!;
            p.m_btSpeedUp = speedUp;
        });
    }
}
