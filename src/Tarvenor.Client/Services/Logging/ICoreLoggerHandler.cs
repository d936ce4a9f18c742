namespace Tarvenor.Services.Logging;

/// A sink of the log that hears all six levels. A tag is a member of an enumeration that is marked with `LoggerTag`.
public interface ICoreLoggerHandler
    : ICoreLoggerHandlerVerbose, ICoreLoggerHandlerLog, ICoreLoggerHandlerInfo, ICoreLoggerHandlerWarning, ICoreLoggerHandlerError, ICoreLoggerHandlerException;

/// A sink hears the levels whose interfaces it has.
public interface ICoreLoggerHandlerBase;

public interface ICoreLoggerHandlerVerbose : ICoreLoggerHandlerBase
{
    void Verbose(Enum tag, object? message, object? context);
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
    void Exception(Enum tag, Exception? exception, object? context);
}
