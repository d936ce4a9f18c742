/*
 * Gives callers a read-only view of a user, which later frames may change.
 */
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

public interface IChatUser
{
    long Id { get; }
    string Name { get; }
    UserStatus Status { get; }
    /// <summary>Seconds since 1970; -1 for never.</summary>
    long LastSeen { get; }
    JsonNode? Metadata { get; }
}
