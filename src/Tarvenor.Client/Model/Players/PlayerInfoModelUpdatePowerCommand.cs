using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// Takes in the player's power.
public sealed class PlayerInfoModelUpdatePowerCommand : Command
{
    [Inject] public Shr.PlayerPower Power { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.SAVE) PlayerModel.UpdatePower(Power);
    }
}
