/*
 * Hands the received power to PlayerModel.UpdatePower, which also recycles the object, so nothing
 * may read Power after Save.
 */
namespace Tarvenor.Model.Players;

/// <summary>Stores the player's power.</summary>
public sealed class PlayerInfoModelUpdatePowerCommand : ServerChangeCommand
{
    [Inject] public Shr.PlayerPower Power { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    protected override void Save() => PlayerModel.UpdatePower(Power);
}
