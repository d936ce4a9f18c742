using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Troops;

/// Hears of troops.
public sealed class TroopService : TvService, ITroopService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Troop), typeof(Resp.HealingTroops)];

    [Inject] public TroopServiceChangedSignal ChangedSignal { get; set; }

    public override string ServiceName => "troops";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise RequestHealingHelp() => SendRequest("requestassistance");

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.Troop troop) ChangedSignal.Dispatch(troop, action);
        ResolvePromise();
    }
}
