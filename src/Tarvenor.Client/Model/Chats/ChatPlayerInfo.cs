namespace Tarvenor.Model.Chats;

/// What the chat knows of somebody who talks.
public sealed class ChatPlayerInfo
{
    /// -1 for somebody unknown.
    public int PlayerId { get; init; } = -1;
    public string PlayerName { get; set; } = "";
    public int AvatarId { get; set; }
    /// As on the wire; -1 without an alliance.
    public int AllianceRank { get; set; }
    public int VipLevel { get; set; }
}
