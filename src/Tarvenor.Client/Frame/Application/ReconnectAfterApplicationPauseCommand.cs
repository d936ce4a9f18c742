using Tarvenor.Model.Chats;
using Tarvenor.Net.Push;

namespace Tarvenor.Frame.Application;

/// <summary>Closes the connections while the machine sleeps, and opens the pushes again afterwards; these bring everything up to date.</summary>
public sealed class ReconnectAfterApplicationPauseCommand : Command
{
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public NotificationConnectionManager NotificationConnectionManager { get; set; }
    [Inject] public IChatConnectionManager ChatConnectionManager { get; set; }
    [Inject] public bool PausedState { get; set; }

    public override void Execute()
    {
        if (ApplicationModel.IsBeforeFirstScene) return;      // the login is still running
        if (!PausedState)
        {
            NotificationConnectionManager.CreateStompConnection();
            return;
        }
        NotificationConnectionManager.DestroyStompConnection();
        ChatConnectionManager.CloseConnection(force: true);
    }
}
