using Tarvenor.Frame.Services;
using Tarvenor.Net;
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Model.Watchtowers;

/// <summary>Asks the watchtower for targets near the city, and passes them on.</summary>
public sealed class WatchtowerService : TvService, IWatchtowerService
{
    public const string SERVICE_NAME = "watchtower";
    public const string METHOD_HUNT = "hunt";

    static readonly Type[] s_associatedResponses = [typeof(Resp.Propositions)];

    [Inject] public WatchtowerListReceivedSignal ListReceivedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Propositions> GetFarmingGrounds() => AskFor(PlaceableType_FARMINGGROUND);
    public Promise<Resp.Propositions> GetDungeons() => AskFor(PlaceableType_DUNGEON);
    public Promise<Resp.Propositions> GetCities() => AskFor(PlaceableType_CITY);
    public Promise<Resp.Propositions> GetMonsters() => AskFor(PlaceableType_MONSTER);

    public Promise<Resp.Propositions>? GetList(WmEntityType listType) => listType switch
    {
        WmEntityType.FarmingGround => GetFarmingGrounds(),
        WmEntityType.City => GetCities(),
        WmEntityType.Monster => GetMonsters(),
        WmEntityType.Dungeon => GetDungeons(),
        WmEntityType.March => null,
        _ => throw new ArgumentOutOfRangeException(nameof(listType), listType, null),
    };

    /// <summary>An answer without a list means that there are no targets.</summary>
    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        var propositions = response as Resp.Propositions ?? new();
        ListReceivedSignal.Dispatch(propositions);
        ResolvePromise(propositions);
    }

    /// <summary>Only the latest question is repeated, because an answer without targets would empty a list that came after it.</summary>
    Promise<Resp.Propositions> AskFor(Shr.PlaceableType placeableType) =>
        Ask<Resp.Propositions>(METHOD_HUNT, new Req.Proposition { placeableType = placeableType }, Repetition.WhileLatest);
}
