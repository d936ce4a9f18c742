/*
 * Splits log sinks by level: each level has its own interface, so a sink can implement just the
 * levels it wants, or `ICoreLoggerHandler` for the whole set. Levels other than exceptions have a
 * plain method for a finished message and a format method for a pattern with its arguments.
 */
namespace Tarvenor.Services.Logging;

/// <summary>A log sink for all six levels. Tags are members of enumerations with the attribute `LoggerTag`.</summary>
public interface ICoreLoggerHandler
    : ICoreLoggerHandlerVerbose, ICoreLoggerHandlerLog, ICoreLoggerHandlerInfo, ICoreLoggerHandlerWarning, ICoreLoggerHandlerError, ICoreLoggerHandlerException;

/// <summary>Base interface of log sinks. A sink receives the levels whose interfaces it implements.</summary>
public interface ICoreLoggerHandlerBase;

public interface ICoreLoggerHandlerVerbose : ICoreLoggerHandlerBase
{
    void Verbose(Enum tag, object? message, object? context);
    /// <summary>
    /// The context precedes the message here, the reverse of the plain method. If both are strings,
    /// the compiler does not notice a swap.
    /// </summary>
    void VerboseFormat(Enum tag, object? context, string message, object?[] args);
}

public interface ICoreLoggerHandlerLog : ICoreLoggerHandlerBase
{
    void Log(Enum tag, object? message, object? context);
    void LogFormat(Enum tag, object? context, string message, object?[] args);
}

public interface ICoreLoggerHandlerInfo : ICoreLoggerHandlerBase
{
    void Info(Enum tag, object? message, object? context);
    void InfoFormat(Enum tag, object? context, string message, object?[] args);
}

public interface ICoreLoggerHandlerWarning : ICoreLoggerHandlerBase
{
    void Warning(Enum tag, object? message, object? context);
    void WarningFormat(Enum tag, object? context, string message, object?[] args);
}

public interface ICoreLoggerHandlerError : ICoreLoggerHandlerBase
{
    void Error(Enum tag, object? message, object? context);
    void ErrorFormat(Enum tag, object? context, string message, object?[] args);
}

public interface ICoreLoggerHandlerException : ICoreLoggerHandlerBase
{
    /// <summary>
    /// The exception may be null; `CoreLoggerSink` then writes nothing.
    /// </summary>
    void Exception(Enum tag, Exception? exception, object? context);
}
