namespace Tarvenor.Model.Players;

/// Stores the player's power.
public sealed class PlayerInfoModelUpdatePowerCommand : ServerChangeCommand
{
    [Inject] public Shr.PlayerPower Power { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    protected override void Save() => PlayerModel.UpdatePower(Power);
}
