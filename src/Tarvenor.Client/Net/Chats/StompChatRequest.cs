using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tarvenor.Net.Sockets;

namespace Tarvenor.Net.Chats;

/// <summary>A request to a plugin of the chat server.</summary>
sealed class StompChatRequest : StompMessage
{
    /// <summary>Writes non-ASCII characters without escapes, which keeps requests short.</summary>
    static readonly JsonSerializerOptions s_compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <param name="isAnswered">Adds the correlation header, which the server returns in its response.</param>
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
