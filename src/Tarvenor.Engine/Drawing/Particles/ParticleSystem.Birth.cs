namespace Tarvenor.Engine;

/// What is said about particles before they are born. Lengths and speeds grow with the object's scale.
public sealed partial class ParticleSystem
{
    /// Numbers of their own: what looks nice must not change what happens in the game.
    static Rng s_rng = new(1);

    float _scale = 1;

    static ParticleSystem() => Statics.OnReset(() => s_rng = new(1));

    [field: Authored] public bool PlayOnWake { get; set; } = true;
    /// Begins again after each round.
    [field: Authored] public bool Loop { get; set; } = true;
    /// Seconds of one round.
    [field: Authored] public float MainDuration { get; set; } = 5;
    /// A second.
    [field: Authored] public float RateOverTime { get; set; }
    /// At once, when a round begins.
    [field: Authored] public int Burst { get; set; }
    /// Never more than this at the same time.
    [field: Authored] public int Max { get; set; } = 100;

    /// Half the size of the box in which they are born.
    [field: Authored] public Vector3 Extent { get; set; }
    /// Where they fly, seen from the object.
    [field: Authored] public Vector3 Direction { get; set; } = Vector3.UnitY;
    /// 0 flies straight, 1 to all sides.
    [field: Authored] public float Spread { get; set; }
    /// On a canvas they never leave its plane.
    [field: Authored] public bool Flat { get; set; }

    /// Each from the least to the most: X to Y.
    [field: Authored] public Vector2 Lifetime { get; set; } = Vector2.One;
    [field: Authored] public Vector2 Speed { get; set; } = Vector2.One;
    [field: Authored] public Vector2 Size { get; set; } = Vector2.One;
    /// Degrees a second, to both sides.
    [field: Authored] public float Spin { get; set; }

    /// Weight, lift and wind together, in the world's directions.
    [field: Authored] public Vector3 Pull { get; set; }
    /// Share of the speed that is lost in a second.
    [field: Authored] public float Drag { get; set; }

    Particle Make()
    {
        _scale = Transform.WorldScale.Y;
        var straight = Vector3.Normalize(Vector3.Transform(Direction, Transform.Rotation));
        var way = Vector3.Normalize(Vector3.Lerp(straight, AnySide(), Spread) + new Vector3(0, 1e-5f, 0));
        var place = Vector3.Transform(new Vector3(s_rng.Range(-1f, 1), s_rng.Range(-1f, 1), s_rng.Range(-1f, 1)) * Extent * _scale, Transform.Rotation);
        return new()
        {
            // those of one frame lie along the way that the object has come
            Position = Vector3.Lerp(_was, Transform.Position, s_rng.Next()) + place,
            Velocity = way * Within(Speed) * _scale,
            Lifetime = Math.Max(Within(Lifetime), 0.01f),
            Size = Within(Size) * _scale,
            Angle = Spin == 0 ? 0 : s_rng.Range(0, MathF.Tau),
            Spin = s_rng.Range(-1f, 1) * Spin * MathF.PI / 180,
        };
    }

    Vector3 AnySide()
    {
        float up = Flat ? 0 : s_rng.Range(-1f, 1), turn = s_rng.Range(0, MathF.Tau), out_ = MathF.Sqrt(1 - up * up);
        return Flat ? new(MathF.Cos(turn), MathF.Sin(turn), 0) : new(out_ * MathF.Cos(turn), up, out_ * MathF.Sin(turn));
    }

    static float Within(Vector2 range) => s_rng.Range(range.X, range.Y);
}
