namespace Tarvenor.Engine;

/// A shader compiled for one pass and one choice of keywords, with the way to its values.
sealed class ShaderProgram
{
    enum Kind { Number, Vector, Matrix, Texture }

    readonly record struct Link(int Slot, int Id, Kind Kind, Value Default);

    readonly IGpuProgram _program;
    readonly DrawState _state;
    readonly Link[] _links;

    ShaderProgram(ShaderText text, int pass, int keywords)
    {
        _program = Host.Gpu.CreateProgram(text.Name, text.Stage("VERTEX", pass, keywords), text.Stage("FRAGMENT", pass, keywords));
        _state = text.State;
        var links = new List<Link>();
        for (int slot = 0; slot < _program.Slots.Count; slot++)
            if (text.Uniforms.TryGetValue(_program.Slots[slot], out var p)) links.Add(new(slot, p.Id, KindOf(p.Type), p.Default));
        _links = [.. links];
        BonesSlot = _program.Slot("uBones");
    }

    public DrawState State => _state;
    /// Where a skinning shader takes the matrices of the bones; −1 in all others.
    public int BonesSlot { get; }

    /// Compiled when it is first wanted, and again when the graphics card is another.
    public static ShaderProgram Of(Material material, int pass = 0) => Of(material.Shader, pass, material.KeywordBits);

    public static ShaderProgram Of(Shader shader, int pass = 0, int keywords = 0)
    {
        int key = keywords << 4 | pass;
        if (!shader.Programs.TryGetValue(key, out var program) || program._program.Maker != Host.Gpu)
            shader.Programs[key] = program = Compile(shader, pass, keywords);
        return program;
    }

    /// A driver may refuse what others take. Then what is drawn with it stays unseen, and the rest of the picture stands.
    static ShaderProgram Compile(Shader shader, int pass, int keywords)
    {
        try
        {
            return new(shader.Text, pass, keywords);
        }
        catch (ShaderException e)
        {
            EngineLog.Report(e, shader);
            return new(ShaderText.Read("Unseen"), 0, 0);
        }
    }

    /// Makes it the current program, with all values of the material. Whatever the material does not say is global or the shader's own.
    public void Use(Material material)
    {
        var gpu = Host.Gpu;
        gpu.State(_state);
        gpu.Use(_program);
        foreach (ref readonly var link in _links.AsSpan())
        {
            if (!material.TryGet(link.Id, out var value) && !Shader.TryGetGlobal(link.Id, out value)) value = link.Default;
            switch (link.Kind)
            {
                case Kind.Number: gpu.Set(link.Slot, value.Vector.X); break;
                case Kind.Vector: gpu.Set(link.Slot, value.Vector); break;
                case Kind.Matrix: gpu.Set(link.Slot, in value.Matrix); break;
                case Kind.Texture: gpu.Set(link.Slot, value.Other as IGpuTexture ?? (value.Texture ?? Texture.White).OnCard()); break;
            }
        }
    }

    /// Shows faces from the other side, for things and pictures that are mirrored.
    public void Turn(bool turned) =>
        Host.Gpu.State(turned && _state.Cull != Cull.None ? _state with { Cull = _state.Cull == Cull.Back ? Cull.Front : Cull.Back } : _state);

    /// For values that change from draw to draw; −1 if the program has none of this name.
    public int Slot(int id)
    {
        foreach (ref readonly var link in _links.AsSpan())
            if (link.Id == id) return link.Slot;
        return -1;
    }

    static Kind KindOf(string type) => type switch
    {
        "float" => Kind.Number,
        "vec4" => Kind.Vector,
        "mat4" => Kind.Matrix,
        "sampler2D" or "sampler2DShadow" => Kind.Texture,
        _ => throw new FormatException($"a shader takes a {type}, which nobody can set"),
    };
}
