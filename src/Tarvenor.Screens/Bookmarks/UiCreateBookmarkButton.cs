/*
 * A click stores the bookmark context in the shared state model and then opens the creation
 * dialog; other code can use the static method and pass a place.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Opens the dialog for a new bookmark of the selected tile.</summary>
public sealed class UiCreateBookmarkButton : UiView
{
    [Authored] public UiButton m_button;

    public static bool OpenBookmarkDialog(UiBookmarkContext context, BookmarkPlace? place = null)
    {
        // Set before opening, because the screen reads the context in AddListeners.
        Data.StateModel.BookmarkContext = context;
        return DialogType.CreateBookmark.OpenDialog(place, closeOthers: true);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(_ => OpenBookmarkDialog(UiBookmarkContext.Create));
    }
}
