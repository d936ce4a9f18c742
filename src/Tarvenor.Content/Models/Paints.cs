/*
 * Holds the palette that the models share, so that the same material looks alike wherever it
 * occurs.
 */
namespace Tarvenor.Content.Models;

/// <summary>The paints for the models of the world.</summary>
static class Paints
{
    /// <summary>
    /// The second argument selects a surface other than the default, such as metal, lamp or glow.
    /// Changing a value recolours every model that uses it: Grass and DeepGrass, for example,
    /// appear both on the terraces and on the land outside. A model that needs a variant derives it
    /// with Mixed, Shaded or a with expression and leaves the shared paint as it is.
    /// </summary>
    public static readonly Paint
        Gold = Paint.Hex("#E08E1C", Surface.Metal), Bronze = Paint.Hex("#B9743A", Surface.Metal), Iron = Paint.Hex("#59606E", Surface.Metal),
        Window = Paint.Hex("#FFB35A", Surface.Lamp), Flame = Paint.Hex("#FFA53A", Surface.Glow),
        Ember = Paint.Hex("#FF8A3A", Surface.Glow), Dark = Paint.Hex("#3B2A30"),
        Wood = Paint.Hex("#8A5A34"), Plank = Paint.Hex("#B98450"), Crate = Paint.Hex("#C89A5E"), Thatch = Paint.Hex("#E0B45A"), Clay = Paint.Hex("#D27A4A"),
        Leaf = Paint.Hex("#6FAE3E"), DeepLeaf = Paint.Hex("#3F8A4A"), Hedge = Paint.Hex("#4E8F43"), Water = Paint.Hex("#35C4C0"),
        White = Paint.Hex("#FFF6E4"), Red = Paint.Hex("#D2483E"), Blue = Paint.Hex("#2F6FD0"), Teal = Paint.Hex("#17A79E"), Green = Paint.Hex("#3F9E52"),
        Purple = Paint.Hex("#8350C4"), Yellow = Paint.Hex("#F2B632"), Orange = Paint.Hex("#F08A3C"), Blossom = Paint.Hex("#F2678A"),
        Linen = Paint.Hex("#FFF3DC"), Cloth = Paint.Hex("#E2574C"),
        Paving = Paint.Hex("#F0D6A4"), OldPaving = Paint.Hex("#D9B27A"), Sandstone = Paint.Hex("#E9C084"),
        DeepStone = Paint.Hex("#BC8650"), Coping = Paint.Hex("#FBE4B4"),
        Sand = Paint.Hex("#E8C283"), Grass = Paint.Hex("#8FB158"), DeepGrass = Paint.Hex("#5C8F4C");
}
