namespace Tarvenor.Engine;

/// What a face is made of, in quarters: it travels in the alpha of the vertex colours and tells the one lit shader how light meets the face.
public enum Surface
{
    Plain,
    Metal,
    /// Dark by day, glows in the evening.
    Lamp,
    /// Takes the colour of the renderer: the owner's on roofs and banners.
    Owned,
    /// Shines by itself and throws no shadow.
    Glow,
}
