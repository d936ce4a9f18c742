using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>A vertex in the GPU's format, in canvas space. Alpha is separate from the colour, so that fades change nothing else.</summary>
[StructLayout(LayoutKind.Sequential)]
struct CanvasVertex
{
    public Vector3 Position;
    public Color32 Color;
    public Vector2 Uv0;
    public float Alpha;
}

/// <summary>The additional data of each vertex on a canvas with extra channels, stored in a separate array.</summary>
[StructLayout(LayoutKind.Sequential)]
struct CanvasVertexExtra
{
    public Vector2 Uv1, Uv2, Uv3;
    public Vector3 Normal;
    public Vector4 Tangent;
}
