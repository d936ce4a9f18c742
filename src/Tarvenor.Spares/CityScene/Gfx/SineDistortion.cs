namespace Tarvenor.CityScene.Gfx;

/// <summary>Lets the particles of the system on the same object wobble along one direction, each with its own phase and speed.</summary>
public sealed class SineDistortion : Component
{
    [Authored] public float m_degreesPerSec = 90;
    /// <summary>The largest displacement per frame. Displacements add up.</summary>
    [Authored] public float m_amount = 10;
    [Authored] public Vector3 m_direction = Vector3.UnitX;
    [Authored] public float m_speedMin = 0.9f, m_speedMax = 1.1f;
    ParticleSystem m_particleSystem;
    Particle[] m_particles = [];
    float[] m_angleOffsets = [], m_angleScales = [];
    double m_angle;

    protected override void OnWake() => m_particleSystem = Get<ParticleSystem>()!;

    protected override void OnFrame()
    {
        m_angle += m_degreesPerSec * Maths.DegreesToRadians * Time.Delta;
        if (m_particles.Length != m_particleSystem.Max) CreateSlots(m_particleSystem.Max);
        int count = m_particleSystem.Read(m_particles);
        for (int i = 0; i < count; i++)
        {
            double angle = (m_angle + i * Math.Tau / count + m_angleOffsets[i]) * m_angleScales[i];
            m_particles[i].Position += (float)Math.Sin(angle) * m_amount * m_direction;
        }
        m_particleSystem.Write(m_particles, count);
    }

    void CreateSlots(int count)
    {
        m_particles = new Particle[count];
        m_angleOffsets = Array.ConvertAll(m_particles, _ => Rng.Shared.Range(0, MathF.Tau));
        m_angleScales = Array.ConvertAll(m_particles, _ => Rng.Shared.Range(m_speedMin, m_speedMax));
    }
}
