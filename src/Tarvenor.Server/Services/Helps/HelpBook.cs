using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Server.Services.Helps;

/// The requests for help in all alliances. Requesters and their allies hear of every change.
sealed class HelpBook(World world, AllianceBook alliances, AllianceNews news, HelpedWork work, StatBook stats) : IPlayerPart, IAlliancePart, IFollowUp
{
    /// After everything that ends work.
    public int Rank => 10;

    public IReadOnlyCollection<HelpRow> Of(long person) => world.Table<HelpRow>().Of(person);

    /// The requests of the player's allies.
    public IEnumerable<HelpRow> Around(long player) => alliances.MemberOf(player) is { } member
        ? world.Table<HelpRow>().All.Where(help => help.Owner != player && alliances.MemberOf(help.Owner)?.AllianceId == member.AllianceId)
        : [];

    /// Those that the player can help with. The client announces each of them at a login.
    public IEnumerable<HelpRow> OpenTo(long player) => Around(player).Where(help => CanHelp(player, help));

    public bool CanHelp(long person, HelpRow help) => help.Owner != person && help.Remaining > 0 && !help.Helpers.Contains(person);

    public HelpRow Add(long person, HelpRow help, PushQueue push)
    {
        help.Id = world.NextId();
        world.Table<HelpRow>().Add(person, help.Id, help);
        foreach (long player in Readers(help)) push.Save(player, Message(help));
        return help;
    }

    public void Help(long person, HelpRow help, PushQueue push)
    {
        world.Table<HelpRow>().Edit(help);
        help.Remaining--;
        help.Helpers.Add(person);
        stats.Add(person, StatNames.ALLIANCE_HELP_GIVEN);
        foreach (long player in Readers(help)) push.Save(player, Message(help));
        if (!alliances.IsBot(help.Owner)) work.Shorten(help, push);
    }

    public void Remove(HelpRow help, PushQueue push)
    {
        world.Table<HelpRow>().Remove(help);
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

    /// A request ends with its work, however that ended.
    public void Follow(long player, PushQueue push)
    {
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
        foreach (var help in Of(person).ToArray()) Remove(help, push);
    }

    /// The requester and all allies who are no bots.
    List<long> Readers(HelpRow help) => alliances.Of(help.Owner) is { } alliance ? news.PlayersOf(alliance) : [];

    Resp.Building Building(HelpRow help) => work.Building(help.Owner, help.Building) is { } building
        ? BuildingBook.Message(building)
        : new() { buildingType = help.BotBuilding, level = help.BotLevel, cityBuildingState = Shr.CityBuildingState.CityBuildingState_UPGRADING };
}
