namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Builds the nine-slice mesh of a shape. Each vertex takes its colour from its position in the gradient.</summary>
static class PlateMesh
{
    /// <summary>Four cuts for the corners, two for a strip, and the rest for gradient stops.</summary>
    const int MostCuts = 12;

    /// <summary>A cut through the box: its position, its texture coordinate, and its position in the gradient.</summary>
    record struct Cut(float At, float Uv, float Share);

    public static void Add(VertexBuilder v, Rect box, in Layer layer, Sprite sprite, Color tint)
    {
        box = Rect.FromMinMax(box.Min + new Vector2(layer.Inset), box.Max - new Vector2(layer.Inset));
        box = box with { Y = box.Y - layer.Down };
        if (box.Width <= 0 || box.Height <= 0) return;

        float spread = layer.Shape.Spread, border = layer.Shape.Border;
        var uv = sprite.OuterUv;
        if (layer.Shape.Radius == 0) uv = new(uv.Center, Vector2.Zero);     // A plain box has no anti-aliased edge, so it samples the centre of the sprite.
        var picture = sprite.Size / sprite.PixelsPerUnit;
        Span<Cut> xs = stackalloc Cut[MostCuts], ys = stackalloc Cut[MostCuts];
        // Y counts from the top here, as it does for gradients and strips.
        xs = Find(xs, box.Width, spread, border, border / picture.X, layer.Paint.IsAcross ? layer.Paint : null, layer.Keep == Side.Left ? layer.Strip : 0);
        ys = Find(ys, box.Height, spread, border, border / picture.Y, layer.Paint.IsAcross ? null : layer.Paint, layer.Keep == Side.Top ? layer.Strip : 0);

        float middleFrom = border / picture.X, middleTo = 1 - middleFrom;
        for (int x = 1; x < xs.Length; x++)
            for (int y = 1; y < ys.Length; y++)
            {
                var (left, right, top, foot) = (xs[x - 1], xs[x], ys[y - 1], ys[y]);
                bool isHole = layer.Shape.Line > 0 && left.Uv >= middleFrom && right.Uv <= middleTo && top.Uv >= middleFrom && foot.Uv <= middleTo;
                if (isHole || right.At <= left.At || foot.At <= top.At) continue;
                AddQuad(v, box, uv, left, right, top, foot, layer.Paint, tint);
            }
    }

    static void AddQuad(VertexBuilder v, Rect box, Rect uv, Cut left, Cut right, Cut top, Cut foot, Paint paint, Color tint)
    {
        v.AddQuads(1, out var positions, out var colors, out var uvs);
        float headY = box.Max.Y - top.At, footY = box.Max.Y - foot.At;
        positions[0] = new(box.X + left.At, footY, 0);
        positions[1] = new(box.X + left.At, headY, 0);
        positions[2] = new(box.X + right.At, headY, 0);
        positions[3] = new(box.X + right.At, footY, 0);
        uvs[0] = uv.Min + uv.Size * new Vector2(left.Uv, 1 - foot.Uv);
        uvs[1] = uv.Min + uv.Size * new Vector2(left.Uv, 1 - top.Uv);
        uvs[2] = uv.Min + uv.Size * new Vector2(right.Uv, 1 - top.Uv);
        uvs[3] = uv.Min + uv.Size * new Vector2(right.Uv, 1 - foot.Uv);
        Color32 before = paint.At(paint.IsAcross ? left.Share : top.Share) * tint, after = paint.At(paint.IsAcross ? right.Share : foot.Share) * tint;
        colors[0] = paint.IsAcross ? before : after;
        colors[1] = before;
        colors[2] = paint.IsAcross ? after : before;
        colors[3] = after;
    }

    /// <summary>All cuts along one axis, in order.</summary>
    /// <param name="cornerUv">The size of a corner in texture coordinates.</param>
    /// <param name="paint">The gradient, if it runs along this axis.</param>
    /// <param name="strip">The width of the visible strip, if only a strip is drawn.</param>
    static Span<Cut> Find(Span<Cut> cuts, float length, float spread, float border, float cornerUv, Paint? paint, float strip)
    {
        float corner = MathF.Min(border, length / 2 + spread), shown = strip > 0 ? MathF.Min(strip, length) : length;
        Span<Cut> slices = [new(-spread, 0, 0), new(corner - spread, cornerUv, 0), new(length + spread - corner, 1 - cornerUv, 0), new(length + spread, 1, 0)];
        int count = 0;
        foreach (var slice in slices)
            if (strip <= 0 || slice.At < shown) cuts[count++] = slice;
        if (strip > 0) cuts[count++] = Between(slices, shown);
        if (paint != null)
            foreach (var (at, _) in paint.Stops)
                if (at is > 0 and < 1) cuts[count++] = Between(slices, at * shown);
        cuts = cuts[..count];
        cuts.Sort(static (a, b) => a.At.CompareTo(b.At));
        foreach (ref var cut in cuts) cut.Share = Maths.Clamp01(cut.At / shown);
        return cuts;
    }

    static Cut Between(ReadOnlySpan<Cut> slices, float at)
    {
        int i = 1;
        while (i < slices.Length - 1 && slices[i].At < at) i++;
        var (a, b) = (slices[i - 1], slices[i]);
        return new(at, b.At > a.At ? a.Uv + (b.Uv - a.Uv) * (at - a.At) / (b.At - a.At) : b.Uv, 0);
    }
}
