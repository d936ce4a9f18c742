using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Drawing;

/// Compiles what players' machines compile.
public sealed class ShaderTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    /// Each keyword alone and all together: they touch each other little.
    [Fact]
    public void Every_shader_compiles_with_every_keyword()
    {
        TestRig.NeedCard();
        var faults = new List<string>();
        int compiled = 0;
        foreach (string name in ShaderText.AllNames)
        {
            var text = ShaderText.Read(name);
            if (!text.Text.Contains("void main()")) continue;               // only for others to include
            int all = (1 << text.Keywords.Count) - 1;
            foreach (int keywords in Enumerable.Range(0, text.Keywords.Count).Select(i => 1 << i).Append(0).Append(all).Distinct())
                for (int pass = 0; pass < text.Passes; pass++)
                {
                    try
                    {
                        ShaderProgram.Of(Shader.Find(name), pass, keywords);
                        compiled++;
                    }
                    catch (Exception e) when (e is ShaderException or FormatException)
                    {
                        faults.Add($"pass {pass}, keywords {keywords}: {e.Message}");
                    }
                }
        }
        Assert.Empty(faults);
        Assert.True(compiled > 5);
    }
}
