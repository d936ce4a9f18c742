namespace Tarvenor.WorldMap.Marches;

/// <summary>A march that is drawn on its way over the map.</summary>
public interface IWmRunningMarch
{
    /// <summary>Where the camera looks while it follows the march.</summary>
    Vector3 SnapPoint { get; }
}
