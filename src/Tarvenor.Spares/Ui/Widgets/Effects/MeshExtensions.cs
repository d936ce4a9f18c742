namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Measures the vertex data of meshes and compares their formats, for batching.</summary>
public static class MeshExtensions
{
    const int POSITIONS = 1, NORMALS = 2, TANGENTS = 4, FIRST_UV = 8, COLORS = 128;

    /// <summary>Returns one bit for each vertex attribute that the mesh has.</summary>
    public static int GetVertexDeclarationBits(this Mesh mesh)
    {
        int bits = POSITIONS | (mesh.Normals.IsEmpty ? 0 : NORMALS) | (mesh.Tangents.IsEmpty ? 0 : TANGENTS) | (mesh.Colors.IsEmpty ? 0 : COLORS);
        for (int channel = 0; channel < Mesh.UvChannels; channel++)
            if (!mesh.Uv(channel).IsEmpty) bits |= FIRST_UV << channel;
        return bits;
    }

    public static int GetAttributesPerVertex(this Mesh mesh) => int.PopCount(mesh.GetVertexDeclarationBits());
    public static int GetTotalVertexAttributeCount(this Mesh mesh) => mesh.VertexCount * mesh.GetAttributesPerVertex();
}
