/*
 * Builds the VIP dialog from a head with the player's level and remaining time, a headline and
 * three pages, and hands the parts to UiVip. Fill sets the dialog's title, resources and bottom
 * bar buttons first, then makes the pages in the same order as those buttons: points, features,
 * time. Head must run before Items, because it makes the portrait that both item pages need. The
 * features page comes from VipFeatureParts, while the two item pages share one method.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.ProgressBars;
using static Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Builds the VIP dialog: the player's level on top, and below it one of three pages, which the bottom bar chooses.</summary>
[SceneBuilder("Dialog.Vip")]
sealed class VipScene : FullScreenScene
{
    /// <summary>
    /// HEAD is both the height of the head and the size of the portrait in it; BUTTON is the width
    /// of the column with the time and the activate button.
    /// </summary>
    const float HEAD = 120, BUTTON = 248;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Vip";
        dialog.m_defaultTopBarResources = [UiResourceType.Ankh];
        dialog.m_defaultButtons = [UiActionButtonType.VipPoints, UiActionButtonType.VipFeatures, UiActionButtonType.VipTime];
        screen.Veil(bottom: Theme.BottomBar);
        var content = screen.FullPanel().Column(name: "Content").Flexible();
        var view = screen.Add<UiVip>();
        view.m_dialog = dialog;
        Head(content.Line(24, name: "Player").Sized(height: HEAD), view);
        view.m_tabHeadline = content.Section(" ").Title;
        // Reads the portrait that Head has stored in the view. Before that call it would be null,
        // and Items would fail on its Transform.
        view.m_tabPoints = Items(content, forPoints: true, view.m_playerProfileImage);
        view.m_tabFeatures = VipFeatureParts.FeatureTab(content);
        view.m_tabTime = Items(content, forPoints: false, view.m_playerProfileImage);
    }

    static void Head(SceneObject line, UiVip view)
    {
        view.m_playerProfileImage = line.Face(HEAD, "avatar_1", Theme.Of(Relation.Own)).Portrait();
        var texts = line.Column(Theme.Tight, name: "Level").Flexible();
        var names = texts.Line(name: "Names").Sized(height: Theme.Subtitle.Line);
        view.m_playerVipLevel = names.Text("", Theme.Subtitle, name: "Level");
        view.m_levelUpAnimation = view.m_playerVipLevel.SceneObject.CanFlash();
        view.m_state = names.Text("", Theme.Strong, name: "State");
        names.Space();
        view.m_nextLevel = names.Text("", Theme.Value.In(Theme.Gold400), Align.MiddleRight, "Next level");
        view.m_progressBar = texts.ProgressBar(ProgressAppearanceType.Level);
        // The progress bar can be clicked like a button. It gets an empty graphic and a Button of
        // its own, and the UiButton on top is what the view listens to.
        var area = view.m_progressBar.SceneObject;
        area.Add<EmptyGraphic>();
        area.Add<Button>();
        view.m_progressBarClickArea = area.Add<UiButton>();
        view.m_loginStreak = texts.Text("", Theme.Small, name: "Days in a row");
        view.m_loginStreak.RichText = true;

        var time = line.Column(Theme.Tight, name: "Time").Sized(width: BUTTON);
        view.m_remainingTime = time.Text("", Theme.Value, Align.MiddleCenter, "Time left");
        view.m_activateButtonLook = time.Button(ButtonKind.Green, UiTextTools.Localize("base.vip.button_activate"));
        // The view gets the same button twice: the look, to change how it appears, and the
        // UiButton, to react to clicks.
        view.m_activateButton = view.m_activateButtonLook.Add<UiButton>();
    }

    /// <param name="target">Where used items fly.</param>
    static SceneObject Items(SceneObject content, bool forPoints, UiPlayerProfileImage target)
    {
        var tab = content.Column(name: forPoints ? "Points" : "Time").Flexible(height: 1);
        var scroll = tab.List();
        var rows = scroll.Content!.SceneObject;
        // The one row made here is handed to the list as m_entry. The flight target is set on it
        // before the list gets it.
        var entry = rows.ItemRow<UiVipItemEntry>();
        entry.m_flyAnimTarget = target.Transform;
        rows.Add<UiVipItemList>(list =>
        {
            list.m_entry = entry;
            list.m_useForPointItems = forPoints;
            list.m_scrollRect = scroll;
        });
        return tab;
    }
}
