namespace Tarvenor.WorldMap.Entities;

/// <summary>One figure in the column of a march. Values that are set while its model is loading are applied when it arrives.</summary>
public interface IMarchTroopUnit
{
    bool Enabled { get; set; }
    Vector3 Position { get; set; }
    /// <summary>The heading on the ground plane.</summary>
    Vector2 LookAt { set; }
    WmAnimationState AnimationState { get; set; }
    /// <summary>In tiles a second. The walking clip plays so fast that the feet do not slide.</summary>
    float GroundSpeed { set; }

    void Release(IPoolMgr poolMgr);
}
