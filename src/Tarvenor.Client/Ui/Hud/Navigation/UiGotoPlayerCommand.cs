/*
 * Retains itself, notes where the player is, and asks the server for the coordinates. Exactly one
 * handler should end the request: it moves the map or reports the failure if the result is still
 * wanted, then releases the command in either case.
 */
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Asks the server where a player lives, then shows and selects his city.</summary>
public sealed class UiGotoPlayerCommand : UiGoToMapCommand
{
    [Inject] public int PlayerId { get; set; }
    [Inject] public IDynamicMapDataService MapService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    /// <summary>Whom the player wanted to visit last.</summary>
    static int s_wanted;

    Place m_place;

    public override void Execute()
    {
        Retain();
        m_place = Place.Here;
        s_wanted = PlayerId;
        AnswerWatch.Run<Resp.PlaceableCoordinates>("map", () => MapService.PlayerCoordinates(PlayerId), OnPlayerCoordinates, OnFailed);
    }

    /// <summary>
    /// The id is shared by all instances: if player 8 is requested while player 5 is pending, the
    /// answer for 5 is dropped. Leaving the starting place drops it too.
    /// </summary>
    bool IsWanted => PlayerId == s_wanted && !m_place.IsLeft;

    void OnPlayerCoordinates(Resp.PlaceableCoordinates? answer)
    {
        if (answer?.coordinates is { } city && IsWanted) GoTo(new(city.x, city.y), WmEntityType.City);
        Release();
    }

    void OnFailed(AnswerFailure failure)
    {
        if (IsWanted) MessageBoxTools.ShowNoAnswer(failure);
        Release();
    }
}
