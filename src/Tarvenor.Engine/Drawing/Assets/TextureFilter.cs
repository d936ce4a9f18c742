namespace Tarvenor.Engine;

/// How a texture looks between its pixels: blended, or as hard squares.
public enum TextureFilter { Smooth, Hard }
