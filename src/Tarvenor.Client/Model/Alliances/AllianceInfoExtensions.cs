namespace Tarvenor.Model.Alliances;

public static class AllianceInfoExtensions
{
    /// <summary>A record of its own, which outlives the message that contains the original.</summary>
    public static Shr.AllianceInfo Copy(this Shr.AllianceInfo info) => new()
    {
        id = info.id,
        name = info.name,
        tag = info.tag,
        memberCount = info.memberCount,
        power = info.power,
        joinMode = info.joinMode,
        languageFlag = info.languageFlag,
    };
}
