/*
 * Passes on the clock of `ServerTimeModel` and compares given times with its whole seconds. The
 * comparisons leave out the fraction, so a time equal to the current second is neither past nor
 * future.
 */
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Ui.Data.Times;

/// <summary>Reads the server's clock.</summary>
public sealed class ServerTimeDataProvider : IServerTimeDataProvider
{
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public long CurrentTime => ServerTimeModel.CurrentTime;
    public double CurrentTimeDouble => ServerTimeModel.CurrentTimeDouble;
    public bool IsTimeInThePast(long time) => time < CurrentTime;
    public bool IsTimeNowOrInThePast(long time) => time <= CurrentTime;
    public bool IsTimeInTheFuture(long time) => time > CurrentTime;
    public bool IsTimeNowOrInTheFuture(long time) => time >= CurrentTime;
}
