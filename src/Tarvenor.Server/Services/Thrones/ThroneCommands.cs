/*
 * Lets developers change titles, the war and the throne directly, without marches or battles. The
 * commands check their input and then use the same ThroneWar, ThroneGuard and TitleBook methods as
 * the game, so guards, letters and schedules follow as usual.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>Developer commands for the throne wars.</summary>
[DeveloperCommands]
sealed class ThroneCommands(ThroneWar war, ThroneGuard guard, TitleBook titles, TitleNews news, MapBook map, AllianceGate gate, StaticDataBook definitions)
{
    /// <summary>Gives the player any title, including the ruler's, and takes it from its holder. An empty title removes the player's current one.</summary>
    [Method("player/set_title")]
    Answer SetTitle(long player, Req.GenericMessage request, PushQueue push)
    {
        string wanted = request.Text("title");
        if (wanted.Length > 0 && titles.Find(wanted) == null) throw Refusal.UnknownName();
        // The holder must be read before Give overwrites the entry. If A has the title and B gets
        // it, both A and B are told. The value is 0 if the title is free or the request is empty.
        long holder = titles.All.GetValueOrDefault(wanted);
        if (wanted.Length > 0) titles.Give(wanted, player);
        else titles.Take(player);
        news.Tell([holder, player], push);
        return Answer.Ack;
    }

    /// <summary>The duration is in seconds.</summary>
    [Method("throne_wars/start_or_extend_event")]
    Answer StartOrExtend(Req.GenericMessage request)
    {
        // A running war ends later by the duration, for example 3600 seconds after its planned
        // end; otherwise a war of that length starts now.
        war.StartOrExtend(request.Number("duration", least: 1, most: WEEK));
        return Answer.Ack;
    }

    [Method("throne_wars/end_event")]
    Answer End(PushQueue push)
    {
        // Without this check, the command would crown a ruler and plan the next war even though
        // none is running.
        if (!war.IsRunning) throw Refusal.WrongState();
        war.End(push);
        return Answer.Ack;
    }

    [Method("throne_wars/occupy_location")]
    Answer Occupy(long player, Req.GenericMessage request, PushQueue push)
    {
        Location(request);
        // The player's alliance gets the throne whether or not a war is running, and the guards
        // inside are sent home.
        guard.HandOver(gate.Own(player).Id, push);
        return Answer.Ack;
    }

    [Method("throne_wars/leave_location")]
    Answer Leave(Req.GenericMessage request, PushQueue push)
    {
        Location(request);
        guard.HandOver(0, push);
        return Answer.Ack;
    }

    [Method("throne_wars/remove_locations")]
    Answer Remove(PushQueue push)
    {
        // The guards must leave first, because Dismiss finds them through the throne and does
        // nothing once it is off the map.
        guard.Dismiss(push);
        if (war.Throne is { } throne) map.Remove(throne);
        return Answer.Ack;
    }

    /// <summary>Restores the throne at its original position.</summary>
    [Method("throne_wars/spawn_locations")]
    Answer Spawn()
    {
        // An existing throne is left alone, so repeating the command does not add a second one.
        if (war.Throne != null) return Answer.Ack;
        foreach (var location in definitions.Data.throneWarsLocations) map.Add(SectorSeeder.Throne(location), Tile.Of(location.coordinates));
        return Answer.Ack;
    }

    /// <summary>
    /// Only checks that the id is configured. The callers reach the throne through the war, not
    /// through this id.
    /// </summary>
    void Location(Req.GenericMessage request)
    {
        if (!definitions.Data.throneWarsLocations.Exists(location => location.locationId == request.Text("locationId"))) throw Refusal.UnknownId();
    }
}
