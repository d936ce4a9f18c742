/*
 * Builds the window of the jump dialog and wires its parts into a UiBookmarksScreen. The
 * coordinate fields come first, then the bookmark list and the hint, then the two foot buttons.
 * AddList fills the list's box with two notices and the scrolling rows.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Builds the dialog that flies to typed coordinates or to a bookmark.</summary>
[SceneBuilder("Dialog.JumpToLocation")]
sealed class JumpToLocationScene : WindowScene
{
    /// <summary>
    /// Room for four and a half rows, each counted with its gap.
    /// </summary>
    const float LIST_HEIGHT = 4.5f * (Theme.Row72 + Theme.Tight);

    protected override void Fill(SceneObject window)
    {
        var dialog = window.OpensAndCloses<JumpToDialog>(d => d.m_useTopBarCloseButton = d.HideEmptyTitle = true);
        var content = window.QuestionPanel(UiTextTools.Localize("base.title.JumpToLocation")).Content;
        window.Add<UiBookmarksScreen>(view =>
        {
            // The view needs the frame to hear of its closing through m_onCloseDialogCb.
            view.m_dialog = dialog;
            view.m_coordsType = content.Text("", Theme.Heading, name: "Place");
            var line = content.Line(name: "Coordinates");
            view.m_coordinates = CoordinateFields.Build(line);
            // Lies over the line of coordinates and stays disabled until UiBookmarksScreen.Flash
            // fades it out.
            view.m_coordsFlash = line.Box("Flash").Free().Plate(new(Looks.Fill(Theme.Radius, Color.White)));
            view.m_coordsFlash.Enabled = false;

            var section = content.Section(UiTextTools.Localize("base.map.bookmarks"));
            view.m_bookmarksAmount = UiRelativeAmountText.Build(section.SceneObject, Theme.Small, colorize: false);
            AddList(content.Box("Bookmarks").Sized(height: LIST_HEIGHT), view);
            view.m_helpFullText = content.HintLines();

            var foot = content.Shares(Theme.FootButton, name: "Foot");
            view.m_createNew = BookmarkParts.FootButton(foot, ButtonKind.LightBlue, "base.map.new_bookmark");
            view.m_buttonJumpTo = BookmarkParts.FootButton(foot, ButtonKind.LightBlue, "base.ui.GOTO_BUILDING");
        });
    }

    static void AddList(SceneObject room, UiBookmarksScreen view)
    {
        // Both notices share the box with the list. UiBookmarksScreen.UpdateContent shows at most
        // one of them, since the first needs loaded bookmarks and the second needs them not to be
        // loaded.
        view.m_emptyListHint = room.Column(name: "No bookmarks");
        view.m_emptyListHint.Empty("bookmark/all", UiTextTools.Localize("base.map.no_bookmarks"));
        view.m_loadingIndicator = room.Column(Theme.Tight, name: "Waiting");
        view.m_loadingIndicator.Loading();

        var scroll = room.List(Theme.Tight);
        var rows = scroll.Content!.SceneObject;
        // A single row is built here. The list receives it as m_entry, the pattern for the rows it
        // adds for the player's bookmarks.
        var entry = rows.EntryRow<UiBookmarkEntry>(Theme.Row72);
        entry.m_preview = entry.SceneObject.BookmarkPreview();
        entry.m_shareBtn = entry.SceneObject.ShareButton();
        entry.m_editBtn = entry.SceneObject.Tool(Sign.Edit).Add<UiButton>();
        view.m_list = rows.Add<UiBookmarksList>(list =>
        {
            list.m_entry = entry;
            list.m_parentScrollRect = scroll;
        });
    }
}
