using Tarvenor.Model.Chats;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>An action in the context menu of a chat message.</summary>
public interface IContextMenuAction
{
    bool IsEnabled(ITvChatMessage message);
    void Execute(ITvChatMessage message);
}
