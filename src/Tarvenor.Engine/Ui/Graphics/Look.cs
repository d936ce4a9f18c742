namespace Tarvenor.Engine;

/// <summary>The material and texture of a graphic. Consecutive graphics with the same look are drawn together.</summary>
readonly record struct Look(Material Material, Texture? Texture);
