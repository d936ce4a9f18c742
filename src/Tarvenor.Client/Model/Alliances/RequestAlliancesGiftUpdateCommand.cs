/*
 * Hands the injected gift id to the alliances service and does not wait for the returned promise.
 */
namespace Tarvenor.Model.Alliances;

/// <summary>Asks whether a gift has expired.</summary>
public sealed class RequestAlliancesGiftUpdateCommand : Command
{
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public long GiftId { get; set; }

    public override void Execute() => AlliancesService.RequestGiftUpdate(GiftId);
}
