/*
 * Builds the troop requests and sorts the answers by their type. A Resp.Troop goes out on
 * ChangedSignal with the server's action, which leads to TroopDataModel through the bound command.
 * Resp.HealingTroops goes out on HealingSignal as a list of troops. In both cases the signal comes
 * before the promise is resolved, so that listeners are served before whoever waits for the
 * answer.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Troops;

/// <summary>Sends the player's troop orders, and passes on the troop records that the server answers or pushes.</summary>
public sealed class TroopService : TvService, ITroopService
{
    public const string SERVICE_NAME = "troops";
    public const string METHOD_PRODUCE = "produce";
    public const string METHOD_CANCEL_TRAIN = "cancel_train";
    public const string METHOD_HEAL = "heal";
    public const string METHOD_CANCEL_HEAL = "cancel_heal";
    public const string METHOD_REQUEST_HELP = "requestassistance";
    public const string METHOD_DESTROY = "destroy";

    /// <summary>
    /// Matches the cases in HandleResponse; a further response type needs an entry here and a case
    /// there.
    /// </summary>
    static readonly Type[] s_associatedResponses = [typeof(Resp.Troop), typeof(Resp.HealingTroops)];

    [Inject] public TroopServiceChangedSignal ChangedSignal { get; set; }
    [Inject] public TroopServiceHealingSignal HealingSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Troop> Produce(Shr.TroopId troopType, int amount, int premiumCost) =>
        SendRequest<Resp.Troop>(METHOD_PRODUCE, new Req.Troop { troopId = troopType, amount = amount, providedAnkhsCost = premiumCost });

    /// <summary>
    /// Names only the kind of troop, without an amount, so a part of a training cannot be cancelled
    /// through it.
    /// </summary>
    public Promise<Resp.Troop> CancelTrain(Shr.TroopId troopType) => SendRequest<Resp.Troop>(METHOD_CANCEL_TRAIN, new Req.Troop { troopId = troopType });

    public Promise<Resp.HealingTroops> Heal(IReadOnlyDictionary<UiTroopId, int> troops, int premiumCost)
    {
        var request = new Req.Heal { providedAnkhsCost = premiumCost };
        foreach (var (type, amount) in troops)
        {
            // Skipped kinds enter neither the list nor the sum: amounts of 5, 0 and 3 give two
            // entries and a sum of 8. If nothing is left, the request still goes out, with an
            // empty list and a sum of 0.
            if (amount < 1) continue;
            request.troops.Add(new() { troopId = UiEnumHelper.Convert(type), amount = amount });
            request.sum += amount;
        }
        return SendRequest<Resp.HealingTroops>(METHOD_HEAL, request);
    }

    public Promise CancelHeal() => SendRequest(METHOD_CANCEL_HEAL);
    public Promise RequestHealingHelp() => SendRequest(METHOD_REQUEST_HELP);
    public Promise Destroy(Shr.TroopId troopType, int amount) => SendRequest(METHOD_DESTROY, new Req.Troop { troopId = troopType, amount = amount });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.Troop troop:
                ChangedSignal.Dispatch(troop, action);
                ResolvePromise(troop);
                break;
            case Resp.HealingTroops healing:
                // Listeners get only the troops, without the action; the promise gets the whole
                // answer.
                HealingSignal.Dispatch(healing.troops);
                ResolvePromise(healing);
                break;
        }
    }
}
