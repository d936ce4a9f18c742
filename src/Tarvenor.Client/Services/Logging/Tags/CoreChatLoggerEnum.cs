namespace Tarvenor.Services.Logging.Tags;

/// The log tag of the chat's client library. The game's own chat code uses Tarvenor_Chat.
[LoggerTag]
public enum CoreChatLoggerEnum
{
    CoreChat_Chat = 0,
}
