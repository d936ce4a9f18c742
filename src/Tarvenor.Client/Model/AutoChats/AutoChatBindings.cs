namespace Tarvenor.Model.AutoChats;

// STAND-IN(chat): the commands that write automatic chat lines.
/// Chat lines that the game writes for the player.
public sealed class AutoChatBindings : IComponentMapping;
