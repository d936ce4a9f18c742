namespace Tarvenor.Engine;

/// What the graphics driver says of itself.
public sealed record GraphicsFacts(string Name, string Version, int LargestTexture, bool IsSoftware)
{
    public static readonly GraphicsFacts None = new("none", "", 4096, IsSoftware: true);
}
