using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Views;

/// <summary>One kind of doodad: its meshes, and the ranges within which a sector file may scale and shift it.</summary>
public sealed record WmDoodadGfxModel(Entry[] Meshes)
{
    public bool Water { get; init; }
    public bool Blocking { get; init; }
    /// <summary>Drawn on the terrain's layer.</summary>
    public bool Terrain { get; init; }
    public float MinScale { get; init; } = 1;
    public float MaxScale { get; init; } = 1;
    public float MinOffsetX { get; init; }
    public float MaxOffsetX { get; init; }
    public float MinOffsetZ { get; init; }
    public float MaxOffsetZ { get; init; }
}
