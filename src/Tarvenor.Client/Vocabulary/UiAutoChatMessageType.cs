namespace Tarvenor.Vocabulary;

/// <summary>Lines that the game writes for a player.</summary>
public enum UiAutoChatMessageType
{
    Invalid = 0,
    Alliance = 1,
    Aggression = 2,
    Share = 3,
}
