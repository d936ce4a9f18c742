namespace Tarvenor.Model.Watchtowers;

/// <summary>Stores the targets that the server proposed.</summary>
public sealed class WatchtowerListReceivedCommand : Command
{
    [Inject] public Resp.Propositions Response { get; set; }
    [Inject] public WatchtowerModel WatchtowerModel { get; set; }

    public override void Execute() => WatchtowerModel.Update(Response);
}
