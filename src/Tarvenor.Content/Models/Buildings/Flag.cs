using SkiaSharp;

namespace Tarvenor.Content.Models.Buildings;

/// <summary>The flag with a building's level: its pole and cloth, and a texture with all numbers.</summary>
static class Flag
{
    const float POLE = 9, CLOTH_TOP = 8.7f, CLOTH_FOOT = 5.2f, LENGTH = 4.8f;
    const int COLUMNS = 8, NUMBERS_PER_ROW = 5, CELL = 128;

    public static MeshBuilder Pole()
    {
        var b = new MeshBuilder(2);
        b.Lathe(Paints.Wood, 0, 0, 0, 5, (0.24f, 0), (0.16f, POLE));
        b.Lathe(Paints.Gold, 0, POLE, 0, 5, (0.34f, 0), (0, 0.9f));
        return b;
    }

    /// <summary>Attached to the pole in the direction of -z, with its front towards -x.
    /// The number is on the square in the middle, with UVs from 0 to 1.</summary>
    public static Mesh Cloth()
    {
        const float HEIGHT = CLOTH_TOP - CLOTH_FOOT, MARGIN = (LENGTH - HEIGHT) / 2;
        var (points, uvs, corners) = (new List<Vector3>(), new List<Vector2>(), new List<int>());
        for (int i = 0; i <= COLUMNS; i++)
            for (int row = 0; row < 2; row++)
            {
                float along = LENGTH * i / COLUMNS;
                points.Add(new(0, row == 0 ? CLOTH_FOOT : CLOTH_TOP, -along));
                uvs.Add(new((along - MARGIN) / HEIGHT, row));
                if (row == 0 && i < COLUMNS) corners.AddRange([2 * i, 2 * i + 1, 2 * i + 3, 2 * i, 2 * i + 3, 2 * i + 2]);
            }
        var mesh = new Mesh { Name = "flag cloth" };
        mesh.SetVertices(points);
        mesh.SetUv(0, uvs);
        mesh.SetTriangles(corners);
        return mesh;
    }

    /// <summary>The numbers 1 to 25, row by row from the top left: white with a black rim.</summary>
    public static byte[] Numbers(string fontFile)
    {
        using var face = SKTypeface.FromFile(fontFile);
        using var font = new SKFont(face, CELL * 0.76f) { Embolden = true };
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var rim = new SKPaint
        {
            Color = SKColors.Black,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = CELL * 0.12f,
            StrokeJoin = SKStrokeJoin.Round,
        };
        using var surface = SKSurface.Create(new SKImageInfo(NUMBERS_PER_ROW * CELL, NUMBERS_PER_ROW * CELL));
        for (int i = 0; i < NUMBERS_PER_ROW * NUMBERS_PER_ROW; i++)
            foreach (var ink in new[] { rim, paint })
                surface.Canvas.DrawText($"{i + 1}", (i % NUMBERS_PER_ROW + 0.5f) * CELL, (i / NUMBERS_PER_ROW + 0.77f) * CELL, SKTextAlign.Center, font, ink);
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
