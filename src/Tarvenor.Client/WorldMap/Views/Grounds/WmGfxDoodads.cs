namespace Tarvenor.WorldMap.Views;

/// The catalogue of doodads, by the ids that sector files use.
public sealed class WmGfxDoodads(IReadOnlyList<WmDoodadGfxModel> doodads)
{
    /// Null for an id that the catalogue lacks.
    public WmDoodadGfxModel? GetDoodad(int index) => (uint)index < doodads.Count ? doodads[index] : null;
}
