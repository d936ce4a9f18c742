namespace Tarvenor.Vocabulary;

/// Who speaks in a chat line.
public enum UiChatMessageType
{
    Ally = 0,
    Player = 1,
    System = 2,
    SystemLocal = 3,
    AutoPlayer = 4,
    AutoAlly = 5,
}
