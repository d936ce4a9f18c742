namespace Tarvenor.WorldMap.Entities;

/// One figure in the column of a march. Values that are set while its model is loading are applied when it arrives.
public interface IMarchTroopUnit
{
    bool Enabled { get; set; }
    Vector3 Position { get; set; }
    /// The heading on the ground plane.
    Vector2 LookAt { set; }
    Quaternion Rotation { get; }
    bool FullyLoaded { get; }
    float BoundingSphereRadius { get; }
    /// Relative to the figure's position.
    Vector3 BoundingSpherePosition { get; }
    WmAnimationState AnimationState { get; set; }
}
