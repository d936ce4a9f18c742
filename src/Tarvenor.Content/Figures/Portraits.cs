using System.Collections.Concurrent;
using SkiaSharp;
using Tarvenor.Content.Drawing;
using Tarvenor.Content.Figures.Bodies;
using Tarvenor.Content.Figures.Rigs;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Content.Figures;

/// <summary>The heads of guardians for their icons, drawn from the meshes of their figures.
/// The build has no graphics card, so this class fills the triangles itself.</summary>
static class Portraits
{
    /// <summary>The look whose horns and jewels are large enough to tell the figures apart, but leave room for the face.</summary>
    const int Look = 2;
    /// <summary>In pixels. A picture is four times as large as an icon, so that its edges become smooth.</summary>
    const int Side = 512;
    const float HeadSide = 0.72f * Side, OutlineWidth = 12;

    static readonly Matrix4x4 s_view = Matrix4x4.CreateRotationY(-0.5f) * Matrix4x4.CreateRotationX(0.12f);
    static readonly Vector3 s_sun = Vector3.Normalize(new(-0.55f, 0.7f, 0.75f));
    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    static readonly ConcurrentDictionary<string, SKImage> s_made = new();

    /// <summary>Draws a guardian's head into a square.</summary>
    /// <param name="size">The length of the square's sides.</param>
    public static void Draw(SKCanvas canvas, string guardian, float size)
    {
        var head = s_made.GetOrAdd(guardian, static id => Make(Array.Find(FiguresCommand.Kinds, kind => kind.Id == id).Make(Look)));
        using var outline = new SKPaint
        {
            ImageFilter = SKImageFilter.CreateDilate(OutlineWidth, OutlineWidth),
            ColorFilter = SKColorFilter.CreateBlendMode(Theme.Night900.ToSkia(), SKBlendMode.SrcIn),
        };
        canvas.Save();
        canvas.Scale(size / Side);
        canvas.DrawImage(head, 0, 0, s_smooth, outline);
        canvas.DrawImage(head, 0, 0, s_smooth);
        canvas.Restore();
    }

    static SKImage Make(Figure figure)
    {
        var mesh = figure.Build();
        var bones = mesh.Uv(0).ToArray();
        float chin = Enumerable.Range(0, mesh.VertexCount).Where(i => BoneOf(i) == Bone.Head).Min(i => mesh.Vertices[i].Y);
        int[] corners = [.. mesh.Triangles(0).ToArray().Chunk(3).Where(triangle => IsOfHead(triangle[0])).SelectMany(triangle => triangle)];
        Vector3[] points = [.. mesh.Vertices.ToArray().Select(point => Vector3.Transform(point, s_view))];
        FitIntoPicture(points, corners);

        var canvas = new Canvas();
        for (int i = 0; i < corners.Length; i += 3)
        {
            var color = Lit(mesh.Colors[corners[i]], Vector3.TransformNormal(mesh.Normals[corners[i]], s_view));
            canvas.Fill(points[corners[i]], points[corners[i + 1]], points[corners[i + 2]], color);
        }
        return canvas.ToImage();

        Bone BoneOf(int vertex) => (Bone)(int)bones[vertex].X;

        // Flames of hair are extra parts, but so are orbs that float below the head.
        bool IsOfHead(int vertex) => BoneOf(vertex) switch
        {
            Bone.Head or Bone.Jaw or Bone.EarL or Bone.EarR => true,
            Bone.Extra => mesh.Vertices[vertex].Y > chin,
            _ => false,
        };
    }

    /// <summary>Moves and scales the points, so that those of the given corners fill the middle of the picture. Its y points down.</summary>
    static void FitIntoPicture(Vector3[] points, int[] corners)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (int corner in corners) (low, high) = (Vector3.Min(low, points[corner]), Vector3.Max(high, points[corner]));
        var middle = (low + high) / 2;
        float scale = HeadSide / Math.Max(high.X - low.X, high.Y - low.Y);
        for (int i = 0; i < points.Length; i++)
            points[i] = new(Side / 2 + (points[i].X - middle.X) * scale, Side / 2 - (points[i].Y - middle.Y) * scale, points[i].Z);
    }

    static SKColor Lit(Color32 paint, Vector3 normal)
    {
        Color color = paint;
        float light = 0.62f + 0.62f * Math.Max(0, Vector3.Dot(normal, s_sun)) + 0.14f * normal.Y;
        return new Color(Maths.Clamp01(color.R * light), Maths.Clamp01(color.G * light), Maths.Clamp01(color.B * light)).ToSkia();
    }

    /// <summary>A picture with a depth for each pixel.</summary>
    sealed class Canvas
    {
        readonly SKColor[] _pixels = new SKColor[Side * Side];
        readonly float[] _depths = [.. Enumerable.Repeat(float.MinValue, Side * Side)];

        public void Fill(Vector3 a, Vector3 b, Vector3 c, SKColor color)
        {
            float area = Cross(a, b, c);
            if (area == 0) return;
            Vector3 low = Vector3.Min(a, Vector3.Min(b, c)), high = Vector3.Max(a, Vector3.Max(b, c));
            for (int y = (int)low.Y; y <= (int)high.Y; y++)
            {
                for (int x = (int)low.X; x <= (int)high.X; x++)
                {
                    Vector3 point = new(x + 0.5f, y + 0.5f, 0);
                    float ofA = Cross(point, b, c) / area, ofB = Cross(a, point, c) / area, ofC = 1 - ofA - ofB;
                    float depth = ofA * a.Z + ofB * b.Z + ofC * c.Z;
                    int i = y * Side + x;
                    if (ofA >= 0 && ofB >= 0 && ofC >= 0 && depth > _depths[i]) (_depths[i], _pixels[i]) = (depth, color);
                }
            }
        }

        public SKImage ToImage()
        {
            using var bitmap = new SKBitmap(Side, Side) { Pixels = _pixels };
            return SKImage.FromBitmap(bitmap);
        }

        /// <summary>Twice the area of a triangle, negative if it is turned the other way round.</summary>
        static float Cross(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
    }
}
