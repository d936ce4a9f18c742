namespace Tarvenor.Ui.Data.Times;

/// <summary>The server's clock, in seconds since 1970.</summary>
public interface IServerTimeDataProvider
{
    long CurrentTime { get; }
    /// <summary>With the fraction of the running second, for displays that move smoothly.</summary>
    double CurrentTimeDouble { get; }
    bool IsTimeInThePast(long time);
    bool IsTimeNowOrInThePast(long time);
    bool IsTimeInTheFuture(long time);
    bool IsTimeNowOrInTheFuture(long time);
}
