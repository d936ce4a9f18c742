namespace Tarvenor.Engine;

/// What stands beyond the edge of a texture: its last pixels, or the texture again.
public enum TextureWrap { Clamp, Repeat }
