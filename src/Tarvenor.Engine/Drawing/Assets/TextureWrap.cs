namespace Tarvenor.Engine;

/// <summary>The behaviour outside the texture's edges: clamp to the last pixel, or repeat.</summary>
public enum TextureWrap { Clamp, Repeat }
