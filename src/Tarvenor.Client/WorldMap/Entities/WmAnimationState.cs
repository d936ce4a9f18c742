namespace Tarvenor.WorldMap.Entities;

/// <summary>What a figure on the map is doing. The names are those of its animator's states.</summary>
public enum WmAnimationState
{
    Idle = 0,
    Walk = 1,
    Attack = 2,
}
