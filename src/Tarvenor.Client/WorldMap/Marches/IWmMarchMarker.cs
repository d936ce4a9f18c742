using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Marches;

/// The icon that travels in place of a march's figures, as the picker and the automated tasks see it.
public interface IWmMarchMarker : IWmRunningMarch
{
    SceneObject SceneObject { get; }
    MapDataMarch MarchData { get; }
    /// False while the icon opens or closes.
    bool FullyVisible { get; }

    void ShowMarker(Action? onFullyVisible);
    void HideMarker(Action? onFullyInvisible);
}
