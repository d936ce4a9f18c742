namespace Tarvenor.Server.Core.Clocks;

/// A clock for tests: it moves only when it is told to.
public sealed class ManualClock(double start) : IServerClock
{
    readonly Lock _gate = new();
    double _exact = start;

    /// Set by the server: brings the world from one due job to the next until this time.
    internal Action<double>? Mover { get; set; }

    public double Exact
    {
        get { lock (_gate) return _exact; }
        internal set { lock (_gate) _exact = Math.Max(_exact, value); }
    }

    void IServerClock.Skip(double seconds) => Exact += seconds;

    public TimeSpan? Until(long time) => null;

    /// Returns when everything that falls due on the way is done, with the results of real waiting.
    public void Advance(double seconds)
    {
        double target = Exact + seconds;
        if (Mover != null) Mover(target);
        else Exact = target;
    }
}
