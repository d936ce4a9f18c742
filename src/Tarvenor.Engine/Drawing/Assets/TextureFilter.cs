namespace Tarvenor.Engine;

/// <summary>The filtering of a texture: interpolated, or nearest neighbour.</summary>
public enum TextureFilter { Smooth, Hard }
