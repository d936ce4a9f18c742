namespace Tarvenor.Engine;

/// Many small pictures that are born, fly and fade: smoke, sparks, dust. They stay where they are when the object moves on.
/// In the world they face the eye; on a canvas they lie over its other pictures.
public sealed partial class ParticleSystem : Renderer
{
    /// A longer frame is taken in steps, so that nothing jumps.
    const float LONGEST_STEP = 0.05f;

    Particle[] _particles = [];
    float _time, _owed;
    Vector3 _was;

    /// It still makes new ones.
    public bool IsPlaying { get; private set; }
    public bool IsAlive => IsPlaying || Count > 0;
    /// How many there are now.
    public int Count { get; private set; }

    /// From its beginning, if it is not playing already.
    public void Play(bool children = true)
    {
        if (children) ForChildren(static s => s.Play(false));
        if (IsPlaying || !IsActiveAndEnabled) return;
        IsPlaying = true;
        _time = 0;
        _owed = 0;
        _was = Transform.Position;
        Emit(Burst);
    }

    /// Makes no more; those that are there live on.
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

    /// At once, as far as there is room.
    public void Emit(int count)
    {
        MakeRoom();
        for (; count > 0 && Count < Max; count--) _particles[Count++] = Make();
    }

    /// Lets time pass: a fire that is shown for the first time may have burnt for a while.
    public void Simulate(float seconds)
    {
        for (; seconds > 0; seconds -= LONGEST_STEP) Step(Math.Min(seconds, LONGEST_STEP));
        _was = Transform.Position;
        Measure();
    }

    /// Copies the particles and says how many there are.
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
        Stop(children: false);
        Clear(children: false);
        base.Detach();
    }

    /// For all that there may ever be, so that a system leaves no garbage while it fills up.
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
