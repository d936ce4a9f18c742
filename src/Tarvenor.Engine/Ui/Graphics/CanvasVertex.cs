using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// A vertex as the graphics card gets it, in the space of its canvas. Alpha stands apart from the colour, so that a fade writes nothing else.
[StructLayout(LayoutKind.Sequential)]
struct CanvasVertex
{
    public Vector3 Position;
    public Color32 Color;
    public Vector2 Uv0;
    public float Alpha;
}

/// What a canvas with extra channels adds to each vertex, in an array of its own.
[StructLayout(LayoutKind.Sequential)]
struct CanvasVertexExtra
{
    public Vector2 Uv1, Uv2, Uv3;
    public Vector3 Normal;
    public Vector4 Tangent;
}
