/*
 * Decides whether the player may ask for help or give it, by joining the player's id and
 * membership with the requests in HelpRequestsModel. Asking looks at sent requests, helping at
 * incoming ones; the single check and the count share one static rule, so they cannot disagree.
 */
using Tarvenor.Core;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Reads who asked whom for help.</summary>
public sealed class HelpRequestsDataProvider : IHelpRequestsDataProvider
{
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public HelpRequestsModel HelpRequests { get; set; }

    public bool CanRequestBuildingHelp(int buildingSlotId) =>
        PlayerDataProvider.InAlliance() && HelpRequests.GetSentRequest(buildingSlotId) == null;

    /// <summary>
    /// Looked up by type and not by slot, so one open healing request blocks the next.
    /// </summary>
    public bool CanRequestTroopHealingHelp() =>
        PlayerDataProvider.InAlliance() && HelpRequests.GetSentRequest(Shr.HelpRequestType.HelpRequestType_HealingTask) == null;

    public bool CanHelp(long requestId) => HelpRequests.GetIncoming().GetValueOrNull(requestId) is { } request && CanHelp(request, PlayerDataProvider.GetId());

    public int GetIncomingHelpRequestCount()
    {
        int player = PlayerDataProvider.GetId();
        return HelpRequests.GetIncoming().Values.Count(request => CanHelp(request, player));
    }

    public ProtobufDictionary<long, Resp.HelpRequest> GetIncomingHelpRequests() => HelpRequests.GetIncoming();

    /// <summary>
    /// With 2 assists left, a member who is not yet among the helpers can help; the requester
    /// cannot, nor can anyone once 0 are left.
    /// </summary>
    static bool CanHelp(Resp.HelpRequest request, int player) =>
        request.requester?.id != player && request.remainingAssists > 0 && !request.helpers.Exists(helper => helper.id == player);
}
