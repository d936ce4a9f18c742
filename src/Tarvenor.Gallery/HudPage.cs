/*
 * Fills the sample screen's canvas with a picture of the city that does not take the pointer, and
 * then lets four builders add top bar, task list, floaters and notifications.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Ui.Hud.Banners;

namespace Tarvenor.Gallery;

/// <summary>The HUD of the city without an open dialog.</summary>
[SceneBuilder("Hud.City")]
sealed class HudPage : SampleScreen
{
    protected override void Fill(SceneObject canvas)
    {
        canvas.Add<RawImage>(i => (i.Texture, i.PointerTarget) = (BuiltIn.Load<Texture>("pictures/river_city"), false));
        TopBarBuilder.Build(canvas);
        TaskListBuilder.Build(canvas);
        FloatersBuilder.Build(canvas);
        NotificationBuilder.Build(canvas);
    }
}
