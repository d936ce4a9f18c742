namespace Tarvenor.Engine;

/// <summary>Vertex data for shaders in addition to position, colour and the first texture coordinates.</summary>
[Flags]
public enum VertexChannels
{
    None = 0,
    Uv1 = 1,
    Uv2 = 2,
    Uv3 = 4,
    Normal = 8,
    Tangent = 16,
}
