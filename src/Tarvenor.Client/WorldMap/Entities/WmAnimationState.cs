namespace Tarvenor.WorldMap.Entities;

/// What a figure on the map is doing. The names are those of its animator's states.
public enum WmAnimationState
{
    Idle = 0,
    Walk = 1,
    Attack = 2,
}
