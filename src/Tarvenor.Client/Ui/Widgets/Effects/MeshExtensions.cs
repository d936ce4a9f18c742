namespace Tarvenor.Ui.Widgets.Effects;

/// Tells how heavy a mesh is, and whether two can be put together.
public static class MeshExtensions
{
    const int POSITIONS = 1, NORMALS = 2, TANGENTS = 4, FIRST_UV = 8, COLORS = 128;

    /// One bit for each kind of value that its vertices have.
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
