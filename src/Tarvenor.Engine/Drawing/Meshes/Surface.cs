namespace Tarvenor.Engine;

/// The surface type of a face. It is stored in the alpha channel of the vertex colours and selects the lighting in the shared shader.
public enum Surface
{
    Plain,
    Metal,
    /// Dark during the day, and self-luminous in the evening.
    Lamp,
    /// Multiplied with the renderer's tint, which is the owner's colour on roofs and banners.
    Owned,
    /// Self-luminous, without a shadow.
    Glow,
}
