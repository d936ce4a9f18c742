using SkiaSharp;
using Tarvenor.Content.Commands;
using Tarvenor.Content.Drawing;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Content.Icons;

/// <summary>Flat white signs, which are tinted where they are used.</summary>
static class SignPictures
{
    const int Size = 64;
    /// <summary>The used part of the 128-unit square of the outlines, centred at (64, 60).</summary>
    const float Left = 20, Top = 16, Used = 88;

    public static List<Picture> Read(Workshop workshop)
    {
        var outlines = File.ReadLines(Path.Combine(workshop.Content, "signs.txt")).Select(line => line.Split('\t')).ToDictionary(c => c[0], c => c[1]);
        foreach (string missing in Enum.GetNames<Sign>().Except(outlines.Keys)) workshop.Fault($"signs.txt has no outline for {missing}");
        return [.. outlines.Select(o => new Picture($"signs/{o.Key}", Size, Size, canvas => Draw(canvas, o.Value), new()))];
    }

    static void Draw(SKCanvas canvas, string outline)
    {
        using var path = Icon.Outline(outline);
        using var white = Ink.Plain(Color.White);
        canvas.Scale(Size / Used);
        canvas.Translate(-Left, -Top);
        canvas.DrawPath(path, white);
    }
}
