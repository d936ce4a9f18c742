/*
 * Saving swaps the alliance's whole set of powers for the list, while deleting takes out just the
 * powers listed.
 */
namespace Tarvenor.Model.DivinePowers;

/// <summary>Replaces or removes the alliance's powers.</summary>
public sealed class DivinePowersDataModelAllianceDivinePowerListUpdateCommand : DivinePowersModelCommand
{
    [Inject] public Resp.ActiveAllianceDivinePowerList DivinePower { get; set; }

    protected override void Save() => Model.Update(DivinePower);
    protected override void Delete() => Model.Remove(DivinePower);
}
