using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Alliances;

/// The page of one alliance.
sealed class AllianceDetails(AllianceBook alliances, AllianceNews news, StaticDataBook definitions)
{
    public int LevelOf(AllianceRow alliance) => definitions.Data.allianceLevelData.Last(level => level.experienceForLevel <= alliance.Experience).level;

    /// The internal description is for members only.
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
