using Tarvenor.Frame.Application;
using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Rallies;

/// <summary>The player's orders that concern rallies, and the requests for their details. Those show the loading indicator until they have ended in any way.
/// `MarchOrders` starts rallies and joins them.</summary>
public sealed class RallyOrders
{
    static readonly OrderKey s_detailsKey = new("rally details");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IRallyService Service { get; set; }
    [Inject] public RallyModel Model { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }

    public static OrderKey KeyOf(long rallyId) => new("rally", rallyId);

    public bool Stop(long rallyId, Action? done = null) => Sender.Send(KeyOf(rallyId), Service, () => Service.StopRally(rallyId), done);
    public bool Leave(long rallyId, Action? done = null) => Sender.Send(KeyOf(rallyId), Service, () => Service.LeaveRally(rallyId), done);
    public bool Kick(long rallyId, int playerId, Action? done = null) =>
        Sender.Send(KeyOf(rallyId), Service, () => Service.KickRallyParticipant(rallyId, playerId), done);

    public void RequestDetail(long rallyId) => Request(new("rally detail", rallyId), () => Service.RequestRallyDetail(rallyId));

    public void RequestAllDetails()
    {
        if (Model.GetRallyCount() > 0) Request(s_detailsKey, Service.RequestAllDetails);
    }

    /// <summary>Rallies that begin while the answer is on its way are asked for afterwards.</summary>
    public void RequestAllUnknownDetails()
    {
        var unknown = GetUnknown();
        if (unknown.Count == 0) return;
        Request(s_detailsKey, Service.RequestAllUnknownDetails, () =>
        {
            if (GetUnknown().Except(unknown).Any()) RequestAllUnknownDetails();
        });
    }

    List<long> GetUnknown()
    {
        List<long> unknown = [];
        Model.GetAllUnknownRallyDetailIds(unknown);
        return unknown;
    }

    void Request(OrderKey key, Action send, Action? done = null)
    {
        if (Sender.IsPending(key)) return;
        ShowIndicator(true);
        Sender.Send(key, Service, send, () =>
        {
            ShowIndicator(false);
            done?.Invoke();
        }, _ => ShowIndicator(false));
    }

    void ShowIndicator(bool show) => ShowLoadingIndicatorSignal.Dispatch(show, IndicatorHandleType.RallyInfo);
}
