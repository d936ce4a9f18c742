namespace Tarvenor.Model.Chats;

/// A line of a chat channel.
public interface ITvChatMessage
{
    string Id { get; }
    string ChannelName { get; }
    string Text { get; }
}
