namespace Tarvenor.Engine;

/// <summary>A shader that replaces the materials' own shaders for one camera. It receives the materials' properties.</summary>
sealed class ShaderReplacement(Shader shader, string tag)
{
    readonly int _skinned = shader.BitsOf(["SKINNED"]);

    /// <summary>Backdrops are skipped, because only their own shaders can position them.</summary>
    public bool Draws(Mesh mesh, Material material) => mesh != Meshes.Backdrop && (tag == "" || material.Shader.Text.Tags.Contains(tag));

    public ShaderProgram Program(bool skinned) => ShaderProgram.Of(shader, keywords: skinned ? _skinned : 0);
}
