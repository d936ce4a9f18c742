using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// Gives each overlay its place. An overlay is there as soon as a scene bears its name: "Overlay." and its type.
static class OverlayLoaders
{
    public static UiOverlayStack OverlayStack(this SceneObject screen)
    {
        var layer = screen.Box("Overlays");
        var catcher = layer.Box("Click catcher");
        catcher.Add<EmptyGraphic>();
        catcher.SetActive(false);
        var overlays = new Dictionary<OverlayType, UiSceneLoader>();
        foreach (var type in Enum.GetValues<OverlayType>())
            if (Scenes.Names.Contains($"Overlay.{type}")) overlays[type] = Place(layer.Box($"{type}"), $"Overlay.{type}");
        return layer.Add<UiOverlayStack>(s => (s.m_overlays, s.m_clickCatcher) = (overlays, catcher.Add<ClickCatcher>()));
    }

    static UiSceneLoader Place(SceneObject container, string scene)
    {
        var place = container.Box(scene);
        var canvas = place.Add<Canvas>();
        var raycaster = place.Add<Raycaster>();
        return place.Add<UiSceneLoader>(l => (l.m_sceneName, l.m_screenCanvas, l.m_raycaster, l.m_disableAfterClose) = (scene, canvas, raycaster, true));
    }
}
