/*
 * Gives the chat commands their common way out: they choose a key and parameters, and
 * SendAutoMessage finds the channel, encodes both and sends them.
 */
using System.Globalization;
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Data.Chats;

namespace Tarvenor.Ui.Hud.AutoChats;

/// <summary>Posts a line to the player's alliance. Without an alliance it does nothing.</summary>
public abstract class AutoChatCommand : Command
{
    [Inject] public ITvChatService TvChatService { get; set; }
    [Inject] public IChatDataProvider ChatDataProvider { get; set; }

    protected void SendAutoMessage(string key, params ReadOnlySpan<string?> parameters)
    {
        if (ChatDataProvider.GetChannelByType(ChatChannelType.Alliance) is { } channel)
            TvChatService.SendAutoMessage(channel, AutoChatHelper.Encode(key, parameters));
    }

    /// <summary>
    /// The invariant culture keeps the player's regional settings out of the message.
    /// </summary>
    protected static string Plain(long number) => number.ToString(CultureInfo.InvariantCulture);
}
