using Tarvenor.Frame.Locales;
using Tarvenor.Net.Chats;

namespace Tarvenor.Model.Chats;

/// <summary>What the chat knows of somebody who talks.</summary>
public sealed class ChatPlayerInfo
{
    public static readonly ChatPlayerInfo NULL_PLAYER_INFO = new() { PlayerName = "Unknown" };

    /// <summary>-1 for somebody unknown.</summary>
    public int PlayerId { get; init; } = -1;
    /// <summary>As its owner wrote it.</summary>
    public string PlayerName { get; set; } = "";
    public int AvatarId { get; set; }
    /// <summary>As on the wire; -1 without an alliance.</summary>
    public int AllianceRank { get; set; }
    public int VipLevel { get; set; }

    public static ChatPlayerInfo Of(Shr.PlayerInfo player) => new()
    {
        PlayerId = player.id,
        PlayerName = player.name,
        AvatarId = player.avatar,
        AllianceRank = player.alliance == null ? -1 : (int)player.allianceRank,
        VipLevel = player.vipLevel,
    };

    public static ChatPlayerInfo CreateFromCoreChatUser(IChatUser user) => new()
    {
        PlayerId = unchecked((int)user.Id),
        PlayerName = user.Metadata.Text("public_nickname"),
        AvatarId = (int)user.Metadata.Number("public_avatar"),
        AllianceRank = (int)user.Metadata.Number("public_allianceRank", -1),
        VipLevel = (int)user.Metadata.Number("public_vipLevel"),
    };

    /// <summary>The sender of lines that the client writes itself. From then on, unknown players bear this name, too.</summary>
    public static ChatPlayerInfo CreateLocalSystemMessagePlayer()
    {
        NULL_PLAYER_INFO.PlayerName = LocalizationManager.GetString("base.chat.local_system_message_username");
        NULL_PLAYER_INFO.AvatarId = -1;
        return NULL_PLAYER_INFO;
    }
}
