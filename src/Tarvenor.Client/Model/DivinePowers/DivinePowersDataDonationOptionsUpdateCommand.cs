/*
 * Hands the donation options from the signal to `DivinePowersModel`, where they replace those
 * stored for the same power, whatever their level.
 */
namespace Tarvenor.Model.DivinePowers;

/// <summary>Stores the donation options of a power.</summary>
public sealed class DivinePowersDataDonationOptionsUpdateCommand : Command
{
    [Inject] public Resp.AllianceDivinePowerDonationOptions Options { get; set; }
    [Inject] public DivinePowersModel Model { get; set; }

    public override void Execute() => Model.SetDonationOptions(Options);
}
