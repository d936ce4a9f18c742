/*
 * Routes log calls to registered sinks through one array of level and sink pairs. A public method
 * names its level as the type argument of Tell, which calls each sink stored under exactly that
 * interface. Adding and removing build a new array and swap it in, so a running Tell finishes with
 * the one it started with. A sink that implements several levels has one entry for each.
 */
using System.Diagnostics;

namespace Tarvenor.Services.Logging;

/// <summary>Passes each message to the sinks for its level, which filter by tag. Messages before the first sink is added are lost.
/// Logging is thread-safe; sinks are added and removed on the main thread. Calls below the level Error are compiled only with DEBUG.</summary>
public static class CoreLogger
{
    /// <summary>
    /// The levels are the interfaces that ICoreLoggerHandler inherits, so a new level added there
    /// is picked up by AddHandler. The common base is left out, since every sink implements it and
    /// it is no level.
    /// </summary>
    static readonly Type[] s_levels = typeof(ICoreLoggerHandler).GetInterfaces().Where(type => type != typeof(ICoreLoggerHandlerBase)).ToArray();

    /// <summary>Replaced instead of modified, so that other threads can iterate over it.</summary>
    static (Type Level, ICoreLoggerHandlerBase Sink)[] s_sinks = [];

    /// <summary>
    /// Registers a callback that empties the list, so sinks have to be added again after a reset.
    /// </summary>
    static CoreLogger() => Statics.OnReset(() => s_sinks = []);

    /// <summary>Adds the sink to all levels that it implements. Each level accepts one sink per class; returns false if no level has accepted it.</summary>
    public static bool AddHandler(ICoreLoggerHandlerBase loggerHandler)
    {
        bool added = false;
        // The compound assignment does not short-circuit: after one level has accepted the sink,
        // the remaining levels are still tried.
        foreach (var level in s_levels) added |= level.IsInstanceOfType(loggerHandler) && Add(level, loggerHandler);
        return added;
    }

    /// <summary>
    /// TLevel should be given explicitly as a level interface, such as ICoreLoggerHandlerError. If
    /// it is inferred from a variable of the sink's class, the entry is stored under that class,
    /// and Tell does not find it.
    /// </summary>
    public static bool AddPartialHandler<TLevel>(TLevel loggerHandler) where TLevel : ICoreLoggerHandlerBase => Add(typeof(TLevel), loggerHandler);

    /// <summary>
    /// Matches the exact class of a sink, not its base classes or interfaces. Returns false if
    /// nothing was removed.
    /// </summary>
    public static bool RemoveHandler(Type type) => Remove(type, level: null);
    /// <summary>
    /// Removes by class, so another instance of the same class is removed too.
    /// </summary>
    public static bool RemoveHandler(ICoreLoggerHandlerBase loggerHandler) => RemoveHandler(loggerHandler.GetType());
    public static bool RemoveHandler<TLevel>(Type type) where TLevel : ICoreLoggerHandlerBase => Remove(type, typeof(TLevel));

    /// <summary>
    /// Calls are dropped together with their arguments when the calling code is compiled without
    /// DEBUG, so arguments must not have side effects that the program needs.
    /// </summary>
    [Conditional("DEBUG")]
    public static void Verbose(Enum tag, object? message, object? context = null) =>
        Tell<ICoreLoggerHandlerVerbose>(sink => sink.Verbose(tag, message, context));

    [Conditional("DEBUG")]
    public static void VerboseFormat(Enum tag, object? context, string message, params object?[] args) =>
        Tell<ICoreLoggerHandlerVerbose>(sink => sink.VerboseFormat(tag, context, message, args));

    [Conditional("DEBUG")]
    public static void Log(Enum tag, object? message, object? context = null) =>
        Tell<ICoreLoggerHandlerLog>(sink => sink.Log(tag, message, context));

    [Conditional("DEBUG")]
    public static void LogFormat(Enum tag, object? context, string message, params object?[] args) =>
        Tell<ICoreLoggerHandlerLog>(sink => sink.LogFormat(tag, context, message, args));

    [Conditional("DEBUG")]
    public static void Info(Enum tag, object? message, object? context = null) =>
        Tell<ICoreLoggerHandlerInfo>(sink => sink.Info(tag, message, context));

    [Conditional("DEBUG")]
    public static void InfoFormat(Enum tag, object? context, string message, params object?[] args) =>
        Tell<ICoreLoggerHandlerInfo>(sink => sink.InfoFormat(tag, context, message, args));

    [Conditional("DEBUG")]
    public static void Warning(Enum tag, object? message, object? context = null) =>
        Tell<ICoreLoggerHandlerWarning>(sink => sink.Warning(tag, message, context));

    [Conditional("DEBUG")]
    public static void WarningFormat(Enum tag, object? context, string message, params object?[] args) =>
        Tell<ICoreLoggerHandlerWarning>(sink => sink.WarningFormat(tag, context, message, args));

    /// <summary>
    /// Not conditional, so errors and exceptions also reach the sinks in builds without DEBUG.
    /// </summary>
    public static void Error(Enum tag, object? message, object? context = null) =>
        Tell<ICoreLoggerHandlerError>(sink => sink.Error(tag, message, context));

    public static void ErrorFormat(Enum tag, object? context, string message, params object?[] args) =>
        Tell<ICoreLoggerHandlerError>(sink => sink.ErrorFormat(tag, context, message, args));

    public static void Exception(Enum tag, Exception? exception, object? context = null) =>
        Tell<ICoreLoggerHandlerException>(sink => sink.Exception(tag, exception, context));

    static void Tell<TLevel>(Action<TLevel> tell)
    {
        // The array is read once, at the start of the loop. Sinks are called on the logging
        // thread, in the order in which they were added.
        foreach (var (level, sink) in s_sinks)
            if (level == typeof(TLevel)) tell((TLevel)sink);
    }

    static bool Add(Type level, ICoreLoggerHandlerBase sink)
    {
        // Compares classes, not instances: a second sink of the same class is refused for this
        // level, but may still be added to another.
        if (Array.Exists(s_sinks, known => known.Level == level && known.Sink.GetType() == sink.GetType())) return false;
        s_sinks = [.. s_sinks, (level, sink)];
        return true;
    }

    static bool Remove(Type type, Type? level)
    {
        int before = s_sinks.Length;
        // Keeps entries of other classes and, if a level is given, this class's entries for other
        // levels. For a sink at Log and Error, removing Error leaves Log; a null level removes
        // both.
        s_sinks = Array.FindAll(s_sinks, known => known.Sink.GetType() != type || level != null && known.Level != level);
        return s_sinks.Length < before;
    }
}
