using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Missions;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Hunts;

/// <summary>Missions that require a kill of a beast at or above a certain level. They begin with the beasts around the player's city.</summary>
sealed class HuntGoal(World world, StaticDataBook definitions) : IMissionGoal
{
    public Resp.MissionType Type => Resp.MissionType.HUNT;

    public bool IsOpen(long player, MissionTable.Mission mission) =>
        world.Table<CityRow>().Get(player) is { IsPlaced: true } city
        && definitions.Data.mapSectors[MapSector.Of(city.Tile).Index].monsterTypes.Contains(mission.Target);

    public bool IsMet(long player, MissionTable.Mission mission) => world.Table<HuntRow>().Get(player, mission.Target)?.Level >= mission.Step;
}
