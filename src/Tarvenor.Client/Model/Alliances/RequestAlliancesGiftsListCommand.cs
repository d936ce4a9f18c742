/*
 * Asks for the gift list from index 0, taking the model's claimable and expired gifts together as
 * its length. If both counts are 0, nothing is sent.
 */
namespace Tarvenor.Model.Alliances;

/// <summary>Loads all gifts at once.</summary>
public sealed class RequestAlliancesGiftsListCommand : Command
{
    [Inject] public AllianceGiftsDataModel Model { get; set; }
    [Inject] public IAlliancesService AlliancesService { get; set; }

    public override void Execute()
    {
        int count = Model.ClaimableGiftsCount + Model.ExpiredGiftsCount;
        if (count > 0) AlliancesService.ListGifts(0, count);
    }
}
