namespace Tarvenor.Model.AutoChats;

/// Chat lines that the game writes for the player.
public sealed class AutoChatBindings : IComponentMapping;
