namespace Tarvenor.Model.Chats;

/// <summary>When a player writes too fast. A 0 in one of the first two switches the guard off.</summary>
/// <param name="m_minimumMillisecondsBetweenMessages">A line that follows sooner counts as quick.</param>
public readonly record struct TvChatSpamProtectionSettings(
    int m_numberOfMessagesToTriggerProtection = 3, float m_minimumMillisecondsBetweenMessages = 1000, float m_waitingTimeForSpamProtectionInSeconds = 5)
{
    public TvChatSpamProtectionSettings() : this(3) { }
}
