using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.WorldMap.Selection;

/// <summary>Keeps the city's picker switched off while the world map is shown: both would answer the same taps.</summary>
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
