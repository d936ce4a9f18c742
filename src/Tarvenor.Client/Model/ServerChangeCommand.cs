using Tarvenor.Net;

namespace Tarvenor.Model;

/// <summary>Base class for commands that bring an object from the server into a model:
/// `Save` for a new or changed one, `Delete` for one that no longer exists.</summary>
public abstract class ServerChangeCommand : Command
{
    [Inject] public ServerActionType ActionType { get; set; }

    public sealed override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Delete();
        else Save();
    }

    protected abstract void Save();

    protected virtual void Delete() { }
}
