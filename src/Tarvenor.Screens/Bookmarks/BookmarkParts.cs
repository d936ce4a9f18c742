/*
 * Provides the preview row and the foot buttons from which CreateBookmarkScene and
 * JumpToLocationScene are put together.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Builds what the two bookmark dialogs share.</summary>
static class BookmarkParts
{
    /// <summary>Fills a row of height 72.</summary>
    public static UiBookmarkPreview BookmarkPreview(this SceneObject row)
    {
        row.Icon("bookmark/Other", Theme.Row56);
        var (name, place) = row.Pair("", "");
        // The parent holds both name and place. Being flexible, it takes the spare width and
        // leaves what callers add later, such as badges or buttons, at the row's end.
        name.Transform.Parent!.SceneObject.Flexible();
        return row.Add<UiBookmarkPreview>(preview =>
        {
            preview.m_name = name;
            preview.m_place = place;
        });
    }

    public static UiButton FootButton(SceneObject foot, ButtonKind kind, string key) =>
        foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton).SceneObject.Share().Add<UiButton>();
}
