/*
 * Hands the cooldown from the signal to `DivinePowersModel`, which recycles the one it held before
 * and dispatches its update signal.
 */
namespace Tarvenor.Model.DivinePowers;

/// <summary>Stores the player's donation cooldown.</summary>
public sealed class DivinePowersDataCooldownUpdateCommand : Command
{
    [Inject] public Resp.AllianceDivinePowerDonationCooldown Cooldown { get; set; }
    [Inject] public DivinePowersModel Model { get; set; }

    public override void Execute() => Model.SetDonationCooldown(Cooldown);
}
