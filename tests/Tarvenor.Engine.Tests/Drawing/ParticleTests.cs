/*
 * Checks how many particles live, where they fly, and what stopping, sleeping and deactivating do
 * to them. Each test sets up a system, moves time on in fixed frames and reads the count or the
 * state. The expected numbers follow from rate, lifetime and frame length, so changing FRAME means
 * calculating the frame counts anew.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Drawing;

public sealed class ParticleTests : RigTest
{
    const float FRAME = 0.05f;

    static ParticleSystem System(Action<ParticleSystem> fill)
    {
        // The object stays inactive while fill runs, so the settings are in place when the system
        // starts.
        var o = Inactive("smoke");
        var system = o.Add(fill);
        o.SetActive(true);
        return system;
    }

    [Fact]
    public void A_fountain_keeps_its_measure_and_runs_dry()
    {
        var system = System(static s =>
        {
            s.RateOverTime = 100;
            s.Lifetime = new(0.5f, 0.5f);
            s.Max = 30;
        });
        Rig.Step(40, FRAME);
        // 100 per second with a life of 0.5 s would keep about 50 alive, so here Max is the limit.
        // Once it is raised, the count settles near 50.
        Assert.Equal(30, system.Count);
        system.Max = 1000;
        Rig.Step(40, FRAME);
        Assert.InRange(system.Count, 44, 51);
        system.Stop();
        Assert.True(system.IsAlive);
        // Stop ends the supply but lets living particles finish. 11 frames are 0.55 s, just longer
        // than a life.
        Rig.Step(11, FRAME);
        Assert.False(system.IsAlive);
    }

    [Fact]
    public void A_burst_flies_out_once_and_falls()
    {
        var system = System(static s =>
        {
            s.Loop = false;
            s.Burst = 20;
            s.MainDuration = 1;
            s.Lifetime = new(2, 2);
            s.Speed = new(3, 3);
            s.Pull = new(0, -10, 0);
        });
        var particles = new Particle[100];
        Rig.Step(10, FRAME);
        Assert.Equal(20, system.Read(particles));
        // After 0.5 s the height is 3 * 0.5 - 10 * 0.25 / 2 = 0.25.
        Assert.All(particles[..20], static p => Assert.Equal(3 * 0.5f - 10 * 0.5f * 0.5f / 2, p.Position.Y, 0.2f));
        Assert.True(system.Bounds.Contains(particles[0].Position));
        // 41 frames in all are 2.05 s, just past the lifetime of 2.
        Rig.Step(31, FRAME);
        Assert.False(system.IsAlive);

        system.Play();
        // Play emits the burst at once, without waiting for a frame.
        Assert.Equal(20, system.Count);
        system.SceneObject.SetActive(false);
        Assert.Equal(0, system.Count);
    }

    [Fact]
    public void Sleep_is_a_pause_and_what_is_started_meanwhile_begins_afterwards()
    {
        var played = System(static s => (s.RateOverTime, s.Lifetime) = (100, new(10, 10)));
        var started = System(static s => s.PlayOnWake = false);
        Rig.Step(4, FRAME);
        int count = played.Count;
        foreach (var system in new[] { played, started }) system.SceneObject.Sleep();
        started.Play();
        Rig.Step(40, FRAME);
        Assert.Equal(count, played.Count);
        foreach (var system in new[] { played, started }) system.SceneObject.Wake();
        Assert.True(played.IsPlaying && started.IsPlaying);
        played.SceneObject.Sleep();
        // Unlike sleep, deactivating clears the particles, even in an object that is asleep.
        played.SceneObject.SetActive(false);
        Assert.False(played.IsAlive);
    }

    [Fact]
    public void Burning_costs_no_memory()
    {
        System(static s => (s.RateOverTime, s.SharedMaterial) = (60, new(Shader.Find("World/Particle"))));
        new SceneObject("eye").Add<Camera>().Transform.Position = new(0, 0, -10);
        // What is allocated just once, at the start, falls into these frames and is not measured.
        Rig.Step(200);
        Assert.Equal(0, TestRig.AllocatedBytes(() => Rig.Step(100)));
    }
}
