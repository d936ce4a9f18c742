using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Creates the message with the details of an alliance, and sends it to the members whenever its row has changed.</summary>
sealed class AllianceDetails(AllianceBook alliances, AllianceNews news, StaticDataBook definitions) : IWorldFollowUp
{
    public void Follow(PushQueue push)
    {
        foreach (var alliance in alliances.Changed)
            foreach (long player in news.PlayersOf(alliance)) push.Save(player, Message(alliance, player));
    }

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
