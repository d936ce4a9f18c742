namespace Tarvenor.Model.DivinePowers;

/// Stores the donation options of a power.
public sealed class DivinePowersDataDonationOptionsUpdateCommand : Command
{
    [Inject] public Resp.AllianceDivinePowerDonationOptions Options { get; set; }
    [Inject] public DivinePowersModel Model { get; set; }

    public override void Execute() => Model.SetDonationOptions(Options);
}
