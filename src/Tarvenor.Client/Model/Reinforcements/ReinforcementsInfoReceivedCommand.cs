namespace Tarvenor.Model.Reinforcements;

/// Stores what the server told about a player's city.
public sealed class ReinforcementsInfoReceivedCommand : Command
{
    [Inject] public Resp.ReinforcementInfo ReinforcementInfo { get; set; }
    [Inject] public ReinforcementsModel ReinforcementsModel { get; set; }

    public override void Execute() => ReinforcementsModel.Update(ReinforcementInfo);
}
