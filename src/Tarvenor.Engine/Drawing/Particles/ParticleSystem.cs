namespace Tarvenor.Engine;

/// <summary>Emits particles such as smoke, sparks or dust. They are simulated in world space, so they do not follow the object.
/// In the world they face the camera. On a canvas they are drawn over its graphics.</summary>
public sealed partial class ParticleSystem : Renderer
{
    /// <summary>The maximum time step in seconds. Longer frames are simulated in several steps.</summary>
    const float LONGEST_STEP = 0.05f;

    Particle[] _particles = [];
    float _time, _owed;
    Vector3 _was;

    /// <summary>True while the system is emitting particles.</summary>
    public bool IsPlaying { get; private set; }
    public bool IsAlive => IsPlaying || Count > 0;
    /// <summary>The current number of particles.</summary>
    public int Count { get; private set; }

    /// <summary>Starts from the beginning, unless the system is already playing.</summary>
    public void Play(bool children = true)
    {
        if (children) ForChildren(static s => s.Play(false));
        if (IsPlaying || !IsActiveAndEnabled && !(Enabled && SceneObject.IsAsleep)) return;
        IsPlaying = true;
        _time = 0;
        _owed = 0;
        _was = Transform.Position;
        Emit(Burst);
    }

    /// <summary>Stops emitting. Existing particles live on.</summary>
    public void Stop(bool children = true)
    {
        if (children) ForChildren(static s => s.Stop(false));
        IsPlaying = false;
    }

    public void Clear(bool children = true)
    {
        if (children) ForChildren(static s => s.Clear(false));
        Count = 0;
    }

    /// <summary>Emits particles immediately, up to the maximum number.</summary>
    public void Emit(int count)
    {
        MakeRoom();
        for (; count > 0 && Count < Max; count--) _particles[Count++] = Make();
    }

    /// <summary>Advances the simulation, for example to show a fire that has been burning for a while.</summary>
    public void Simulate(float seconds)
    {
        for (; seconds > 0; seconds -= LONGEST_STEP) Step(Math.Min(seconds, LONGEST_STEP));
        _was = Transform.Position;
        Measure();
    }

    /// <summary>Copies the particles into the array and returns their number.</summary>
    public int Read(Particle[] into)
    {
        int count = Math.Min(Count, into.Length);
        _particles.AsSpan(0, count).CopyTo(into);
        return count;
    }

    public void Write(Particle[] from, int count)
    {
        Count = Math.Min(count, Max);
        MakeRoom();
        from.AsSpan(0, Count).CopyTo(_particles);
        Measure();
    }

    internal override void Attach()
    {
        base.Attach();
        ParticleClock.Add(this);
        if (PlayOnWake) Play(children: false);
    }

    internal override void Detach()
    {
        ParticleClock.Remove(this);
        if (!SceneObject.IsAsleep) End();
        base.Detach();
    }

    internal override void Halt()
    {
        End();
        base.Halt();
    }

    void End()
    {
        Stop(children: false);
        Clear(children: false);
    }

    /// <summary>Allocates memory for the maximum number of particles, so that the system causes no garbage while it plays.</summary>
    void MakeRoom()
    {
        if (_particles.Length < Max) Array.Resize(ref _particles, Max);
    }

    void Step(float seconds)
    {
        int left = 0;
        for (int i = 0; i < Count; i++)
        {
            ref var p = ref _particles[left];
            if (left < i) p = _particles[i];
            p.Age += seconds;
            if (p.Age >= p.Lifetime) continue;
            left++;
            p.Velocity = (p.Velocity + Pull * _scale * seconds) * Math.Max(0, 1 - Drag * seconds);
            p.Position += p.Velocity * seconds;
            p.Angle += p.Spin * seconds;
        }
        Count = left;
        if (!IsPlaying) return;
        _time += seconds;
        _owed += RateOverTime * seconds;
        Emit((int)_owed);
        _owed -= (int)_owed;
        if (_time < MainDuration) return;
        _time -= MainDuration;
        if (Loop) Emit(Burst);
        else IsPlaying = false;
    }

    void ForChildren(Action<ParticleSystem> call)
    {
        for (int i = 0; i < Transform.ChildCount; i++) Visit(Transform.Child(i), call);
    }

    static void Visit(Transform t, Action<ParticleSystem> call)
    {
        if (t.SceneObject.Get<ParticleSystem>() is { } system) call(system);
        for (int i = 0; i < t.ChildCount; i++) Visit(t.Child(i), call);
    }
}
