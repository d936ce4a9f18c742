/*
 * Packs the arguments of each developer request into one message and returns a promise for its
 * completion. Levels, percentages and coordinates are sent as given; only the farming ground's
 * amount is adjusted.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.WorldMap.Data;

/// <summary>Sends the developer requests that place a monster or a farming ground.</summary>
public sealed class SetupMapService : TvService, ISetupMapService
{
    public const string METHOD_PLACE_MONSTER = "placemonster";
    public const string METHOD_PLACE_FARMINGGROUND = "placefarmingground";

    public override string ServiceName => "game/api/setupmap";
    /// <summary>
    /// No response types are listed because the requests expect no typed answer.
    /// </summary>
    public override IReadOnlyList<Type> AssociatedResponses => [];

    public Promise PlaceMonster(string type, int level, int evolution, int health, int lifeTime, int x, int y) =>
        SendRequest(METHOD_PLACE_MONSTER, new Req.Monster
        {
            identifier = type,
            level = level,
            evolution = evolution,
            healthPercentage = health,
            lifeTimeInSeconds = lifeTime,
            coordinates = new() { x = x, y = y },
        });

    /// <summary>
    /// Negative amounts are raised to 0, the value that leaves the ground full: -5 is sent as 0,
    /// while 300 stays 300.
    /// </summary>
    public Promise PlaceFarmingGround(Shr.ResourceName type, int level, int x, int y, int currentAmount) =>
        SendRequest(METHOD_PLACE_FARMINGGROUND, new Req.FarmingGround
        {
            type = type,
            level = level,
            currentAmount = Math.Max(0, currentAmount),
            coordinates = new() { x = x, y = y },
        });

    /// <summary>
    /// The content is ignored, so the promise carries no value.
    /// </summary>
    protected override void HandleResponse(object? response, ServerActionType actionType, Headers? headers, string url) => ResolvePromise();
}
