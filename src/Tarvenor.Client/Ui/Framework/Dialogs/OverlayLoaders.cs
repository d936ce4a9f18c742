/*
 * Builds the overlay layer: a click catcher, a loader in a box of its own for each overlay type
 * with a scene, and the stack that receives both.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Creates a scene loader for each overlay that has a scene, named "Overlay." and its type.</summary>
static class OverlayLoaders
{
    public static UiOverlayStack OverlayStack(this SceneObject screen)
    {
        var layer = screen.Box("Overlays");
        var catcher = layer.Box("Click catcher");
        catcher.Add<EmptyGraphic>();
        // Starts inactive, so it catches no clicks until something activates it.
        catcher.SetActive(false);
        var overlays = new Dictionary<OverlayType, UiSceneLoader>();
        foreach (var type in Enum.GetValues<OverlayType>())
            if (Scenes.Names.Contains($"Overlay.{type}")) overlays[type] = layer.Box($"{type}").SceneLoader($"Overlay.{type}");
        return layer.Add<UiOverlayStack>(s =>
        {
            s.m_overlays = overlays;
            s.m_clickCatcher = catcher.Add<ClickCatcher>();
        });
    }
}
