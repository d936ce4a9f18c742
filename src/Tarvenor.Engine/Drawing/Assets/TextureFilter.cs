namespace Tarvenor.Engine;

/// The filtering of a texture: interpolated, or nearest neighbour.
public enum TextureFilter { Smooth, Hard }
