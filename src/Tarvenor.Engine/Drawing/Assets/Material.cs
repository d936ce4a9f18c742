namespace Tarvenor.Engine;

/// <summary>A shader with values for its properties. Properties that the material does not set use the global value, or else the shader's default.</summary>
public sealed class Material : EngineObject
{
    static readonly int s_mainTexture = Shader.Id("_MainTex");

    readonly Values _values = new();
    readonly List<string> _keywords = [];
    int? _queue;

    public Material(Shader shader)
    {
        Shader = shader;
        Name = shader.Name;
    }

    /// <summary>Creates an independent copy.</summary>
    public Material(Material source) : this(source.Shader)
    {
        Name = source.Name;
        _queue = source._queue;
        source._values.CopyTo(_values);
        _keywords.AddRange(source._keywords);
        KeywordBits = source.KeywordBits;
    }

    public Shader Shader { get; }
    /// <summary>The render queue: 2000 for opaque objects, 3000 for transparent ones, which are sorted from back to front.</summary>
    public int Queue { get => _queue ?? Shader.Queue; set => _queue = value; }
    public Texture? MainTexture { get => GetTexture(s_mainTexture); set => Set(s_mainTexture, value); }

    /// <summary>Returns whether the shader has the property.</summary>
    public bool Has(int id) => Shader.Property(id) != null;

    public void Set(int id, float value) => _values.Set(id, value);
    public void Set(int id, Color value) => _values.Set(id, value);
    public void Set(int id, Vector4 value) => _values.Set(id, value);
    public void Set(int id, in Matrix4x4 value) => _values.Set(id, value);
    public void Set(int id, Texture? value) => _values.Set(id, value);
    /// <summary>Sets the tiling of the texture.</summary>
    public void SetTextureScale(int id, Vector2 scale)
    {
        var old = GetVector(Shader.PlacingOf(id));
        Set(Shader.PlacingOf(id), new Vector4(scale, old.Z, old.W));
    }
    public void SetTextureOffset(int id, Vector2 offset)
    {
        var old = GetVector(Shader.PlacingOf(id));
        Set(Shader.PlacingOf(id), new Vector4(old.X, old.Y, offset.X, offset.Y));
    }

    public float GetFloat(int id) => Get(id).Vector.X;
    public Vector4 GetVector(int id) => Get(id).Vector;
    public Texture? GetTexture(int id) => Get(id).Texture;
    public Color GetColor(int id)
    {
        var v = GetVector(id);
        return new(v.X, v.Y, v.Z, v.W);
    }

    public IReadOnlyList<string> Keywords => _keywords;
    public void Keyword(string name, bool on)
    {
        if (on == _keywords.Contains(name)) return;
        if (on) _keywords.Add(name);
        else _keywords.Remove(name);
        KeywordBits = Shader.BitsOf(_keywords);
    }

    /// <summary>Bit n is set if the shader's n-th keyword is enabled.</summary>
    internal int KeywordBits { get; private set; }

    internal bool TryGet(int id, out Value value) => _values.TryGet(id, out value);

    Value Get(int id) => TryGet(id, out var value) || Shader.TryGetGlobal(id, out value) ? value : Shader.Property(id)?.Default ?? default;
}
