namespace Tarvenor.Model.DivinePowers;

/// Stores the player's donation cooldown.
public sealed class DivinePowersDataCooldownUpdateCommand : DivinePowersModelCommand
{
    [Inject] public Resp.AllianceDivinePowerDonationCooldown Cooldown { get; set; }

    public override void Execute() => Model.SetDonationCooldown(Cooldown);
}
