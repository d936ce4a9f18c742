namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Hides a scrollbar that has nothing to scroll.</summary>
public sealed class ScrollBarPart : Component
{
    protected override void OnLateFrame()
    {
        if (Get<Scrollbar>() is not { } bar || Get<Plate>() is not { } track) return;
        float alpha = bar.Size < 1 ? 1 : 0;
        track.Renderer.Alpha = alpha;
        bar.Handle!.Get<Plate>()!.Renderer.Alpha = alpha;
    }
}
