namespace Tarvenor.Server.Core.Clocks;

/// The server's only source of time.
public interface IServerClock
{
    /// Unix time in seconds.
    double Exact { get; }
    long Now => (long)Math.Floor(Exact);

    /// The computer's date as a Unix time. Unlike the clock it may jump, and it may be wrong.
    long Date => Now;

    /// Moves the clock forward. The world loop then runs the jobs that are due.
    void Skip(double seconds);

    /// Returns the real time until the clock reaches the given time, or null if the clock only moves manually.
    TimeSpan? Until(long time);
}
