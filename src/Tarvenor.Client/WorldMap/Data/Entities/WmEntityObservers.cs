namespace Tarvenor.WorldMap.Data;

/// <summary>Who must react to an entity signal. The signals carry it as an `int`.</summary>
[Flags]
public enum WmEntityObservers
{
    Quadtree = 1,
    Model = 2,
    View = 4,
    ModelView = Model | View,
    All = Quadtree | Model | View,
}
