namespace Tarvenor.Engine;

/// What the quads of a graphic are drawn with. Neighbours with the same look go out in one draw.
readonly record struct Look(Material Material, Texture? Texture);
