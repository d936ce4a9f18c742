using Tarvenor.Frame.Orders;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Rules;

namespace Tarvenor.Model.Alliances;

/// <summary>The player's orders that concern his alliance. A method returns false while the last order with its key is pending;
/// otherwise it calls `done` or `failed`.
/// What changed arrives as pushes, which may come just after `done`.</summary>
public sealed class AllianceOrders
{
    /// <summary>The keys for joining, applying, leaving, founding and disbanding; for the alliance's name and settings;
    /// and for lists that a screen loads.</summary>
    public static readonly OrderKey MembershipKey = new("alliance membership"), EditKey = new("edit alliance"), LoadKey = new("load alliances");
    public static readonly OrderKey ClaimGiftsKey = new("claim gifts"), ClearGiftsKey = new("clear gifts");
    public static readonly OrderKey ClaimDonationRewardKey = new("claim donation reward");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IAlliancesService Service { get; set; }
    [Inject] public AlliancesDataModel Model { get; set; }

    public static OrderKey KeyOfText(bool isInternal) => new("edit alliance text", isInternal ? 1 : 0);
    public static OrderKey KeyOfDetail(int allianceId) => new("alliance detail", allianceId);
    public static OrderKey KeyOfMember(int playerId) => new("alliance member", playerId);
    public static OrderKey KeyOfRequest(long requestId) => new("join request", requestId);
    public static OrderKey KeyOfGift(long giftId) => new("claim gift", giftId);

    public bool Create(string name, string tag, int ankhsCost, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send(MembershipKey, service => service.Create(name, tag, ankhsCost), done, failed);
    public bool Join(int allianceId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send(MembershipKey, service => service.Join(allianceId), done, failed);
    public bool RequestInvite(int allianceId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send(MembershipKey, service => service.RequestInvite(allianceId), done, failed);
    public bool Leave(Action? done = null, Action<AnswerFailure>? failed = null) => Send(MembershipKey, service => service.Leave(), done, failed);
    public bool Disband(Action? done = null, Action<AnswerFailure>? failed = null) => Send(MembershipKey, service => service.Disband(), done, failed);

    /// <summary>Changes the alliance by one call of the service: `Edit(service => service.SetLocked(true))`.
    /// The call may be made some frames later, so it must not read a view's changing fields.</summary>
    public bool Edit(Action<IAlliancesService> send, Action? done = null, Action<AnswerFailure>? failed = null) => Send(EditKey, send, done, failed);

    /// <summary>Changes the alliance's public text or its internal one. While one is being saved, the other can be edited.</summary>
    public bool EditText(bool isInternal, string text, Action? done = null, Action<AnswerFailure>? failed = null) => Send(
        KeyOfText(isInternal), service => _ = isInternal ? service.EditInternalDescription(text) : service.EditDescription(text), done, failed);

    /// <summary>Promotes, demotes or dismisses a member, by one call of the service as in `Edit`.</summary>
    public bool ChangeMember(int playerId, Action<IAlliancesService> send, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send(KeyOfMember(playerId), send, done, failed);

    public bool AnswerRequest(long requestId, bool accept, Action? done = null, Action<AnswerFailure>? failed = null) => Send(
        KeyOfRequest(requestId), service => _ = accept ? service.JoinRequestAccept(requestId) : service.JoinRequestReject(requestId), done, failed);

    /// <summary>Loads a list, by one call of the service as in `Edit`.</summary>
    public bool Load(Action<IAlliancesService> send, Action? done = null, Action<AnswerFailure>? failed = null) => Send(LoadKey, send, done, failed);

    /// <summary>Loads what the page of an alliance shows. An alliance that has been disbanded leaves the lists, then `gone` is called.</summary>
    public bool LoadDetail(int allianceId, Action? gone = null) => Send(KeyOfDetail(allianceId), service => service.Detail(allianceId), null, failure =>
    {
        if (failure.Error is not { errorGroup: (int)GameErrorGroup.ALLIANCE, errorCode: RefusalCode.ALLIANCE_GONE }) return;
        Model.Remove(new() { id = allianceId });
        gone?.Invoke();
    });

    public bool ClaimGift(long giftId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send(KeyOfGift(giftId), service => service.ClaimGift(giftId), done, failed);
    public bool ClaimAllGifts(Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send(ClaimGiftsKey, service => service.ClaimAllGifts(), done, failed);
    public bool ClearExpiredGifts(Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send(ClearGiftsKey, service => service.ClearExpiredGifts(), done, failed);
    public bool ClaimDonationReward(Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send(ClaimDonationRewardKey, service => service.ClaimDpDonationLeaderBoardReward(), done, failed);

    bool Send(OrderKey key, Action<IAlliancesService> send, Action? done, Action<AnswerFailure>? failed) =>
        Sender.Send(key, Service, () => send(Service), done, failed);
}
