using Tarvenor.Net;

namespace Tarvenor.Model.Modifiers;

/// Takes in a modifier, or lets it go.
public sealed class ModifierDataModelUpdateCommand : Command
{
    [Inject] public Shr.Modifier Modifier { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public ModifierDataModel Model { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Model.Remove(Modifier);
        else Model.Update(Modifier);
    }
}
