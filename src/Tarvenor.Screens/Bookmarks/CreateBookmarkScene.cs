/*
 * Lays out the bookmark dialog from top to bottom and hands its parts to a UiCreateBookmarkScreen,
 * which works with them at run time. Nothing here depends on whether a bookmark is created, edited
 * or deleted, so the parts for these cases are built together.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Builds the dialog that creates, edits or deletes a bookmark.</summary>
[SceneBuilder("Dialog.CreateBookmark")]
sealed class CreateBookmarkScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // The title starts empty; the view receives it as m_headline.
        var panel = screen.QuestionPanel("");
        var content = panel.Content;
        screen.Add<UiCreateBookmarkScreen>(view =>
        {
            view.m_headline = panel.Title;
            var preview = content.Row(Theme.Row72, "Preview").SceneObject;
            view.m_preview = preview.BookmarkPreview();
            // Badge and amount are added after the preview, and so stand behind its flexible text.
            view.m_newBadge = preview.Text(UiTextTools.Localize("base.label.new"), Theme.Strong.In(Theme.Positive), name: "New").SceneObject;
            view.m_bookmarksAmount = UiRelativeAmountText.Build(preview, Theme.Small, colorize: false);

            content.Section(UiTextTools.Localize("base.label.name"));
            view.m_name = content.Words();
            // Stops typing at the longest name that the rules allow.
            view.m_name.CharacterLimit = BookmarkRules.LONGEST_NAME;
            content.Section(UiTextTools.Localize("base.map.coordinates"));
            view.m_coordinates = CoordinateFields.Build(content.Line(name: "Coordinates"));

            content.Box("Gap").Sized(height: 0);
            var foot = content.Shares(Theme.FootButton, name: "Foot");
            view.m_cancelBtn = BookmarkParts.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
            view.m_createBtn = BookmarkParts.FootButton(foot, ButtonKind.Green, "base.ui.create");
            // The caption inside the create button, handed over separately so that the view can
            // reword it.
            view.m_btnText = view.m_createBtn.Get<ButtonPart>()!.Caption!;
            view.m_deleteBtn = BookmarkParts.FootButton(foot, ButtonKind.Red, "base.ui.delete");
        });
    }
}
