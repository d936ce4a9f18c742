using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tarvenor.Engine;

/// <summary>The source of a shader, for both stages. The compiler defines VERTEX or FRAGMENT, PASS with the number of the pass, and each enabled
/// keyword. Lines with "#pragma word values" set the rendering state:
/// keywords A B · tags A B · passes 2 · queue 3000 · blend alpha|premultiplied|add|multiply · cull none|front · depth test|none.</summary>
sealed partial class ShaderText
{
    ShaderText(string name, string own, string full)
    {
        Name = name;
        Text = full;
        foreach (Match line in Pragma().Matches(own)) Take(line.Groups[1].Value, line.Groups[2].Value.Trim());
        Properties = [.. Uniform().Matches(own).Select(Property).Where(p => p.Name[0] == '_')];
        Uniforms = Uniform().Matches(full).Select(Property).ToDictionary(p => p.Name);
    }

    public string Name { get; }
    /// <summary>The source with all includes, but without "#version".</summary>
    public string Text { get; }
    /// <summary>The properties that materials can set: those whose names begin with "_" in the shader's own source.</summary>
    public IReadOnlyList<ShaderProperty> Properties { get; }
    /// <summary>All uniforms, including those of included files, which the engine or the global properties set.</summary>
    public IReadOnlyDictionary<string, ShaderProperty> Uniforms { get; }
    public IReadOnlyList<string> Keywords { get; private set; } = [];
    /// <summary>Names by which a camera selects the objects that it draws with a replacement shader.</summary>
    public string[] Tags { get; private set; } = [];
    public int Passes { get; private set; } = 1;
    public int Queue { get; private set; } = 2000;
    public DrawState State { get; private set; } = new(Blend.None);

    public static IEnumerable<string> AllNames => typeof(ShaderText).Assembly.GetManifestResourceNames().Where(n => n.EndsWith(".glsl")).Select(n => n[..^5]);

    public static ShaderText Read(string name)
    {
        string own = Load(name);
        return new(name, own, WithIncludes(own));
    }

    /// <summary>Returns the complete source of one stage.</summary>
    public string Stage(string stage, int pass, int keywords)
    {
        var text = new StringBuilder($"#version 330 core\n#define {stage}\n#define PASS {pass}\n");
        for (int i = 0; i < Keywords.Count; i++)
            if ((keywords & 1 << i) != 0) text.Append($"#define {Keywords[i]}\n");
        return text.Append("#line 1\n").Append(Pragma().Replace(Text, "")).ToString();
    }

    static string WithIncludes(string text) => Include().Replace(text, m => WithIncludes(Load(m.Groups[1].Value)));

    static string Load(string name)
    {
        using var stream = typeof(ShaderText).Assembly.GetManifestResourceStream(name + ".glsl") ?? throw new KeyNotFoundException($"no shader \"{name}\"");
        using var reader = new StreamReader(stream, Encoding.UTF8);
        return reader.ReadToEnd();
    }

    void Take(string word, string value)
    {
        switch (word)
        {
            case "keywords": Keywords = value.Split(' ', StringSplitOptions.RemoveEmptyEntries); break;
            case "tags": Tags = value.Split(' ', StringSplitOptions.RemoveEmptyEntries); break;
            case "passes": Passes = int.Parse(value, CultureInfo.InvariantCulture); break;
            case "queue": Queue = int.Parse(value, CultureInfo.InvariantCulture); break;
            case "blend": State = State with { Blend = Enum.Parse<Blend>(value, ignoreCase: true) }; break;
            case "cull": State = State with { Cull = Enum.Parse<Cull>(value, ignoreCase: true) }; break;
            case "depth": State = State with { Depth = Enum.Parse<DepthUse>(value, ignoreCase: true) }; break;
            default: throw new FormatException($"{Name}: unknown #pragma {word}");
        }
    }

    static ShaderProperty Property(Match m)
    {
        string name = m.Groups[2].Value;
        float[] numbers = [.. Number().Matches(m.Groups[3].Value).Select(n => float.Parse(n.Value, CultureInfo.InvariantCulture))];
        Value value = numbers.Length switch
        {
            0 => m.Groups[1].Value == "sampler2D" ? Texture.White : 0f,
            1 => numbers[0],
            _ => new Vector4(numbers[0], numbers[1], numbers.ElementAtOrDefault(2), numbers.ElementAtOrDefault(3)),
        };
        return new(Shader.Id(name), name, m.Groups[1].Value, value);
    }

    [GeneratedRegex("""^[ \t]*#include[ \t]+"([^"]+)".*$""", RegexOptions.Multiline)]
    private static partial Regex Include();
    [GeneratedRegex(@"^[ \t]*#pragma[ \t]+(\w+)[ \t]+([^\r\n]*)", RegexOptions.Multiline)]
    private static partial Regex Pragma();
    [GeneratedRegex(@"^[ \t]*uniform[ \t]+(\w+)[ \t]+(\w+)[ \t]*(?:=[ \t]*(?:\w+\()?([^;)]*)\)?)?;", RegexOptions.Multiline)]
    private static partial Regex Uniform();
    [GeneratedRegex(@"-?\d+(?:\.\d+)?|-?\.\d+")]
    private static partial Regex Number();
}
