using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.WorldMap.Selection;

/// Keeps the city's picker switched off while the world map is shown: both would answer the same taps.
public sealed class WmSceneLoader : UiBehaviour
{
    protected override void OnEnabled() => SetScenePicker(isWorldMap: true);
    protected override void OnDisabled() => SetScenePicker(isWorldMap: false);

    static void SetScenePicker(bool isWorldMap)
    {
        if (!UiManager.InstanceExists || UiManager.SceneImage.OrNone() is not { } image) return;
        image.Get<UiScenePicker>()?.Enabled = !isWorldMap;
        image.Get<UiScenePickerMediator>()?.Enabled = !isWorldMap;
    }
}
