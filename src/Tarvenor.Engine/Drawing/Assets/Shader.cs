namespace Tarvenor.Engine;

/// <summary>A GPU program from a source file in Shaders/, and the global shader properties.</summary>
public sealed class Shader : EngineObject
{
    static readonly Dictionary<string, int> s_ids = [];
    static readonly List<string> s_names = [];
    static readonly Dictionary<string, Shader> s_shaders = [];
    static readonly Values s_globals = new();

    readonly Dictionary<int, ShaderProperty> _properties;

    static Shader() => Statics.OnReset(s_globals.Clear);

    Shader(ShaderText text)
    {
        Name = text.Name;
        Text = text;
        _properties = text.Properties.ToDictionary(p => p.Id);
    }

    /// <summary>Returns the shader from Shaders/NAME.glsl.</summary>
    public static Shader Find(string name)
    {
        if (!s_shaders.TryGetValue(name, out var shader)) s_shaders[name] = shader = new(ShaderText.Read(name));
        return shader;
    }

    /// <summary>Returns the id of a property name, which is constant while the program runs.</summary>
    public static int Id(string property)
    {
        lock (s_names)
        {
            if (s_ids.TryGetValue(property, out int id)) return id;
            s_names.Add(property);
            return s_ids[property] = s_names.Count - 1;
        }
    }

    public static void SetGlobal(int id, float value) => s_globals.Set(id, value);
    public static void SetGlobal(int id, Color value) => s_globals.Set(id, value);
    public static void SetGlobal(int id, Vector4 value) => s_globals.Set(id, value);
    public static void SetGlobal(int id, in Matrix4x4 value) => s_globals.Set(id, value);
    public static void SetGlobal(int id, Texture? value) => s_globals.Set(id, value);
    public static float GetGlobalFloat(int id) => GetGlobalVector(id).X;
    public static Vector4 GetGlobalVector(int id) => TryGetGlobal(id, out var value) ? value.Vector : default;

    internal static bool TryGetGlobal(int id, out Value value) => s_globals.TryGet(id, out value);
    /// <summary>Sets a texture that exists only on the GPU.</summary>
    internal static void SetGlobal(int id, IGpuTexture texture) => s_globals.Set(id, new Value(default, texture));

    internal ShaderText Text { get; }
    internal Dictionary<int, ShaderProgram> Programs { get; } = [];
    internal int Queue => Text.Queue;
    internal ShaderProperty? Property(int id) => _properties.GetValueOrDefault(id);

    /// <summary>Returns the property with the scale and offset of a texture, such as "_MainTex_ST".</summary>
    internal static int PlacingOf(int texture) => Id(s_names[texture] + "_ST");

    internal int BitsOf(List<string> keywords)
    {
        int bits = 0;
        for (int i = 0; i < Text.Keywords.Count; i++)
            if (keywords.Contains(Text.Keywords[i])) bits |= 1 << i;
        return bits;
    }
}
