/*
 * Stores help requests under their requester and keeps the clients of the alliance in step with
 * them. Add, Help and Remove change the table and then send the request to the alliance's players,
 * whom Readers finds through the requester. Help also shortens the task behind a player's request.
 * Follow drops requests whose task is over, Leave drops those of a departing member, and Tell and
 * Welcome send a player the requests that are open to them.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Server.Services.Helps;

/// <summary>The help requests in all alliances. Changes are sent to the requester and to all other members.</summary>
sealed class HelpBook(World world, AllianceBook alliances, AllianceNews news, HelpedWork work, StatBook stats) : IPlayerPart, IAlliancePart, IFollowUp
{
    /// <summary>Runs after all follow-ups that can end a task.</summary>
    public int Rank => 10;

    public IReadOnlyCollection<HelpRow> Of(long person) => world.Table<HelpRow>().Of(person);

    /// <summary>Returns the requests in the player's alliance.</summary>
    public IEnumerable<HelpRow> Around(long player) => alliances.MemberOf(player) is { } member
        ? world.Table<HelpRow>().All.Where(help => help.Owner != player && alliances.MemberOf(help.Owner)?.AllianceId == member.AllianceId)
        : [];

    /// <summary>Returns the requests that the player can help with. The client announces each of them after the login.</summary>
    public IEnumerable<HelpRow> OpenTo(long player) => Around(player).Where(help => CanHelp(player, help));

    /// <summary>
    /// With 2 helps remaining and person 7 among the helpers, 7 is refused and 8 may help. The
    /// alliance is not checked here, so callers must pair a person only with requests from the same
    /// alliance.
    /// </summary>
    public bool CanHelp(long person, HelpRow help) => help.Owner != person && help.Remaining > 0 && !help.Helpers.Contains(person);

    public HelpRow Add(long person, HelpRow help, PushQueue push)
    {
        // The id is also the key of the row, so it must be set before the row is added.
        help.Id = world.NextId();
        world.Table<HelpRow>().Add(person, help.Id, help);
        foreach (long player in Readers(help)) push.Save(player, Message(help));
        return help;
    }

    /// <summary>
    /// Expects that CanHelp holds for this person, since nothing is tested again here. A request
    /// with no helps left stays in the table.
    /// </summary>
    public void Help(long person, HelpRow help, PushQueue push)
    {
        world.Table<HelpRow>().Edit(help);
        help.Remaining--;
        help.Helpers.Add(person);
        stats.Add(person, StatNames.ALLIANCE_HELP_GIVEN);
        foreach (long player in Readers(help)) push.Save(player, Message(help));
        // A bot's task exists only in the row, so there is no timer to shorten.
        if (!alliances.IsBot(help.Owner)) work.Shorten(help, push);
    }

    public void Remove(HelpRow help, PushQueue push)
    {
        world.Table<HelpRow>().Remove(help);
        // Readers depends on the requester's alliance and not on the stored row, so it still works
        // after the removal.
        foreach (long player in Readers(help)) push.Delete(player, Message(help));
    }

    public Resp.HelpRequest Message(HelpRow help) => new()
    {
        id = help.Id,
        requester = news.Info(help.Owner),
        type = help.Type,
        building = help.Type == HelpRequestType_BuildingTask ? Building(help) : null,
        remainingAssists = help.Remaining,
        helpers = [.. help.Helpers.Select(news.Info)],
    };

    /// <summary>Removes a request when its task has ended for any reason.</summary>
    public void Follow(long player, PushQueue push)
    {
        // The copy is needed because Remove changes the table that is being read.
        foreach (var help in Of(player).Where(help => !work.IsRunning(help)).ToArray()) Remove(help, push);
    }

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.ownHelpRequests = [.. Of(player).Select(Message)];
        state.openHelpRequests = [.. OpenTo(player).Select(Message)];
    }

    public void Welcome(long player, AllianceRow alliance, PushQueue push) =>
        push.Save(player, new Resp.HelpRequestList { helpRequests = [.. OpenTo(player).Select(Message)] });

    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        // Other members learn of the removal only if the requester still belongs to the alliance
        // at this point, because Readers looks it up from there.
        foreach (var help in Of(person).ToArray()) Remove(help, push);
    }

    /// <summary>Returns the requester and all other members that are players.</summary>
    List<long> Readers(HelpRow help) => alliances.Of(help.Owner) is { } alliance ? news.PlayersOf(alliance) : [];

    /// <summary>
    /// A player's building is shown in its present state. For a bot, a building is made up from the
    /// type and level in the row.
    /// </summary>
    Resp.Building Building(HelpRow help) => work.Building(help.Owner, help.Building) is { } building
        ? BuildingBook.Message(building)
        : new() { buildingType = help.BotBuilding, level = help.BotLevel, cityBuildingState = Shr.CityBuildingState.CityBuildingState_UPGRADING };
}
