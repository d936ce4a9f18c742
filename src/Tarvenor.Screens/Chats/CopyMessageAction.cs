/*
 * Copies a message to the clipboard: an automatic one as formatted text without links, any other
 * with its text as stored.
 */
using Tarvenor.Frame.Devices;
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Hud.AutoChats;

namespace Tarvenor.Ui.Screens.Chats;

public sealed class CopyMessageAction : IContextMenuAction
{
    public bool IsEnabled(ITvChatMessage message) => true;

    public void Execute(ITvChatMessage message) => Clipboard.CopyTextToClipboard(
        AutoChatHelper.IsAutoMessage(message.Type) ? AutoChatHelper.FormatAutoChatMessage(message.Text, allowLinks: false) : message.Text);
}
