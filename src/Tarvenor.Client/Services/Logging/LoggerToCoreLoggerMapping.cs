using Tarvenor.Services.Logging.Tags;

namespace Tarvenor.Services.Logging;

/// The tag of each group of the game's log.
public static class LoggerToCoreLoggerMapping
{
    /// The n-th bit has the n-th tag. Whatever is not a single group counts as general.
    public static CoreLoggerTvTags Map(Logger.FilterGroup group) =>
        int.IsPow2((int)group) && group < Logger.FilterGroup.All ? (CoreLoggerTvTags)int.Log2((int)group) : CoreLoggerTvTags.Tarvenor_General;
}
