/*
 * Checks who shares a material's values and where a value is looked up. Renderers with the same
 * SharedMaterial see each other's changes, until reading Material gives one of them a copy of its
 * own.
 */
namespace Tarvenor.Engine.Tests.Drawing;

public sealed class MaterialTests : RigTest
{
    static readonly int s_color = Shader.Id("_Color"), s_sweep = Shader.Id("_SweepOnOff");

    [Fact]
    public void Shared_material_shows_on_all_and_a_private_copy_on_one()
    {
        var shared = new Material(Shader.Find("World/Lit"));
        shared.Set(s_color, Color.Grey);
        MeshRenderer a = Make(), b = Make();
        a.SharedMaterial!.Set(s_sweep, 1);
        Assert.Equal(1, b.SharedMaterial!.GetFloat(s_sweep));

        // The first read makes the copy and puts it into SharedMaterial as well; later reads
        // return the same one. It starts with the values set so far, hence the sweep of 1.
        var own = a.Material!;
        own.Set(s_color, Color.White);
        Assert.Same(own, a.Material);
        Assert.Same(own, a.SharedMaterial);
        Assert.Equal(Color.Grey, b.SharedMaterial!.GetColor(s_color));
        Assert.Equal(1, own.GetFloat(s_sweep));

        // the copy is destroyed with its own renderer, not with a clone of it
        var clone = Life.Clone(a);
        Life.DestroyNow(a.SceneObject);
        Rig.Step();
        Assert.False(own.Exists());
        Assert.Same(shared, clone.SharedMaterial);

        MeshRenderer Make() => new SceneObject("Thing").Add<MeshRenderer>(r => r.SharedMaterial = shared);
    }

    [Fact]
    public void Values_come_from_the_material_then_from_all_then_from_the_shader()
    {
        var material = new Material(Shader.Find("World/Lit"));
        Assert.True(material.Has(s_sweep));
        Assert.False(material.Has(Shader.Id("_SplatMap")));
        // Nothing has set this value, so the 3 is the shader's own default. A global value beats
        // such a default, and the material's own value beats both.
        Assert.Equal(3, material.GetFloat(Shader.Id("_SweepSpeed")));
        Shader.SetGlobal(s_color, Color.Grey);
        Assert.Equal(Color.Grey, material.GetColor(s_color));
        material.Set(s_color, Color.Black);
        Assert.Equal(Color.Black, material.GetColor(s_color));
    }
}
