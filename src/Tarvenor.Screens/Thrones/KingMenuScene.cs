/*
 * Builds a panel with a text about the throne and a footer with one crown button, the way to the
 * list of titles.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Builds the menu of the throne.</summary>
[SceneBuilder("Dialog.KingMenu")]
sealed class KingMenuScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var content = screen.QuestionPanel(UiTextTools.Localize("base.title.KingMenu")).Content;
        content.Lines(UiTextTools.Localize("base.thronewars.about"), Theme.Body, most: 6, name: "About");
        var foot = content.Shares(Theme.FootButton, name: "Foot");
        var titles = foot.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.title.KingTitlesMenu"), Sign.Crown);
        titles.SceneObject.Share();
        // The UiButton sits on the button built above, so the order key and the callback from
        // UiKingMenuDialog apply to what the player clicks.
        screen.Add<UiKingMenuDialog>(view => view.m_titlesButton = titles.Add<UiButton>());
    }
}
