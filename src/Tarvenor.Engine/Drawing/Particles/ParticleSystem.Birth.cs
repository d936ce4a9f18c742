namespace Tarvenor.Engine;

/// <summary>The settings for new particles. Lengths and speeds are scaled with the object.</summary>
public sealed partial class ParticleSystem
{
    /// <summary>A separate random number generator, so that visual effects do not change the game's random numbers.</summary>
    static Rng s_rng = new(1);

    float _scale = 1;

    static ParticleSystem() => Statics.OnReset(() => s_rng = new(1));

    [field: Authored] public bool PlayOnWake { get; set; } = true;
    /// <summary>Restarts after each duration.</summary>
    [field: Authored] public bool Loop { get; set; } = true;
    /// <summary>The duration of one cycle in seconds.</summary>
    [field: Authored] public float MainDuration { get; set; } = 5;
    /// <summary>Particles per second.</summary>
    [field: Authored] public float RateOverTime { get; set; }
    /// <summary>The number of particles at the beginning of each cycle.</summary>
    [field: Authored] public int Burst { get; set; }
    /// <summary>The maximum number of particles at the same time.</summary>
    [field: Authored] public int Max { get; set; } = 100;

    /// <summary>Half the size of the box in which particles are created.</summary>
    [field: Authored] public Vector3 Extent { get; set; }
    /// <summary>The direction of movement in the object's space.</summary>
    [field: Authored] public Vector3 Direction { get; set; } = Vector3.UnitY;
    /// <summary>0 moves all particles in the same direction, 1 in all directions.</summary>
    [field: Authored] public float Spread { get; set; }
    /// <summary>Keeps particles in the plane of their canvas.</summary>
    [field: Authored] public bool Flat { get; set; }

    /// <summary>A random value between X and Y, in seconds.</summary>
    [field: Authored] public Vector2 Lifetime { get; set; } = Vector2.One;
    [field: Authored] public Vector2 Speed { get; set; } = Vector2.One;
    [field: Authored] public Vector2 Size { get; set; } = Vector2.One;
    /// <summary>In degrees per second, in a random direction.</summary>
    [field: Authored] public float Spin { get; set; }

    /// <summary>The constant acceleration in world space, for gravity, buoyancy and wind.</summary>
    [field: Authored] public Vector3 Pull { get; set; }
    /// <summary>The fraction of the speed that is lost per second.</summary>
    [field: Authored] public float Drag { get; set; }

    Particle Make()
    {
        _scale = Transform.WorldScale.Y;
        var straight = Vector3.Normalize(Vector3.Transform(Direction, Transform.Rotation));
        var way = Vector3.Normalize(Vector3.Lerp(straight, AnySide(), Spread) + new Vector3(0, 1e-5f, 0));
        var place = Vector3.Transform(new Vector3(s_rng.Range(-1f, 1), s_rng.Range(-1f, 1), s_rng.Range(-1f, 1)) * Extent * _scale, Transform.Rotation);
        return new()
        {
            // distributes a frame's new particles along the path that the object has moved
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
