using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// Builds the upgrade panel.
[SceneBuilder("Dialog.Upgrade")]
sealed class BuildingUpgradeScene : DialogScene
{
    const float PICTURE = 104;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var panel = screen.SidePanel("");
        var info = panel.Head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        var (levels, picture, now, next) = Levels(panel.Content);
        var improvements = BuildingParts.Improvements(panel.Content);
        var offer = BuildingParts.Offer(panel.Content, UiActionButtonType.UpgradeBuilding, "base.label.upgrade");
        screen.Add<UiBuildingUpgrade>(u =>
        {
            u.m_dialog = dialog;
            u.m_headline = panel.Title;
            u.m_picture = picture;
            u.m_currentLevel = now;
            u.m_nextLevel = next;
            u.m_levelContainer = levels;
            u.m_improvementValues = improvements;
            u.m_offer = offer;
            u.m_showModifierlistButton = info;
        });
    }

    static (SceneObject Next, Image Picture, Text Now, Text Then) Levels(SceneObject content)
    {
        const float wider = 1.8f;
        var card = content.Line(24, new(Theme.Tight, Theme.Gap, Theme.Tight, Theme.Tight), name: "Levels").Sized(height: PICTURE + 2 * Theme.Tight);
        card.Plate(Looks.Card);
        var picture = card.Icon("building/Palace", PICTURE);
        var (now, _) = card.Pair("", UiTextTools.Localize("base.label.now"), Theme.Value, Theme.Label);
        now.Transform.Parent!.SceneObject.Share();
        var then = card.Line(24, name: "Next level").Share();
        then.Get<LayoutElement>()!.FlexibleWidth = wider;
        then.Sign(Sign.Next, Theme.Gold400);
        var (next, _) = then.Pair("", UiTextTools.Localize("base.label.after_upgrade"), Theme.Subtitle, Theme.Label);
        return (then, picture, now, next);
    }
}
