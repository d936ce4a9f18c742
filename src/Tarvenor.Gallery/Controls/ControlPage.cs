using Tarvenor.Gallery.Kit;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Controls;

/// <summary>A page with one kind of control and a log of its events.</summary>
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
