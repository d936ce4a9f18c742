/*
 * Holds driver facts that compare by value; `Device.Graphics` starts as `None` and resets to it.
 */
namespace Tarvenor.Engine;

/// <summary>Information from the graphics driver.</summary>
public sealed record GraphicsFacts(string Name, string Version, int LargestTexture, bool IsSoftware)
{
    public static readonly GraphicsFacts None = new("none", "", 4096, IsSoftware: true);
}
