namespace Tarvenor.Server.Core.Clocks;

/// The one source of time in the server.
public interface IServerClock
{
    /// Seconds since 1970.
    double Exact { get; }
    long Now => (long)Math.Floor(Exact);

    /// Jumps forward. The jobs that fall due are left to the world loop.
    void Skip(double seconds);

    /// How long to sleep until then; none if the clock does not move by itself.
    TimeSpan? Until(long time);
}
