/*
 * Counts lines that follow each other too quickly and, once there are enough of them, refuses more
 * until a waiting time is over. Validate has to run just once for each line the player wants to
 * send, because it also moves the count and the time of the last line. The limits come from the
 * channel that is passed in.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Locales;

namespace Tarvenor.Model.Chats;

/// <summary>Stops players who write line after line for a few seconds. Counts over all channels together.</summary>
public sealed class TvChatNoSpamValidator
{
    double m_timeLastMessageSent;
    int m_nrOfMessagesBelowSpamProtectionTimespan;

    static double SecondsSince(double time) => Time.Now - time;

    /// <summary>Whether the player may write now.</summary>
    public bool Validate(ITvChatChannel channel)
    {
        var settings = channel.ChatSpamProtectionSettings;
        if (settings.m_minimumMillisecondsBetweenMessages == 0 || settings.m_numberOfMessagesToTriggerProtection == 0) return true;
        if (SecondsSince(m_timeLastMessageSent) <= settings.m_minimumMillisecondsBetweenMessages / 1000) m_nrOfMessagesBelowSpamProtectionTimespan++;
        if (m_nrOfMessagesBelowSpamProtectionTimespan < settings.m_numberOfMessagesToTriggerProtection)
        {
            m_timeLastMessageSent = Time.Now;
            return true;
        }
        // With the default settings, lines at 0, 0.5, 1 and 1.5 seconds after a pause bring the
        // count to 3, and the fourth is refused with 4 seconds left. A refused line does not move
        // the time, so trying again does not prolong the wait.
        if (SecondsLeftUntilNextMessageIsAllowed(channel) > 0) return false;
        m_nrOfMessagesBelowSpamProtectionTimespan = 0;
        return true;
    }

    /// <summary>
    /// The fraction is cut off: 0.9 seconds left gives 0, which Validate takes as over.
    /// </summary>
    public int SecondsLeftUntilNextMessageIsAllowed(ITvChatChannel channel) =>
        (int)(channel.ChatSpamProtectionSettings.m_waitingTimeForSpamProtectionInSeconds - SecondsSince(m_timeLastMessageSent));

    public string GetSpamProtectionUserInformationsMessage(ITvChatChannel channel) =>
        LocalizationManager.GetString("base.chat.message_spam_protection_time").ReplaceTag(SecondsLeftUntilNextMessageIsAllowed(channel));
}
