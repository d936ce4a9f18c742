using System.Buffers;

namespace Tarvenor.Engine;

/// <summary>The vertices of a canvas in one array, in drawing order, with four vertices per quad. Each graphic has a range with space for up
/// to three additional quads, so that small changes do not move other graphics. Unused vertices are zero, so they have no area.</summary>
sealed class CanvasMesh
{
    /// <summary>The initial sizes for a graphic: an image has one quad, a text has many.</summary>
    const int LEAST_VERTICES = 4, USUAL_VERTICES = 20;

    // Rented from a pool, because allocating memory takes longer than filling it.
    CanvasVertex[] _vertices = [];
    CanvasVertexExtra[] _extras = [];
    int _used;

    /// <summary>Incremented by each packing. Ranges with an older number are invalid.</summary>
    public int Packing { get; private set; } = 1;
    public bool HasExtras { get; private set; }
    public TouchedRanges Touched { get; } = new();
    public CanvasCard Card { get; } = new();

    public ReadOnlySpan<CanvasVertex> Vertices => _vertices.AsSpan(0, _used);
    /// <summary>One entry per vertex, or empty.</summary>
    public ReadOnlySpan<CanvasVertexExtra> Extras => HasExtras ? _extras.AsSpan(0, _used) : default;

    public void AddExtras()
    {
        if (HasExtras) return;
        HasExtras = true;
        _extras = ArrayPool<CanvasVertexExtra>.Shared.Rent(_vertices.Length);
        _extras.AsSpan().Clear();
    }

    /// <summary>Reserves memory for this many graphics, which avoids repeated resizing.</summary>
    public void Reserve(int graphics)
    {
        if (_used + graphics * LEAST_VERTICES > _vertices.Length) Grow(_used + graphics * USUAL_VERTICES);
    }

    /// <summary>Writes the vertices of a graphic to its range. Returns true if it has been given a new range at the end.</summary>
    public bool Write(Graphic graphic, VertexBuilder v, in Matrix4x4 placement)
    {
        int count = VertexWriter.Count(v, out bool quads);
        ref var range = ref graphic.Range;
        bool moved = !range.IsIn(this) || count > range.Room;
        if (moved) range = Take(range, count);
        bool stays = !moved && range.IsStep && range.Step == placement.Translation;
        (range.Step, range.IsStep) = (placement.Translation, IsStep(placement));

        var into = _vertices.AsSpan(range.Start, range.Room);
        VertexWriter.Write(into, v, quads, placement, graphic.Alpha, out var min, out var max);
        into[count..].Clear();
        if (HasExtras) VertexWriter.WriteExtras(_extras.AsSpan(range.Start, range.Room), v, quads);
        Touched.Add(range.Start, range.Room);
        if (count > 0) range.Cover(new(min.X, min.Y), new(max.X, max.Y), grow: stays);
        if (graphic.KeepsArea && range.IsStep) range.Cover(graphic.SceneObject.Rect!.Rect);
        return moved;
    }

    /// <summary>Moves existing vertices. Returns false if they have to be written again. With `pixels` per unit, only whole pixels are possible.</summary>
    public bool Move(ref CanvasRange range, in Matrix4x4 placement, float pixels)
    {
        if (!range.IsIn(this) || !range.IsStep || !IsStep(placement)) return false;
        var way = placement.Translation - range.Step;
        if (pixels > 0 && !(IsWhole(way.X * pixels) && IsWhole(way.Y * pixels))) return false;
        range.Step = placement.Translation;
        range.Min += new Vector2(way.X, way.Y);
        range.Max += new Vector2(way.X, way.Y);
        if (way == Vector3.Zero) return true;
        foreach (ref var vertex in _vertices.AsSpan(range.Start, range.Room)) vertex.Position += way;
        Touched.Add(range.Start, range.Room);
        return true;
    }

    public void WriteAlpha(in CanvasRange range, float alpha)
    {
        if (!range.IsIn(this)) return;
        foreach (ref var vertex in _vertices.AsSpan(range.Start, range.Room)) vertex.Alpha = alpha;
        Touched.Add(range.Start, range.Room);
    }

    public void Blank(in CanvasRange range)
    {
        if (!range.IsIn(this)) return;
        _vertices.AsSpan(range.Start, range.Room).Clear();
        Touched.Add(range.Start, range.Room);
    }

    /// <summary>Sorts the ranges in drawing order, unless they are sorted and not too much memory is unused. Returns true if they have moved.</summary>
    public bool Pack(List<Graphic> order)
    {
        int end = 0, sum = 0;
        bool sorted = true;
        foreach (var graphic in order)
        {
            if (!graphic.Range.IsIn(this)) continue;
            sorted &= graphic.Range.Start >= end;
            end = graphic.Range.Start + graphic.Range.Room;
            sum += graphic.Range.Room;
        }
        if (sorted && _used <= sum * 2 + 1024) return false;

        var vertices = ArrayPool<CanvasVertex>.Shared.Rent(sum);
        var extras = HasExtras ? ArrayPool<CanvasVertexExtra>.Shared.Rent(vertices.Length) : [];
        int at = 0;
        foreach (var graphic in order)
        {
            if (!graphic.Range.IsIn(this)) continue;
            ref var range = ref graphic.Range;
            _vertices.AsSpan(range.Start, range.Room).CopyTo(vertices.AsSpan(at));
            if (HasExtras) _extras.AsSpan(range.Start, range.Room).CopyTo(extras.AsSpan(at));
            range.Start = at;
            range.Packing++;
            at += range.Room;
        }
        Exchange(vertices, extras);
        _used = at;
        Packing++;
        Touched.Clear();
        Touched.Add(0, _used);
        return true;
    }

    /// <summary>Returns the memory to the pool and invalidates all ranges.</summary>
    public void Free()
    {
        Exchange([], []);
        Card.Free();
        _used = 0;
        Packing++;
        Touched.Clear();
    }

    static bool IsWhole(float pixels) => MathF.Abs(pixels - MathF.Round(pixels)) < 0.01f;
    static bool IsStep(in Matrix4x4 placement) => (placement with { Translation = default }).IsIdentity;

    CanvasRange Take(in CanvasRange old, int count)
    {
        Blank(old);
        int room = count <= 8 ? count : (count + 15) & ~15;
        if (_used + room > _vertices.Length) Grow(_used + room);
        _used += room;
        return new() { Mesh = this, Start = _used - room, Room = room, Packing = Packing };
    }

    void Grow(int room)
    {
        var vertices = ArrayPool<CanvasVertex>.Shared.Rent(room);
        Vertices.CopyTo(vertices);
        var extras = HasExtras ? ArrayPool<CanvasVertexExtra>.Shared.Rent(vertices.Length) : [];
        _extras.AsSpan(0, Math.Min(_extras.Length, _used)).CopyTo(extras);
        Exchange(vertices, extras);
    }

    void Exchange(CanvasVertex[] vertices, CanvasVertexExtra[] extras)
    {
        if (_vertices.Length > 0) ArrayPool<CanvasVertex>.Shared.Return(_vertices);
        if (_extras.Length > 0) ArrayPool<CanvasVertexExtra>.Shared.Return(_extras);
        (_vertices, _extras) = (vertices, extras);
    }
}
