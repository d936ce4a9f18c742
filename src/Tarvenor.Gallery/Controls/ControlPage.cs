using Tarvenor.Gallery.Kit;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Controls;

/// A page on which one kind of control can be tried out. What happens is written down beside it.
abstract class ControlPage(string title) : KitPage(title)
{
    protected sealed override void Fill(SceneObject page)
    {
        var columns = page.Shares(900, Theme.Pad);
        var (left, right, notes) = (columns.Column().Share(), columns.Column().Share(), columns.Column().Share());
        Fill(left, right, Journal.In(notes));
    }

    protected abstract void Fill(SceneObject left, SceneObject right, Journal journal);
}
