namespace Tarvenor.Ui.Data.Times;

/// The server's clock, in seconds since 1970.
public interface IServerTimeDataProvider
{
    long CurrentTime { get; }
    /// With the fraction of the running second, for displays that move smoothly.
    double CurrentTimeDouble { get; }
    bool IsTimeInThePast(long time);
    bool IsTimeNowOrInThePast(long time);
    bool IsTimeInTheFuture(long time);
    bool IsTimeNowOrInTheFuture(long time);
}
