/*
 * Builds its controls inside the callback that sets up UiBuildingUpgrade, so each one goes
 * straight into a field of the view. The order of the statements there is also the order on the
 * panel: level card, improvements, offer, guardian teaser.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the upgrade panel.</summary>
[SceneBuilder("Dialog.Upgrade")]
sealed class BuildingUpgradeScene : DialogScene
{
    const float PICTURE = 104, LEVEL_GAP = 24;
    /// <summary>The next level's share of the card's width, relative to the current level's.</summary>
    const float NEXT_LEVEL_WIDTH = 1.8f;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var panel = screen.SidePanel("");
        screen.Add<UiBuildingUpgrade>(view =>
        {
            view.m_dialog = dialog;
            view.m_headline = panel.Title;
            view.m_showModifierlistButton = panel.Head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
            AddLevelCard(panel.Content, view);
            view.m_improvementValues = BuildingParts.Improvements(panel.Content);
            view.m_offer = BuildingParts.Offer(panel.Content, UiActionButtonType.UpgradeBuilding, "base.label.upgrade");
            view.m_guardianTeaser = panel.Content.GuardianTeaser();
        });
    }

    /// <summary>The building's picture, its current level, and the level after the upgrade.</summary>
    static void AddLevelCard(SceneObject content, UiBuildingUpgrade view)
    {
        // The height is the picture plus a tight margin above and below.
        var card = content.Line(LEVEL_GAP, new(Theme.Tight, Theme.Gap, Theme.Tight, Theme.Tight), name: "Levels").Sized(height: PICTURE + 2 * Theme.Tight);
        card.Plate(Looks.Card);
        view.m_picture = card.Icon("building/Palace", PICTURE);
        view.m_currentLevel = card.Pair("", UiTextTools.Localize("base.label.now"), Theme.Value, Theme.Label).First;
        // The share goes to the parent, which holds the level and its caption, so the pair takes
        // the width as one.
        view.m_currentLevel.Transform.Parent!.SceneObject.Share();

        var next = card.Line(LEVEL_GAP, name: "Next level").Share();
        // Comes after Share, so that the larger weight is the one that remains.
        next.Get<LayoutElement>()!.FlexibleWidth = NEXT_LEVEL_WIDTH;
        next.Sign(Sign.Next, Theme.Gold400);
        // Covers the arrow as well as the next level and its caption, so the view can treat that
        // half of the card as one.
        view.m_levelContainer = next;
        view.m_nextLevel = next.Pair("", UiTextTools.Localize("base.label.after_upgrade"), Theme.Subtitle, Theme.Label).First;
    }
}
