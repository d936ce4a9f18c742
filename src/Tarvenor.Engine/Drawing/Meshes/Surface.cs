namespace Tarvenor.Engine;

/// <summary>The surface type of a face. It is stored in the alpha channel of the vertex colours and selects the lighting in the shared shader.</summary>
public enum Surface
{
    Plain,
    Metal,
    /// <summary>Dark during the day, and self-luminous in the evening.</summary>
    Lamp,
    /// <summary>Multiplied with the renderer's tint, which is the owner's colour on roofs and banners.</summary>
    Owned,
    /// <summary>Self-luminous, without a shadow.</summary>
    Glow,
}
