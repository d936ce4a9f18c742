namespace Tarvenor.Model.Reinforcements;

/// <summary>Stores what the server told about a player's city.</summary>
public sealed class ReinforcementsInfoReceivedCommand : Command
{
    [Inject] public Resp.ReinforcementInfo ReinforcementInfo { get; set; }
    [Inject] public ReinforcementsModel ReinforcementsModel { get; set; }

    public override void Execute() => ReinforcementsModel.Update(ReinforcementInfo);
}
