namespace Tarvenor.Model.Chats;

/// The chat.
public sealed class ChatBindings : IComponentMapping;
