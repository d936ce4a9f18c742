/*
 * Keeps a GPU mesh in step with a CanvasMesh. Renew makes a new mesh if the GPU or the need for
 * extras has changed, sends either the whole canvas or its touched ranges, and then clears these,
 * so that a change is not sent again next time. Four vertices form a quad, and the array of quad
 * indices is shared by all cards.
 */
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The GPU's copy of a canvas's vertices. Only changed ranges are uploaded.</summary>
sealed class CanvasCard
{
    /// <summary>If more than 1/SHARE of the vertices has changed, all are uploaded, so that the driver does not have to wait for the last frame.</summary>
    const int SHARE = 4;

    static readonly VertexLayout
        s_layout = new(new(VertexPlace.Position, VertexKind.Float3), new(VertexPlace.Color, VertexKind.Color),
            new(VertexPlace.Uv0, VertexKind.Float2), new(VertexPlace.Alpha, VertexKind.Float1)),
        s_extras = new(new(VertexPlace.Uv1, VertexKind.Float2), new(VertexPlace.Uv2, VertexKind.Float2), new(VertexPlace.Uv3, VertexKind.Float2),
            new(VertexPlace.Normal, VertexKind.Float3), new(VertexPlace.Tangent, VertexKind.Float4));

    static int[] s_quads = [];

    IGpuMesh? _mesh;
    bool _hasExtras;
    int _vertices, _quads;

    /// <summary>Updates the GPU's copy.</summary>
    public IGpuMesh Renew(CanvasMesh canvas)
    {
        if (_mesh?.Maker != Host.Gpu || _hasExtras != canvas.HasExtras)
        {
            // Free also sets the counts to zero, so that the new mesh gets its vertices and
            // indices in full.
            Free();
            _mesh = Host.Gpu.CreateMesh(s_layout, extras: canvas.HasExtras ? s_extras : null);
            _hasExtras = canvas.HasExtras;
        }
        var touched = canvas.Touched;
        int sum = 0;
        foreach (var (start, end) in touched.Ranges) sum += end - start;
        // Of 400 vertices, 100 touched ones are sent by range, but 101 cause a full upload. A
        // canvas that has outgrown the last full upload needs one too.
        if (canvas.Vertices.Length > _vertices || sum > canvas.Vertices.Length / SHARE) SendAll(canvas);
        else
            foreach (var (start, end) in touched.Ranges) Send(canvas, start, Math.Min(end, canvas.Vertices.Length));
        touched.Clear();
        return _mesh;
    }

    public void Free()
    {
        CardThing.Free(ref _mesh);
        _vertices = _quads = 0;
    }

    void SendAll(CanvasMesh canvas)
    {
        _vertices = canvas.Vertices.Length;
        _mesh!.SetVertices(MemoryMarshal.AsBytes(canvas.Vertices));
        if (_hasExtras) _mesh.SetExtras(MemoryMarshal.AsBytes(canvas.Extras));
        if (_vertices / 4 <= _quads) return;
        // Rounding up saves index uploads while a canvas grows: 100 vertices are 25 quads, which
        // gives indices for 32 quads, or 192 numbers.
        _quads = (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)_vertices / 4);
        if (s_quads.Length < _quads * 6) Quads.WriteIndices(s_quads = new int[_quads * 6], 0);
        _mesh.SetIndices(s_quads.AsSpan(0, _quads * 6));
    }

    void Send(CanvasMesh canvas, int start, int end)
    {
        // A range behind the end of a canvas that has shrunk is empty once its end is clamped.
        if (start >= end) return;
        _mesh!.UpdateVertices(start * s_layout.Bytes, MemoryMarshal.AsBytes(canvas.Vertices[start..end]));
        if (_hasExtras) _mesh.UpdateExtras(start * s_extras.Bytes, MemoryMarshal.AsBytes(canvas.Extras[start..end]));
    }
}
