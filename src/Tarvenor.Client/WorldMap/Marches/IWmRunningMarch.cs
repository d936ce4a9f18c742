namespace Tarvenor.WorldMap.Marches;

/// A march that is drawn on its way over the map.
public interface IWmRunningMarch
{
    /// Where the camera looks while it follows the march.
    Vector3 SnapPoint { get; }
}
