using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Players;

/// <summary>A player as screens show one. Copied, not shared.</summary>
public struct UiPlayerInfo
{
    /// <summary>What providers answer when there is nobody to tell about.</summary>
    public static readonly UiPlayerInfo m_null = new() { id = -1 };

    public int id;
    public string? name;
    /// <summary>The name of an alliance without a tag. Empty outside of alliances.</summary>
    public string? allianceTag;
    /// <summary>-1 outside of alliances.</summary>
    public long allianceId;
    public long power;
    public int avatar;
    public int palaceLevel;
    public UiAllianceRank allianceRank;
    public int vipLevel;
    public int vipPoints;
    /// <summary>On the server's clock.</summary>
    public long vipActiveUntil;

    public UiPlayerInfo(Shr.PlayerInfo? player)
    {
        id = player?.id ?? -1;
        name = player?.name ?? "";
        allianceTag = player?.alliance is { } alliance ? alliance.tag is { Length: > 0 } tag ? tag : alliance.name : "";
        allianceId = player?.alliance?.id ?? -1;
        allianceRank = UiAllianceRank.Invalid;
        if (player == null) return;
        power = player.power;
        avatar = player.avatar;
        palaceLevel = player.palaceLevel;
        allianceRank = UiEnumHelper.Convert(player.allianceRank);
        vipLevel = player.vipLevel;
        vipPoints = player.vipPoints;
        vipActiveUntil = player.vipActiveUntil;
    }

    public static bool IsNull(UiPlayerInfo player) => player.id < 0;
}
