namespace Tarvenor.Engine;

/// A shader that a camera draws with instead of the materials' own. It gets the values of the materials.
sealed class ShaderReplacement(Shader shader, string tag)
{
    readonly int _skinned = shader.BitsOf(["SKINNED"]);

    /// Backdrops are left out, because only their own shaders know how to place them.
    public bool Draws(Mesh mesh, Material material) => mesh != Meshes.Backdrop && (tag == "" || material.Shader.Text.Tags.Contains(tag));

    public ShaderProgram Program(bool skinned) => ShaderProgram.Of(shader, keywords: skinned ? _skinned : 0);
}
