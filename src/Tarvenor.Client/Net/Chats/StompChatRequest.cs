using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tarvenor.Net.Sockets;

namespace Tarvenor.Net.Chats;

/// A request to a plugin of the chat server.
sealed class StompChatRequest : StompMessage
{
    /// Keeps letters as they are. Only what JSON itself demands is escaped, besides some symbols.
    static readonly JsonSerializerOptions s_compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <param name="isAnswered">The server gives back the correlation value in its answer.</param>
    public StompChatRequest(string plugin, string method, string channel, long player, JsonObject body, bool isAnswered = true)
        : base(StompConstants.COMMAND_SEND, body.ToJsonString(s_compact))
    {
        SetHeader(StompConstants.HEADER_DESTINATION, string.Create(CultureInfo.InvariantCulture, $"/queue/{player}"));
        SetHeader(CoreStompSocketConstants.HEADER_TOPIC, channel);
        SetHeader(CoreStompSocketConstants.HEADER_PLUGIN, plugin);
        SetHeader(CoreStompSocketConstants.HEADER_PLUGIN_METHOD, method);
        SetHeader(StompConstants.HEADER_CONTENT_LENGTH, Encoding.UTF8.GetByteCount(Body).ToString(CultureInfo.InvariantCulture));
        if (isAnswered) SetHeader(CoreStompSocketConstants.HEADER_CORRELATION, ChatConstants.EMPTY_COORELATION_VALUE);
    }
}
