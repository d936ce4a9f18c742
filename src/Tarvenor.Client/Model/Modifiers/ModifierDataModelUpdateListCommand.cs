using Tarvenor.Net;

namespace Tarvenor.Model.Modifiers;

/// Takes in several modifiers, or lets them go.
public sealed class ModifierDataModelUpdateListCommand : Command
{
    [Inject] public Shr.ModifierList Modifiers { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public ModifierDataModel Model { get; set; }

    public override void Execute() => Records.ApplyBackwards(this, Modifiers.modifiers, ActionType == ServerActionType.DELETE ? Model.Remove : Model.Update);
}
