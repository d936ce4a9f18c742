namespace Tarvenor.Engine;

/// <summary>The appearance of particles during their lifetime. Systems with the same material and sorting order are drawn in one call.</summary>
public sealed partial class ParticleSystem
{
    static readonly Curve s_comesAndGoes = new(new(0, 0), new(0.15f, 1), new(1, 0));

    Bounds _bounds;

    [field: Authored] public Color StartColor { get; set; } = Color.White;
    /// <summary>Null if the colour does not change.</summary>
    [field: Authored] public Color? EndColor { get; set; }
    /// <summary>Relative to the lifetime, from 0 to 1.</summary>
    [field: Authored] public Curve SizeOverLife { get; set; } = Curve.Constant(1);
    [field: Authored] public Curve OpacityOverLife { get; set; } = s_comesAndGoes;

    public override Bounds Bounds => Count > 0 ? _bounds : new(Transform.Position, default);

    internal override void AddTo(DrawList list, Vector3 eye)
    {
        if (Count == 0 || SharedMaterial is not { } material) return;
        // all particles use the same distance, so that systems are not mixed and keep their order
        ulong key = DrawKey.Of(material, Meshes.Square, 0, SortingOrder, Vector3.Distance(eye, _bounds.Center));
        for (int i = 0; i < Count; i++)
        {
            ref readonly var p = ref _particles[i];
            float t = p.Age / p.Lifetime, size = p.Size * SizeOverLife.Evaluate(t);
            var color = EndColor is { } end ? Color.Lerp(StartColor, end, t) : StartColor;
            var (sin, cos) = MathF.SinCos(p.Angle);
            var place = new Matrix4x4(cos * size, sin * size, 0, 0, -sin * size, cos * size, 0, 0, 0, 0, size, 0, p.Position.X, p.Position.Y, p.Position.Z, 1);
            list.Add(Meshes.Square, 0, material, new(color with { A = color.A * Maths.Clamp01(OpacityOverLife.Evaluate(t)) }, place), key + (uint)i);
        }
    }

    internal override void AddShadowTo(DrawList list) { }

    internal void Advance(float seconds)
    {
        if (IsAlive) Simulate(seconds);
        else _was = Transform.Position;
    }

    void Measure()
    {
        if (Count == 0) return;
        Vector3 min = _particles[0].Position, max = min;
        float largest = 0;
        foreach (ref readonly var p in _particles.AsSpan(0, Count))
        {
            min = Vector3.Min(min, p.Position);
            max = Vector3.Max(max, p.Position);
            largest = Math.Max(largest, p.Size);
        }
        _bounds = Bounds.FromMinMax(min - new Vector3(largest), max + new Vector3(largest));
    }
}
