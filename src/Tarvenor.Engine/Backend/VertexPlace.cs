namespace Tarvenor.Engine;

/// <summary>The attribute locations, which are the same in all shaders: "layout(location = 0) in vec3" is the position.
/// Missing attributes read as (0, 0, 0, 1).</summary>
enum VertexPlace
{
    Position = 0,
    Normal = 1,
    Tangent = 2,
    Color = 3,
    Uv0 = 4,
    Uv1 = 5,
    Uv2 = 6,
    Uv3 = 7,
    BoneWeights = 8,
    Bones = 9,
    /// <summary>An alpha value that can change independently of the colour.</summary>
    Alpha = 10,
    /// <summary>Per instance.</summary>
    InstanceColor = 11,
    /// <summary>Per instance. Takes the locations 12 to 15.</summary>
    InstanceMatrix = 12,
}
