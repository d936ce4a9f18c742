namespace Tarvenor.Server.Core.Clocks;

/// <summary>A clock for tests that only moves when it is told to.</summary>
public sealed class ManualClock(double start) : IServerClock
{
    readonly Lock _gate = new();
    double _exact = start;

    /// <summary>Set by the server. Runs the jobs up to the given time one after the other.</summary>
    internal Action<double>? Mover { get; set; }

    public double Exact
    {
        get { lock (_gate) return _exact; }
        internal set { lock (_gate) _exact = Math.Max(_exact, value); }
    }

    void IServerClock.Skip(double seconds) => Exact += seconds;

    public TimeSpan? Until(long time) => null;

    /// <summary>Returns after all jobs up to the new time have run at their own times.</summary>
    public void Advance(double seconds)
    {
        double target = Exact + seconds;
        if (Mover != null) Mover(target);
        else Exact = target;
    }
}
