using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tarvenor.Engine;

/// The text of a shader, for both stages: VERTEX or FRAGMENT is defined when a stage is compiled, PASS is its number, and so is each keyword
/// that is on. Lines of the form "#pragma word values" say how it is drawn:
/// keywords A B · passes 2 · queue 3000 · blend alpha|add|premultiplied · cull off|front · write off · test off.
sealed partial class ShaderText
{
    ShaderText(string name, string own, string full)
    {
        Name = name;
        Text = full;
        foreach (Match line in Pragma().Matches(own)) Take(line.Groups[1].Value, line.Groups[2].Value.Trim());
        Properties = [.. Uniform().Matches(own).Select(Property)];
    }

    public string Name { get; }
    /// With everything that it includes, without "#version".
    public string Text { get; }
    /// What stands in the shader's own text. Included texts hold what the engine or the whole program sets.
    public IReadOnlyList<ShaderProperty> Properties { get; }
    public IReadOnlyList<string> Keywords { get; private set; } = [];
    public int Passes { get; private set; } = 1;
    public int Queue { get; private set; } = 2000;

    public static IEnumerable<string> AllNames => typeof(ShaderText).Assembly.GetManifestResourceNames().Where(n => n.EndsWith(".glsl")).Select(n => n[..^5]);

    public static ShaderText Read(string name)
    {
        string own = Load(name);
        return new(name, own, Include().Replace(own, m => Load(m.Groups[1].Value)));
    }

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
            case "passes": Passes = int.Parse(value, CultureInfo.InvariantCulture); break;
            case "queue": Queue = int.Parse(value, CultureInfo.InvariantCulture); break;
            case "blend" or "cull" or "write" or "test": break;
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
    [GeneratedRegex(@"^[ \t]*uniform[ \t]+(\w+)[ \t]+(_\w+)[ \t]*(?:=[ \t]*(?:\w+\()?([^;)]*)\)?)?;", RegexOptions.Multiline)]
    private static partial Regex Uniform();
    [GeneratedRegex(@"-?\d+(?:\.\d+)?|-?\.\d+")]
    private static partial Regex Number();
}
