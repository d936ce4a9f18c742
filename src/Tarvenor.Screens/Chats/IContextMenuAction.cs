using Tarvenor.Model.Chats;

namespace Tarvenor.Ui.Screens.Chats;

/// An action in the context menu of a chat message.
public interface IContextMenuAction
{
    bool IsEnabled(ITvChatMessage message);
    void Execute(ITvChatMessage message);
}
