using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Creates the message with the details of an alliance.</summary>
sealed class AllianceDetails(AllianceBook alliances, AllianceNews news, StaticDataBook definitions)
{
    public int LevelOf(AllianceRow alliance) => definitions.Data.allianceLevelData.Last(level => level.experienceForLevel <= alliance.Experience).level;

    /// <summary>The internal description is only included for members.</summary>
    public Resp.AllianceDetail Message(AllianceRow alliance, long reader) => new()
    {
        alliance = alliances.Info(alliance),
        owner = news.Info(alliances.LeaderOf(alliance.Id).Owner),
        description = alliance.Description,
        internalDescription = alliances.MemberOf(reader)?.AllianceId == alliance.Id ? alliance.InternalDescription : "",
        level = LevelOf(alliance),
        experience = alliance.Experience,
    };
}
