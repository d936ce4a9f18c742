namespace Tarvenor.Vocabulary;

/// Lines that the game writes for a player.
public enum UiAutoChatMessageType
{
    Invalid = 0,
    Alliance = 1,
    Aggression = 2,
    Share = 3,
}
