using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Tarvenor.Net;

namespace Tarvenor.Frame.Master;

/// <summary>The records of the master server as JSON. Requests travel in UTF-16, answers in one byte for each letter.</summary>
public sealed class MasterGameDataFactory : IGameDataFactory
{
    static readonly JsonSerializerOptions s_json =
        new() { IncludeFields = true, TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepDefaultsForNull } } };
    static readonly Dictionary<string, Type> m_messageTypeToVoType = new()
    {
        ["error"] = typeof(MasterError),
        ["directplay"] = typeof(MasterDirectPlayResponse),
        ["play"] = typeof(MasterPlayRequest),
        ["supportlinkrequest"] = typeof(MasterSupportLinkRequest),
        ["supportlinkresponse"] = typeof(MasterSupportLinkResponse),
    };
    static readonly Dictionary<Type, string> m_voTypeToMessageType = m_messageTypeToVoType.ToDictionary(t => t.Value, t => t.Key);

    public string? GetMessageType(object message) => m_voTypeToMessageType.GetValueOrDefault(message.GetType());

    public object? Deserialize(string messageType, byte[] data) => Deserialize(messageType, Encoding.Latin1.GetString(data));
    public object? Deserialize(string messageType, string data) =>
        m_messageTypeToVoType.TryGetValue(messageType, out var type) ? JsonSerializer.Deserialize(data, type, s_json) : null;

    public byte[] Serialize(object message) => Encoding.Unicode.GetBytes(SerializeString(message));
    public string SerializeString(object message) => JsonSerializer.Serialize(message, message.GetType(), s_json);

    /// <summary>A null counts as a member that is left out, so no text of a record is ever missing.</summary>
    static void KeepDefaultsForNull(JsonTypeInfo record)
    {
        foreach (var member in record.Properties)
            if (member.PropertyType == typeof(string) && member.Set is { } set) member.Set = (target, value) => set(target, value ?? "");
    }
}
