using Tarvenor.Net;

namespace Tarvenor.Model.DivinePowers;

/// Base of the commands that store what the server sends about divine powers.
public abstract class DivinePowersModelCommand : Command
{
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public DivinePowersModel Model { get; set; }

    protected bool IsRemoval => ActionType == ServerActionType.DELETE;
}
