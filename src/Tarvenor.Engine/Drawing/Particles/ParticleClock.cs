/*
 * Advances the registered systems in the order of their addition, from one shared list that
 * Statics.OnReset clears.
 */
namespace Tarvenor.Engine;

/// <summary>Updates all particle systems once per frame.</summary>
static class ParticleClock
{
    static readonly List<ParticleSystem> s_on = [];

    static ParticleClock() => Statics.OnReset(s_on.Clear);

    public static void Add(ParticleSystem system) => s_on.Add(system);
    public static void Remove(ParticleSystem system) => s_on.Remove(system);

    public static void Advance()
    {
        // Adding or removing systems during this loop would make the enumeration throw.
        foreach (var system in s_on) system.Advance(Time.Delta);
    }
}
