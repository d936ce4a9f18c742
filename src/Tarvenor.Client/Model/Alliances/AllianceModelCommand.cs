using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// Base class for commands that bring an answer or push into the alliance model.
public abstract class AllianceModelCommand : Command
{
    [Inject] public AlliancesDataModel Model { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.SAVE) Save();
        else if (ActionType == ServerActionType.DELETE) Delete();
    }

    protected abstract void Save();
    protected virtual void Delete() { }
}
