using Tarvenor.Net;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Hud.Navigation;

/// Asks the server where a player lives, then shows and selects his city.
public sealed class UiGotoPlayerCommand : UiGoToMapCommand
{
    [Inject] public int PlayerId { get; set; }
    [Inject] public IDynamicMapDataService MapService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    public override void Execute()
    {
        Retain();
        AnswerWatch.Run<Resp.PlaceableCoordinates>("map", () => MapService.PlayerCoordinates(PlayerId), OnPlayerCoordinates, _ => Release());
    }

    void OnPlayerCoordinates(Resp.PlaceableCoordinates? answer)
    {
        if (answer?.coordinates is { } city) GoTo(new(city.x, city.y), WmEntityType.City);
        Release();
    }
}
