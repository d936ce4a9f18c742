namespace Tarvenor.Model.Chats;

/// Who talks in a channel.
public enum ChatChannelType
{
    None = -1,
    Global = 0,
    Alliance = 1,
}
