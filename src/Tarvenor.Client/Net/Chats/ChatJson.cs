using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

/// <summary>Reads JSON leniently: members may be missing or have another type.</summary>
public static class ChatJson
{
    /// <summary>Rejects duplicate members, which would otherwise throw wherever they are read.</summary>
    static readonly JsonDocumentOptions s_strict = new() { AllowDuplicateProperties = false };

    /// <summary>Throws a `JsonException` for invalid JSON.</summary>
    public static JsonNode? Parse(string text) => JsonNode.Parse(text, documentOptions: s_strict);

    public static JsonNode? Member(this JsonNode? node, string name) => (node as JsonObject)?[name];

    /// <summary>Returns an empty string if the member is missing or is not a string.</summary>
    public static string Text(this JsonNode? node, string name) =>
        node.Member(name) is JsonValue value && value.TryGetValue(out string? text) ? text : "";

    /// <summary>Also accepts numbers that are written as strings.</summary>
    public static long Number(this JsonNode? node, string name, long fallback = 0) => node.Member(name)?.AsNumber() ?? fallback;

    public static long? AsNumber(this JsonNode node) =>
        node is JsonValue && long.TryParse(node.ToString(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : null;

    /// <summary>The elements of an array, or the members of an object.</summary>
    public static IEnumerable<JsonNode?> Elements(this JsonNode? node, string name) => node.Member(name) switch
    {
        JsonArray array => array,
        JsonObject members => members.Select(member => member.Value),
        _ => [],
    };

    public static bool IsSame(JsonNode? one, JsonNode? other) => JsonNode.DeepEquals(one, other);
}
