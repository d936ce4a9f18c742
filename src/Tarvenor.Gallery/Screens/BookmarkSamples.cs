/*
 * Shows the dialogs for jumping to a place on the map and for creating or editing a bookmark. The
 * list scenes replace the bookmarks in BookmarksModel, and the editing scenes set the map
 * selection or the shared UI state, all in Choose before the window opens.
 */
using Tarvenor.Gallery.Maps;
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.Bookmarks;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Bookmarks;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.JumpToLocation")]
sealed class JumpToLocationSample : WindowSample<JumpToLocationScene>;

[SceneBuilder("Dialog.JumpToLocation.Empty")]
sealed class NoBookmarksSample : WindowSample<JumpToLocationScene>
{
    protected override void Choose() => Get<BookmarksModel>().Initialize(new());
}

[SceneBuilder("Dialog.JumpToLocation.Full")]
sealed class FullBookmarksSample : WindowSample<JumpToLocationScene>
{
    /// <summary>
    /// Fills the list exactly to the limit in the startup data, so it follows a change of that
    /// limit. Numbers start at 1: bookmark 3 is called Place 3 and gets 27 and 21.
    /// </summary>
    protected override void Choose() => Get<BookmarksModel>().Initialize(new()
    {
        bookmark =
        [
            .. Enumerable.Range(1, UiView.Data.StartupDataProvider.GetMaxBookmarkCount()).Select(i => SampleMapPlaces.Bookmark(i, $"Place {i}", 9 * i, 7 * i)),
        ],
    });
}

[Preview("Dialog.CreateBookmark")]
sealed class CreateBookmarkSample : WindowSample<CreateBookmarkScene>
{
    protected override void Choose() => SampleMapSelection.SelectDungeon(SampleMapSelection.Near);
}

[SceneBuilder("Dialog.CreateBookmark.Edit")]
sealed class EditBookmarkSample : WindowSample<CreateBookmarkScene>
{
    protected override void Choose()
    {
        // The context makes the dialog edit instead of create, and the id says which bookmark.
        // Both are needed, and bookmark 5 must exist among the sample bookmarks.
        UiView.Data.StateModel.BookmarkContext = UiBookmarkContext.Edit;
        UiView.SelectionModel.SelectedBookmarkId = 5;
    }
}
