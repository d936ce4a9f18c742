using Tarvenor.Net;

namespace Tarvenor.Model.Ceremonies;

/// Stores or removes a ceremony.
public sealed class CeremoniesModelUpdateCommand : Command
{
    [Inject] public Resp.Ceremony Ceremony { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public CeremoniesModel Model { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Model.Remove(Ceremony);
        else Model.Update(Ceremony);
    }
}
