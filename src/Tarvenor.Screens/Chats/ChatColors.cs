/*
 * Picks one theme colour from a message's type and its automatic topic. Shares are coloured like
 * typed messages of the same sender, aggression and alliance topics look the same for player and
 * ally, and other pairs fall back to gold.
 */
using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>The colours of chat messages, by sender and by the subject of automatic messages.</summary>
static class ChatColors
{
    public static Color Of(UiChatMessageType type, UiAutoChatMessageType topic) => (type, topic) switch
    {
        (UiChatMessageType.Ally, _) or (UiChatMessageType.AutoAlly, UiAutoChatMessageType.Share) => Theme.Of(Relation.Ally),
        (UiChatMessageType.Player, _) or (UiChatMessageType.AutoPlayer, UiAutoChatMessageType.Share) => Theme.Of(Relation.Own),
        (UiChatMessageType.AutoPlayer or UiChatMessageType.AutoAlly, UiAutoChatMessageType.Aggression) => Theme.Warning,
        (UiChatMessageType.AutoPlayer or UiChatMessageType.AutoAlly, UiAutoChatMessageType.Alliance) => Theme.Turquoise400,
        _ => Theme.Gold400,
    };
}
