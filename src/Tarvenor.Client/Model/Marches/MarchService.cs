/*
 * Turns each kind of march the player can send into a request and passes incoming marches on. Army
 * and rally sends build their message in CreateMarch; rallies then go through SendRally and trades
 * through SendTrade. Responses arrive in HandleResponse, which settles the caller's promise and
 * hands extended marches to ExtendedMarchResponseSignal, whose bound command takes them further.
 * Refusals arrive in HandleError, which shows one of them itself and sends the known others out
 * through MarchErrorSignal. No march is kept here.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Model.Marches;

/// <summary>Sends the player's marches, and passes on the marches that the server answers or pushes.</summary>
public sealed class MarchService : TvService, IMarchService
{
    public const string SERVICE_NAME = "march";
    public const string METHOD_SEND = "send";
    public const string METHOD_SEND_SPY = "spy";
    public const string METHOD_SEND_RECALL = "recall";
    public const string METHOD_SEND_RECALL_ALL_MARCHES = "recall_all";
    public const string METHOD_INFO = "info";
    public const string METHOD_START_RALLY = "rally/start";
    public const string METHOD_JOIN_RALLY = "rally/join";
    public const string METHOD_TRADE = "trade";

    /// <summary>
    /// The capacity refusal is recognised by group and code together, whereas the other refusals in
    /// HandleError are matched by code alone.
    /// </summary>
    const int ERROR_GROUP = 3, ERROR_CODE_TROOP_CAPACITY_EXCEEDED = RefusalCode.ARMY_TOO_LARGE;

    /// <summary>
    /// These are the two types that HandleResponse switches on, so a type added here needs a case
    /// there as well.
    /// </summary>
    static readonly Type[] s_associatedResponses = [typeof(Resp.March), typeof(Resp.ExtendedMarch)];

    /// <summary>
    /// Several of these can be under way at once: MarchOrders keys a recall by its march, so two
    /// marches may be recalled together, and MarchLoadRequests may ask about several ids in a row.
    /// </summary>
    public MarchService() => AllowedConcurrentMethods = [METHOD_INFO, METHOD_SEND_RECALL];

    [Inject] public ExtendedMarchResponseSignal ExtendedMarchResponseSignal { get; set; }
    [Inject] public MarchErrorSignal MarchErrorSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise SendArmy(
        long targetId, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, WmEntityType targetType, bool shield,
        int cost, UiResourceType costResource, UiMarchType marchType)
    {
        var march = CreateMarch(UiEnumHelper.Convert(targetType), targetId, troops, guardian, shield, cost, costResource);
        // With Invalid the field is left as the new request has it, and no converted value is
        // sent.
        if (marchType != UiMarchType.Invalid) march.marchType = UiEnumHelper.Convert(marchType);
        return SendRequest(METHOD_SEND, march);
    }

    public Promise SendDungeonRally(
        bool isInitiator, long dungeonId, long apostateId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield,
        int cost, UiResourceType costResource)
    {
        // The dungeon is the target of the march, and the apostate goes along as the child target
        // within it.
        var march = CreateMarch(TargetType_DUNGEON, dungeonId, troops, guardian, shield, cost, costResource);
        march.targetChildId = apostateId;
        return SendRally(isInitiator, startDelay, march);
    }

    public Promise SendCityRally(bool isInitiator, long cityId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield) =>
        SendRally(isInitiator, startDelay, CreateMarch(TargetType_PLAYER, cityId, troops, guardian, shield));

    public Promise SendAllianceBuildingRally(
        bool isInitiator, long buildingId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield, Shr.MarchType marchType) =>
        SendRally(isInitiator, startDelay, CreateMarch(TargetType_ALLIANCE_BUILDING, buildingId, troops, guardian, shield), marchType);

    public Promise SendThroneWarsLocationRally(
        bool isInitiator, long locationId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield, Shr.MarchType marchType) =>
        SendRally(isInitiator, startDelay, CreateMarch(TargetType_THRONE_WARS_LOCATION, locationId, troops, guardian, shield), marchType);

    /// <summary>
    /// The rally is named by rallyId, so the target id stays 0 and the start delay is 0. The other
    /// rally methods can also join, with isInitiator false, but they send a real target and leave
    /// rallyId unset.
    /// </summary>
    public Promise JoinRally(long rallyId, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield)
    {
        var march = CreateMarch(TargetType_PLAYER, 0, troops, guardian, shield);
        march.rallyId = rallyId;
        return SendRally(isInitiator: false, startDelay: 0, march);
    }

    /// <summary>
    /// A spy march has no army, so it does not go through CreateMarch. Its cost is filled in on
    /// each call, even for an amount of 0.
    /// </summary>
    public Promise SendSpy(long targetId, WmEntityType targetType, int cost, UiResourceType costResource, bool shield) =>
        SendRequest(METHOD_SEND_SPY, new Req.March
        {
            targetObjectId = targetId,
            targetType = UiEnumHelper.Convert(targetType),
            confirmedShieldLoss = shield,
            cost = new() { resourceName = UiEnumHelper.Convert(costResource), amount = cost },
        });

    public Promise RecallMarch(long marchId) => SendRequest(METHOD_SEND_RECALL, new Req.MarchRecallRequest { id = marchId });
    public Promise RecallAllMarches() => SendRequest(METHOD_SEND_RECALL_ALL_MARCHES);

    /// <summary>
    /// Callers fill in one id and pass 0 for the other. Negative ids are raised to 0 as well, so
    /// Info(-1, 42) asks about farming ground 42 without naming a march.
    /// </summary>
    public Promise<Resp.ExtendedMarch> Info(long marchId, long farmingGroundId) => Ask<Resp.ExtendedMarch>(
        METHOD_INFO, new Req.MarchInfoRequest { marchId = Math.Max(0, marchId), farmingGroundId = Math.Max(0, farmingGroundId) });

    public Promise<Resp.ExtendedMarch> SendTradeToPlayer(int playerId, UiResourceType resource, long amount) =>
        SendTrade(TargetType_PLAYER, playerId, resource, amount);

    public Promise<Resp.ExtendedMarch> SendTradeToCity(long cityId, UiResourceType resource, long amount) =>
        SendTrade(TargetType_CITY, cityId, resource, amount);

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            // A plain march goes to the waiting caller alone; no signal is dispatched for it.
            case Resp.March march:
                ResolvePromise(march);
                break;
            case Resp.ExtendedMarch march:
                // The signal goes out before the promise is settled, and carries the action so
                // that its receivers can tell what kind of change this is.
                ExtendedMarchResponseSignal.Dispatch(march, action);
                ResolvePromise(march);
                break;
        }
    }

    /// <summary>
    /// Returns true if the error was dealt with here, and false for codes that UiMarchErrorType
    /// does not define.
    /// </summary>
    protected override bool HandleError(Resp.GameError error)
    {
        // Tested first, so this refusal is shown as a non-fatal error and does not reach
        // MarchErrorSignal.
        if (error is { errorGroup: ERROR_GROUP, errorCode: ERROR_CODE_TROOP_CAPACITY_EXCEEDED })
        {
            ShowIngameError(error, isFatal: false);
            return true;
        }
        // The cast accepts any number, so IsDefined has to filter it. None needs its own test
        // because it is a defined member: code 38 becomes DungeonExpired and is dispatched, while
        // -1 becomes None and returns false.
        var type = (UiMarchErrorType)error.errorCode;
        if (type == UiMarchErrorType.None || !Enum.IsDefined(type)) return false;
        MarchErrorSignal.Dispatch(type, error.errorGroup);
        return true;
    }

    /// <summary>
    /// Builds the message that army and rally marches share. A guardian of -1 means none and gives
    /// an empty list; an Invalid costResource gives a null cost, whatever the amount. The troops
    /// are copied into a new list here, entries with amount 0 included, so later changes to the
    /// caller's dictionary do not reach the request. The dictionary must not be null.
    /// </summary>
    static Req.March CreateMarch(
        Shr.TargetType targetType, long targetId, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield,
        int cost = 0, UiResourceType costResource = UiResourceType.Invalid) => new()
    {
        targetType = targetType,
        targetObjectId = targetId,
        confirmedShieldLoss = shield,
        cost = costResource == UiResourceType.Invalid ? null : new() { resourceName = UiEnumHelper.Convert(costResource), amount = cost },
        army = new()
        {
            guardians = guardian == -1 ? [] : [new() { id = guardian }],
            troops = [.. troops.Select(troop => new Resp.Troop { troopId = troop.Key, amount = troop.Value })],
        },
    };

    /// <summary>
    /// Writes startDelay and marchType into the given march, replacing what was there, so a march
    /// type has to come in as the argument. Without one, MarchType_INVALID is sent.
    /// </summary>
    Promise SendRally(bool isInitiator, int startDelay, Req.March march, Shr.MarchType marchType = Shr.MarchType.MarchType_INVALID)
    {
        march.startDelay = startDelay;
        march.marchType = marchType;
        return SendRequest(isInitiator ? METHOD_START_RALLY : METHOD_JOIN_RALLY, new Req.RallyAttack { march = march });
    }

    Promise<Resp.ExtendedMarch> SendTrade(Shr.TargetType targetType, long targetId, UiResourceType resource, long amount)
    {
        // A trade names its resource by text, so the UI value is converted to the shared enum and
        // then looked up as a string. March costs carry the enum value itself.
        string resourceName = EnumValuesCache.Instance.GetStringValue<Shr.ResourceName>((int)UiEnumHelper.Convert(resource));
        return SendRequest<Resp.ExtendedMarch>(METHOD_TRADE, new Req.Trade
        {
            march = new() { targetType = targetType, targetObjectId = targetId },
            resources = [new() { resourceName = resourceName, amount = amount }],
        });
    }
}
