namespace Tarvenor.Model.Chats;

// STAND-IN(chat): the models and commands of the chat.
/// The chat.
public sealed class ChatBindings : IComponentMapping;
