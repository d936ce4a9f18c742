namespace Tarvenor.Vocabulary;

/// <summary>Who speaks in a chat line.</summary>
public enum UiChatMessageType
{
    Ally = 0,
    Player = 1,
    System = 2,
    SystemLocal = 3,
    AutoPlayer = 4,
    AutoAlly = 5,
}
