namespace Tarvenor.Engine;

/// A shader that replaces the materials' own shaders for one camera. It receives the materials' properties.
sealed class ShaderReplacement(Shader shader, string tag)
{
    readonly int _skinned = shader.BitsOf(["SKINNED"]);

    /// Backdrops are skipped, because only their own shaders can position them.
    public bool Draws(Mesh mesh, Material material) => mesh != Meshes.Backdrop && (tag == "" || material.Shader.Text.Tags.Contains(tag));

    public ShaderProgram Program(bool skinned) => ShaderProgram.Of(shader, keywords: skinned ? _skinned : 0);
}
