using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Drawing;

/// <summary>Compiles all shaders with a real OpenGL driver.</summary>
public sealed class ShaderTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    /// <summary>Tests each keyword separately and all of them together, because they hardly interact.</summary>
    [Fact]
    public void Every_shader_compiles_with_every_keyword()
    {
        TestRig.NeedCard();
        int compiled = 0;
        foreach (string name in ShaderText.AllNames)
        {
            var text = ShaderText.Read(name);
            if (!text.Text.Contains("void main()")) continue;               // only included by others
            int all = (1 << text.Keywords.Count) - 1;
            foreach (int keywords in Enumerable.Range(0, text.Keywords.Count).Select(i => 1 << i).Append(0).Append(all).Distinct())
                for (int pass = 0; pass < text.Passes; pass++, compiled++) ShaderProgram.Of(Shader.Find(name), pass, keywords);
        }
        Assert.Empty(_rig.Errors);              // an invalid shader is reported, and draws nothing
        Assert.True(compiled > 5);
    }
}
