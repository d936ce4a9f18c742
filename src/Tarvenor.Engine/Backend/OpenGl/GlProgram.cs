/*
 * Compiles and links the two shaders, then lists the active uniforms. A slot is an index into this
 * list, and the names, Places and Units are parallel to it, so they must keep the same order.
 * GlGpu's Set methods take such slots. If compiling or linking fails, the program is disposed and
 * a ShaderException carries the log.
 */
using Silk.NET.OpenGL;

namespace Tarvenor.Engine;

/// <summary>A compiled shader program. Each of its textures has a fixed texture unit.</summary>
sealed class GlProgram : GlThing, IGpuProgram
{
    readonly List<string> _names = [];

    public GlProgram(GlGpu gpu, string name, string vertex, string fragment) : base(gpu)
    {
        Id = Gl.CreateProgram();
        Attach($"{name} (vertex)", ShaderType.VertexShader, vertex);
        Attach($"{name} (fragment)", ShaderType.FragmentShader, fragment);
        Gl.LinkProgram(Id);
        if (Gl.GetProgram(Id, ProgramPropertyARB.LinkStatus) == 0) Fail(name, Gl.GetProgramInfoLog(Id));

        int count = Gl.GetProgram(Id, ProgramPropertyARB.ActiveUniforms);
        (Places, Units) = (new int[count], new int[count]);
        // Gl.Uniform1 below writes to the program in use, so this one has to be in use already.
        gpu.Use(this);
        int unit = 0;
        for (int i = 0; i < count; i++)
        {
            string full = Gl.GetActiveUniform(Id, (uint)i, out _, out UniformType type);
            _names.Add(full.Split('[')[0]);                         // the names of arrays end with "[0]"
            Places[i] = Gl.GetUniformLocation(Id, full);
            // Only samplers use up units. For a matrix, a sampler, a vector and another sampler,
            // Units becomes 0, 0, 0, 1.
            if (type is not (UniformType.Sampler2D or UniformType.Sampler2DShadow)) continue;
            Gl.Uniform1(Places[i], unit);
            Units[i] = unit++;
        }
    }

    public uint Id { get; }
    /// <summary>For each slot, the uniform location, and the texture unit of a texture.</summary>
    public int[] Places { get; }
    public int[] Units { get; }
    public IReadOnlyList<string> Slots => _names;

    /// <summary>
    /// Returns -1 for an unknown name, and also for a uniform that the linker dropped because no
    /// shader uses it.
    /// </summary>
    public int Slot(string name) => _names.IndexOf(name);

    protected override void Delete() => Gl.DeleteProgram(Id);

    void Attach(string name, ShaderType type, string text)
    {
        uint shader = Gl.CreateShader(type);
        Gl.ShaderSource(shader, text);
        Gl.CompileShader(shader);
        // The log is read before the shader is marked for deletion, and reported once it is
        // attached, so disposing the program frees it too.
        string? log = Gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0 ? Gl.GetShaderInfoLog(shader) : null;
        Gl.AttachShader(Id, shader);
        Gl.DeleteShader(shader);                                    // deleted by OpenGL together with the program
        if (log != null) Fail(name, log);
    }

    void Fail(string name, string log)
    {
        Dispose();
        throw new ShaderException(name, log);
    }
}
