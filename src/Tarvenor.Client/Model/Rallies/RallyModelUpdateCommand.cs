using Tarvenor.Net;

namespace Tarvenor.Model.Rallies;

/// Stores or removes a rally.
public sealed class RallyModelUpdateCommand : Command
{
    [Inject] public Resp.RallyInfo Rally { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) RallyModel.Remove(Rally.id);
        else RallyModel.Update(Rally);
    }
}
