/*
 * Opens the profile of a message's sender by dispatching the sender's id; UiChatContextMenu hides
 * the button while IsEnabled is false.
 */
using Tarvenor.Model.Chats;
using Tarvenor.Model.PlayerProfiles;

namespace Tarvenor.Ui.Screens.Chats;

public sealed class OpenPlayerProfileAction : IContextMenuAction
{
    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }

    /// <summary>Messages from the game have no sender.</summary>
    public bool IsEnabled(ITvChatMessage message) => message.SenderId > 0;
    public void Execute(ITvChatMessage message) => OpenPlayerProfileSignal.Dispatch(message.SenderId);
}
