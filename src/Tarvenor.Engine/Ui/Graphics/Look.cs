namespace Tarvenor.Engine;

/// The material and texture of a graphic. Consecutive graphics with the same look are drawn together.
readonly record struct Look(Material Material, Texture? Texture);
