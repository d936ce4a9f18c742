namespace Tarvenor.WorldMap.Views;

/// <summary>The catalogue of doodads, by the ids that sector files use.</summary>
public sealed class WmGfxDoodads(IReadOnlyList<WmDoodadGfxModel> doodads)
{
    /// <summary>Null for an id that the catalogue lacks.</summary>
    public WmDoodadGfxModel? GetDoodad(int index) => (uint)index < doodads.Count ? doodads[index] : null;
}
