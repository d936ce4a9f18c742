/*
 * Registers a resource with its GlGpu. The first Dispose removes it from there and then deletes
 * its OpenGL objects; further calls do nothing, and Maker becomes null.
 */
using Silk.NET.OpenGL;

namespace Tarvenor.Engine;

/// <summary>Base class for resources of an OpenGL context.</summary>
abstract class GlThing : IGpuThing
{
    bool _deleted;

    protected GlThing(GlGpu gpu)
    {
        Gpu = gpu;
        gpu.Things.Add(this);
    }

    public IGpu? Maker => _deleted ? null : Gpu;
    protected GlGpu Gpu { get; }
    protected GL Gl => Gpu.Gl;

    public void Dispose()
    {
        if (_deleted) return;
        _deleted = true;
        Gpu.Forget(this);
        Delete();
    }

    protected abstract void Delete();
}
