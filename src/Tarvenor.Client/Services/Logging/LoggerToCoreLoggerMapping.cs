using Tarvenor.Services.Logging.Tags;

namespace Tarvenor.Services.Logging;

/// <summary>Maps the filter groups of `Logger` to log tags.</summary>
public static class LoggerToCoreLoggerMapping
{
    /// <summary>The index of the group's bit is the tag's value. Anything but a single group maps to the general tag.</summary>
    public static CoreLoggerTvTags Map(Logger.FilterGroup group) =>
        int.IsPow2((int)group) && group < Logger.FilterGroup.All ? (CoreLoggerTvTags)int.Log2((int)group) : CoreLoggerTvTags.Tarvenor_General;
}
