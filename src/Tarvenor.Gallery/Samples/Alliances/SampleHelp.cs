/*
 * Plays the help service and supplies the requests it works on. `SampleMembership.Join` calls
 * `FillRequests`, which puts the player's own and the incoming requests into the model. Granting
 * help then replaces an incoming request with one that has the player as a further helper.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Players;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>An offline double for help among members, and what they ask for.</summary>
sealed class SampleHelp : FakeService, IHelpRequestsService, ISampleData
{
    /// <summary>
    /// Helpers a request can have in total; `Request` subtracts those it has, so the remaining
    /// number follows from the list.
    /// </summary>
    const int ASSISTS = 5;

    [Inject] public HelpRequestsModel Model { get; set; }
    [Inject] public PlayerModel Player { get; set; }

    public override string ServiceName => HelpRequestsService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public void BindDoubles(Binder binder) => binder.Substitute<IHelpRequestsService, SampleHelp>();
    /// <summary>
    /// Requests need fellow members, so they come with the join through `FillRequests` and not at
    /// the start.
    /// </summary>
    public void Fill(Binder binder, long now) { }

    /// <summary>Fellow members ask for help, and two have helped the player.</summary>
    public static void FillRequests(Binder binder, List<Resp.AllianceMember> members)
    {
        // Expects the player at index 0, as `SampleMembership.Members` delivers, and at least six
        // allies, since `allies[5]` is used below.
        var (player, allies) = (members[0].member!, members.Skip(1).Select(member => member.member!).ToList());
        // The player's own requests come first, then the incoming ones. Request 21 has two helpers
        // and so 3 assists left. A null building makes a healing request, as in 22 and 12.
        binder.Get<HelpRequestsModel>().Initialize(
            [Request(21, player, Building(BuildingType_BARRACKS, level: 6), helpers: [.. allies.Take(2)]), Request(22, player, null, helpers: [])],
            [
                Request(11, allies[0], Building(BuildingType_PALACE, level: 14), helpers: []),
                Request(12, allies[3], null, helpers: [allies[0]]),
                Request(13, allies[5], Building(BuildingType_FARM, level: 3, Shr.CityBuildingState.CityBuildingState_DESTRUCTING), helpers: []),
            ]);
    }

    public Promise<Resp.HelpRequestListOwn?> ListSent() => Answer<Resp.HelpRequestListOwn?>(new());

    public Promise GrantHelp(long helpRequestId)
    {
        // An unknown id is passed over but still answered. Request 12 starts with one helper and 4
        // assists left; after the player's help it has two and 3.
        if (Model.GetIncoming().GetValueOrNull(helpRequestId) is { } request)
            Model.Update(Request(request.id, request.requester!, request.building, [.. request.helpers, Player.PlayerInfo!]), incoming: true);
        return AnswerEmpty();
    }

    public Promise AssistAll()
    {
        // The keys are copied first, because `GrantHelp` updates the model during the loop.
        foreach (long id in Model.GetIncoming().Keys.ToList()) GrantHelp(id);
        return AnswerEmpty();
    }

    static Resp.HelpRequest Request(long id, Shr.PlayerInfo requester, Resp.Building? building, List<Shr.PlayerInfo> helpers) => new()
    {
        id = id,
        requester = Copy(requester),
        type = building != null ? HelpRequestType_BuildingTask : HelpRequestType_HealingTask,
        building = building,
        remainingAssists = ASSISTS - helpers.Count,
        helpers = [.. helpers.Select(Copy)],
    };

    /// <summary>
    /// Takes over id, name and avatar, so a request neither shares the live player object nor
    /// carries its alliance or power.
    /// </summary>
    static Shr.PlayerInfo Copy(Shr.PlayerInfo player) => new() { id = player.id, name = player.name, avatar = player.avatar };

    static Resp.Building Building(
        Shr.BuildingType type, int level, Shr.CityBuildingState state = Shr.CityBuildingState.CityBuildingState_UPGRADING) =>
        new() { buildingType = type, level = level, cityBuildingState = state, slotId = 12 };
}
