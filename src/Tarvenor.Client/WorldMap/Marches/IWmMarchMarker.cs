using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Marches;

/// <summary>The icon that travels in place of a march's figures, as the picker and the automated tasks see it.</summary>
public interface IWmMarchMarker : IWmRunningMarch
{
    SceneObject SceneObject { get; }
    MapDataMarch MarchData { get; }
    /// <summary>False while the icon opens or closes.</summary>
    bool FullyVisible { get; }

    void ShowMarker(Action? onFullyVisible);
    void HideMarker(Action? onFullyInvisible);
}
