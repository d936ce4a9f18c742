using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Opens the dialog for a new bookmark of the selected tile.</summary>
public sealed class UiCreateBookmarkButton : UiView
{
    [Authored] public UiButton m_button;

    public static bool OpenBookmarkDialog(UiBookmarkContext context)
    {
        Data.StateModel.BookmarkContext = context;
        return DialogManager?.OpenByType(DialogType.CreateBookmark, closeOthers: true, overrideAddToHistory: false) ?? false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(_ => OpenBookmarkDialog(UiBookmarkContext.Create));
    }
}
