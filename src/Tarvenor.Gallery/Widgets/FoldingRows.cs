using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Three rows that can be folded away.</summary>
sealed class FoldingRows : UiFoldoutList
{
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        BeginRefill();
        for (int i = 0; i < 3; i++) ((SampleRow)AddEntry(i)).Show($"Part {i + 1}");
        EndRefill();
    }
}
