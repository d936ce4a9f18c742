using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Chats;

/// Lets a player into a channel that is not for everybody. Its key is the channel's name.
[Table("chat_member")]
public sealed class ChatMemberRow : Row;
