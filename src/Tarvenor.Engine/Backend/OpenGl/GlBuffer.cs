using Silk.NET.OpenGL;

namespace Tarvenor.Engine;

/// <summary>A GPU buffer that grows as needed and is reused.</summary>
sealed unsafe class GlBuffer : IDisposable
{
    readonly GL _gl;
    readonly BufferTargetARB _kind;
    readonly uint _id;
    int _room;

    /// <summary>The new buffer stays bound.</summary>
    public GlBuffer(GL gl, BufferTargetARB kind)
    {
        _gl = gl;
        _kind = kind;
        _id = gl.GenBuffer();
        _gl.BindBuffer(_kind, _id);
    }

    public void Replace(ReadOnlySpan<byte> data)
    {
        _gl.BindBuffer(_kind, _id);
        if (data.Length > _room) _room = _room == 0 ? data.Length : Math.Max(data.Length, _room + _room / 2);
        // Allocates the buffer again, so that the driver does not have to wait for draws with the old contents (buffer orphaning).
        _gl.BufferData(_kind, (nuint)_room, null, BufferUsageARB.DynamicDraw);
        Put(0, data);
    }

    public void Update(int first, ReadOnlySpan<byte> data)
    {
        if (first < 0 || first + data.Length > _room) throw new ArgumentOutOfRangeException(nameof(first), "outside of what was set");
        _gl.BindBuffer(_kind, _id);
        Put(first, data);
    }

    public void Dispose() => _gl.DeleteBuffer(_id);

    void Put(int first, ReadOnlySpan<byte> data)
    {
        fixed (byte* from = data) _gl.BufferSubData(_kind, first, (nuint)data.Length, from);
    }
}
