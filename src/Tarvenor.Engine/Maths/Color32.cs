using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>An RGBA colour with one byte per component, for vertices and pixels.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Color32(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Color32 White = new(255, 255, 255);

    public static implicit operator Color32(Color c) => new(Part(c.R), Part(c.G), Part(c.B), Part(c.A));
    static byte Part(float value) => (byte)(Maths.Clamp01(value) * 255 + 0.5f);
}
