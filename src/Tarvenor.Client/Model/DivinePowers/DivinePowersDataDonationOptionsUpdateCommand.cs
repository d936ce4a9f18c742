namespace Tarvenor.Model.DivinePowers;

/// Stores the donation options of a power.
public sealed class DivinePowersDataDonationOptionsUpdateCommand : DivinePowersModelCommand
{
    [Inject] public Resp.AllianceDivinePowerDonationOptions Options { get; set; }

    public override void Execute() => Model.SetDonationOptions(Options);
}
