namespace Tarvenor.Model.Chats;

/// <summary>A channel came or went, or another one became active.</summary>
public sealed class ChatModelChannelsUpdatedSignal : Signal;
