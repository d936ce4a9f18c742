namespace Tarvenor.Engine;

/// The behaviour outside the texture's edges: clamp to the last pixel, or repeat.
public enum TextureWrap { Clamp, Repeat }
