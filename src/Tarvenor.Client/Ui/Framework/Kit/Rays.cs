namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Beams and a glow that spread from the middle and fade towards the edge.</summary>
public sealed class Rays : Graphic
{
    const int Beams = 16;
    /// <summary>Half the width of a beam, as a fraction of the radius.</summary>
    const float Half = 0.1f;
    const float BeamStrength = 0.47f, GlowStrength = 0.51f;

    protected override void Build(VertexBuilder v)
    {
        var (middle, radius) = (Area.Center, Math.Min(Area.Width, Area.Height) / 2);
        var strong = Color.Faded(BeamStrength);
        for (int i = 0; i < Beams; i++)
        {
            float angle = i * MathF.Tau / Beams;
            AddSlice(v, middle, radius, angle - Half, angle + Half, strong);
            AddSlice(v, middle, radius / 2, angle, angle + MathF.Tau / Beams, Color.Faded(GlowStrength));
        }
    }

    void AddSlice(VertexBuilder v, Vector2 middle, float radius, float from, float to, Color color)
    {
        var edge = Color.Faded(0);
        Vector2 first = middle + radius * new Vector2(MathF.Cos(from), MathF.Sin(from)), last = middle + radius * new Vector2(MathF.Cos(to), MathF.Sin(to));
        var tip = new UiVertex(new(middle, 0), color, default);
        v.AddQuad(tip, tip, new(new(last, 0), edge, default), new(new(first, 0), edge, default));
    }
}
