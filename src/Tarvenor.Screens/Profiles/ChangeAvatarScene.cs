/*
 * Lays out a grid of portraits and, above it, a confirmation window that starts hidden, then hands
 * the parts to UiChangePlayerAvatarDialog. The parts are built first because the view's fields are
 * filled from them at the end of Fill. Nothing here loads portraits or reacts to clicks: the grid
 * gets a single inactive entry, which the view receives as m_baseEntry along with the grid as its
 * parent.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>Builds the choice of portraits, with a question above it for the one that was picked.</summary>
[SceneBuilder("Dialog.ChangeAvatar")]
sealed class ChangeAvatarScene : DialogScene
{
    const float FACE = 120;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.ChangeAvatar";
        var panel = screen.QuestionPanel(UiTextTools.Localize("base.title.ChangeAvatar"));
        var grid = panel.Content.Box("Portraits");
        grid.Add<GridLayout>(layout =>
        {
            (layout.Cell, layout.Spacing) = (new(FACE), new(Theme.Tight));
            layout.ChildAlign = Align.UpperCenter;
        });
        var question = screen.Box("Question");
        // Hidden from the start; the view gets the overlay on this object as m_confirmation.
        question.SetActive(false);
        var window = question.OpensAndCloses<UiOverlay>();
        var sure = question.QuestionPanel(UiTextTools.Localize("base.player_profile.new_avatar"), closable: false);
        var head = sure.Content.Line(align: Align.MiddleCenter, name: "Portrait").Sized(height: FACE);
        // Starts with the portrait of id 1, whose name follows the pattern "avatar_" plus id. The
        // view can exchange it through m_newAvatarImage.
        var chosen = head.Face(FACE, "avatar_1", Theme.Of(Relation.Own));
        var items = sure.Content.Stat(UiTextTools.Localize("base.player_profile.avatar_items"), "", "item/change_avatar");
        sure.Content.Box("Gap").Sized(height: Theme.Tight);
        var foot = sure.Content.Shares(Theme.PriceButton, name: "Foot");
        // The view sits on the screen and not on the question, so it stays active while the
        // question is hidden.
        screen.Add<UiChangePlayerAvatarDialog>(view =>
        {
            view.m_entriesParent = grid;
            view.m_baseEntry = Entry(grid);
            view.m_confirmation = window;
            view.m_newAvatarImage = chosen.Portrait();
            view.m_availableItemAmount = items;
            view.m_cancelButton = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
            view.m_confirmButton = ItemHead.FootButton(foot, ButtonKind.Green, "base.ui.confirm");
            // Carries the same text as the confirm button, because both confirm the choice and
            // differ only in how it is paid for.
            view.m_ankhButton = ItemHead.InstantButton(foot, UiTextTools.Localize("base.ui.confirm"), Theme.PriceButton);
            view.m_ankhButton.SceneObject.Share();
            // Includes all three buttons; a button added to the foot later has to be added here as
            // well.
            sure.FlashesWhenMissed(view.m_cancelButton, view.m_confirmButton, view.m_ankhButton);
        });
    }

    static UiChangePlayerAvatarEntry Entry(SceneObject grid)
    {
        var face = grid.Face(FACE, "avatar_1", Theme.Of(Relation.Neutral));
        face.Add<EmptyGraphic>();
        face.Add<Button>();
        // The entry is a pattern, not a portrait to choose, so it must not be visible in the grid
        // itself.
        face.SceneObject.SetActive(false);
        var current = face.SceneObject.Sign(Sign.Check, Theme.Positive);
        // All three points are (1, 0) and the offset is zero, so the check mark sits right in one
        // corner of the face.
        current.SceneObject.Rect!.Hang(new(1, 0), new(1, 0), new(1, 0), Vector2.Zero, new(Theme.Sign));
        return face.Add<UiChangePlayerAvatarEntry>(entry =>
        {
            entry.m_button = face.Add<UiButton>();
            entry.m_image = face.Portrait();
            entry.m_isCurrentAvatarIndicator = current.SceneObject;
        });
    }
}
