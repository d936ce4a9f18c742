/*
 * Gives callers a read-only view of a channel's name and metadata.
 */
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

public interface IChatChannel
{
    string Name { get; }
    JsonNode? Metadata { get; }
}
