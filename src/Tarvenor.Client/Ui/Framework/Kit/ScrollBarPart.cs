/*
 * Once a frame, compares the scrollbar's size with 1 and shows or hides the track and handle
 * through their alpha, while their objects stay active.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Hides a scrollbar that has nothing to scroll.</summary>
public sealed class ScrollBarPart : Component
{
    protected override void OnLateFrame()
    {
        if (Get<Scrollbar>() is not { } bar || Get<Plate>() is not { } track) return;
        bool scrolls = bar.Size < 1;
        track.PointerTarget = scrolls;
        float alpha = scrolls ? 1 : 0;
        track.Renderer.Alpha = alpha;
        bar.Handle!.Get<Plate>()!.Renderer.Alpha = alpha;
    }
}
