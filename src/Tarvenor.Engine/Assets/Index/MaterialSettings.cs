namespace Tarvenor.Engine;

/// <summary>The settings of a material, which has no file: its shader, and the properties that differ from the shader's defaults.</summary>
public sealed record MaterialSettings
{
    public string Shader { get; init; } = "";
    public Dictionary<string, float> Floats { get; init; } = [];
    public Dictionary<string, Color> Colors { get; init; } = [];
    public List<string> Keywords { get; init; } = [];

    internal Material Make()
    {
        var material = new Material(Engine.Shader.Find(Shader));
        foreach (var (name, value) in Floats) material.Set(Engine.Shader.Id(name), value);
        foreach (var (name, value) in Colors) material.Set(Engine.Shader.Id(name), value);
        foreach (string keyword in Keywords) material.Keyword(keyword, on: true);
        return material;
    }
}
