using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Alliances;

/// Creates the message with the details of an alliance.
sealed class AllianceDetails(AllianceBook alliances, AllianceNews news, StaticDataBook definitions)
{
    public int LevelOf(AllianceRow alliance) => definitions.Data.allianceLevelData.Last(level => level.experienceForLevel <= alliance.Experience).level;

    /// The internal description is only included for members.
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
