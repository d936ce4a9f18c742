using Tarvenor.Model.Chats;

namespace Tarvenor.Ui.Screens.Chats;

/// What can be done with a line of the chat.
public interface IContextMenuAction
{
    bool IsEnabled(ITvChatMessage message);
    void Execute(ITvChatMessage message);
}
