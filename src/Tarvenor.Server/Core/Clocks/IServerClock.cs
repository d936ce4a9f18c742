namespace Tarvenor.Server.Core.Clocks;

/// <summary>The server's only source of time.</summary>
public interface IServerClock
{
    /// <summary>Unix time in seconds.</summary>
    double Exact { get; }
    long Now => (long)Math.Floor(Exact);

    /// <summary>The computer's date as a Unix time. Unlike the clock it may jump, and it may be wrong.</summary>
    long Date => Now;

    /// <summary>Moves the clock forward. The world loop then runs the jobs that are due.</summary>
    void Skip(double seconds);

    /// <summary>Returns the real time until the clock reaches the given time, or null if the clock only moves manually.</summary>
    TimeSpan? Until(long time);
}
