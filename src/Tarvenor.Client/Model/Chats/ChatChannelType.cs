namespace Tarvenor.Model.Chats;

/// <summary>Who talks in a channel.</summary>
public enum ChatChannelType
{
    None = -1,
    Global = 0,
    Alliance = 1,
}
