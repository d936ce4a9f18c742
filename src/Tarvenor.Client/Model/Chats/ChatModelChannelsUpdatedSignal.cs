namespace Tarvenor.Model.Chats;

/// A channel came or went, or another one became active.
public sealed class ChatModelChannelsUpdatedSignal : Signal;
