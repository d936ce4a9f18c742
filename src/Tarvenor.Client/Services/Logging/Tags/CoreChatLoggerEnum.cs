namespace Tarvenor.Services.Logging.Tags;

/// <summary>The log tag of the chat's client library. The game's own chat code uses Tarvenor_Chat.</summary>
[LoggerTag]
public enum CoreChatLoggerEnum
{
    CoreChat_Chat = 0,
}
