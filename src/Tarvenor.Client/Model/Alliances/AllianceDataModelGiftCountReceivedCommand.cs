using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>Drops the loaded gifts if the server counts other ones. Those claimed since are not among them, but still shown.
/// If some have only expired, all are loaded again instead, so that the page keeps its place and what was claimed on it.</summary>
public sealed class AllianceDataModelGiftCountReceivedCommand : Command
{
    [Inject] public AllianceGiftsDataModel Model { get; set; }
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public Resp.AllianceGiftCount GiftCount { get; set; }

    public override void Execute()
    {
        var (open, expired, service) = (GiftCount.open, GiftCount.expired, AlliancesService);
        if (Model.ClaimableGiftsCount == open && Model.ExpiredGiftsCount == expired) return;
        if (Model.ClaimableGiftsCount == open && expired == 0)
        {
            Model.CleanUpGifts(onlyClaimed: false);
            return;
        }
        bool areTheSame = Model.ClaimableGiftsCount + Model.ExpiredGiftsCount == open + expired;
        if (areTheSame && Model.GetCurrentlyLoadedGiftsCount() > 0) AnswerWatch.RunWhenFree(service, () => service.ListGifts(0, open + expired));
        else Model.Initialize(open, expired);
    }
}
