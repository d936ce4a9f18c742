/*
 * Keeps the colours that Land, House and Pier share, so changing one recolours each mesh built
 * with it; Trim, for instance, serves roofs, columns and steps.
 */
namespace Tarvenor.Gallery.Island;

/// <summary>What the island is painted with.</summary>
static class Paints
{
    /// <summary>
    /// A second argument picks a surface, as for Gold, Window and Flame; the others take
    /// Paint.Hex's default.
    /// </summary>
    public static readonly Paint
        Sand = Paint.Hex("#E9CB90"), WetSand = Paint.Hex("#B9935C"), Grass = Paint.Hex("#8FB158"), DarkGrass = Paint.Hex("#5C8F4C"),
        Stone = Paint.Hex("#F0D6A4"), OldStone = Paint.Hex("#D9B27A"), Rock = Paint.Hex("#C59A69"),
        Wall = Paint.Hex("#F4E6CB"), Foot = Paint.Hex("#CDA67C"), Trim = Paint.Hex("#FFF3DC"), Band = Paint.Hex("#17A79E"),
        Gold = Paint.Hex("#E08E1C", Surface.Metal), Window = Paint.Hex("#FFB35A", Surface.Lamp), Flame = Paint.Hex("#FFA53A", Surface.Glow),
        Wood = Paint.Hex("#8A5A34"), Plank = Paint.Hex("#B98450"), Bark = Paint.Hex("#A8794C"),
        Dune = Paint.Hex("#EACB8C"), FarDune = Paint.Hex("#C59A74"), Haze = Paint.Hex("#8F86AE");
}
