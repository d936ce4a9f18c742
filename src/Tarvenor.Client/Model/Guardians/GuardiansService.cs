/*
 * Turns each order into a request to the server and handles the answers in HandleResponse. A
 * guardian that arrives is dispatched with its action through ChangedSignal, which is bound to the
 * command that updates GuardiansModel, and then resolves the typed promise that Summon and Evolve
 * return.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Guardians;

/// <summary>Sends the player's guardian orders, and passes on the guardians that the server answers or pushes.</summary>
public sealed class GuardiansService : TvService, IGuardiansService
{
    public const string SERVICE_NAME = "guardians";
    public const string METHOD_SUMMON = "summon";
    public const string METHOD_EVOLVE = "evolve";
    /// <summary>
    /// The method names sent to the server differ from the C# ones here, so renaming SetFree must
    /// not change this string.
    /// </summary>
    public const string METHOD_SET_FREE = "release";
    public const string METHOD_SET_ALL_FREE = "release_all";
    public const string METHOD_SACRIFICE = "sacrifice";
    public const string METHOD_SET_AS_CITY_GUARDIAN = "update_city_guardian";

    static readonly Type[] s_associatedResponses = [typeof(Resp.Guardian)];

    [Inject] public GuardiansServiceChangedSignal ChangedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Guardian> Summon(string guardianId) => SendRequest<Resp.Guardian>(METHOD_SUMMON, new Req.SummonGuardian { guardianId = guardianId });
    public Promise<Resp.Guardian> Evolve(string guardianId) => SendRequest<Resp.Guardian>(METHOD_EVOLVE, new Req.EvolveGuardian { guardianId = guardianId });
    /// <summary>
    /// Captives of different owners can be of the same kind, so the order needs the unique id
    /// instead of the kind.
    /// </summary>
    public Promise SetFree(long uniqueId) => SendRequest(METHOD_SET_FREE, new Req.ReleaseGuardian { id = uniqueId });
    public Promise SetAllFree() => SendRequest(METHOD_SET_ALL_FREE);
    public Promise Sacrifice(long uniqueId) => SendRequest(METHOD_SACRIFICE, new Req.SacrificeGuardian { id = uniqueId });
    public Promise SetAsCityGuardian(long uniqueId) => SendRequest(METHOD_SET_AS_CITY_GUARDIAN, new Req.GuardianId { id = uniqueId });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // An answer without a guardian stops here: it neither reaches the model nor resolves a
        // promise.
        if (response is not Resp.Guardian guardian) return;
        // The signal goes before the promise, so the model's update is triggered before the
        // waiting caller is told.
        ChangedSignal.Dispatch(guardian, action);
        ResolvePromise(guardian);
    }
}
