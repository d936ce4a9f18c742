namespace Tarvenor.WorldMap.Entities;

/// One figure in the column of a march. Values that are set while its model is loading are applied when it arrives.
public interface IMarchTroopUnit
{
    bool Enabled { get; set; }
    Vector3 Position { get; set; }
    /// The heading on the ground plane.
    Vector2 LookAt { set; }
    WmAnimationState AnimationState { get; set; }
    /// In tiles a second. The walking clip plays so fast that the feet do not slide.
    float GroundSpeed { set; }

    void Release(IPoolMgr poolMgr);
}
