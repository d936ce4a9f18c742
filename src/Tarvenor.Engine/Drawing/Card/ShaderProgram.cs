namespace Tarvenor.Engine;

/// <summary>A shader that is compiled for one pass and one set of keywords, with the slots of its uniforms.</summary>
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
    /// <summary>The slot of the bone matrices in a skinning shader; otherwise -1.</summary>
    public int BonesSlot { get; }

    /// <summary>Compiles the program on its first use, and again for another GPU context.</summary>
    public static ShaderProgram Of(Material material, int pass = 0) => Of(material.Shader, pass, material.KeywordBits);

    public static ShaderProgram Of(Shader shader, int pass = 0, int keywords = 0)
    {
        int key = keywords << 4 | pass;
        if (!shader.Programs.TryGetValue(key, out var program) || program._program.Maker != Host.Gpu)
            shader.Programs[key] = program = Compile(shader, pass, keywords);
        return program;
    }

    /// <summary>If a driver rejects a shader, its objects are invisible, but the rest of the picture is drawn.</summary>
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

    /// <summary>Makes this the current program and sets all properties of the material. Missing ones use the global value or the shader's default.</summary>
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

    /// <summary>Reverses the front faces, for mirrored objects and pictures.</summary>
    public void Turn(bool turned) =>
        Host.Gpu.State(turned && _state.Cull != Cull.None ? _state with { Cull = _state.Cull == Cull.Back ? Cull.Front : Cull.Back } : _state);

    /// <summary>Returns the slot of a uniform that changes between draws, or -1 if the program does not have it.</summary>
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
