using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

/// Reads JSON of which any member may be missing or of another type.
public static class ChatJson
{
    /// A member that stands there twice would fail wherever it is read.
    static readonly JsonDocumentOptions s_strict = new() { AllowDuplicateProperties = false };

    /// Throws a `JsonException` if the text is no JSON.
    public static JsonNode? Parse(string text) => JsonNode.Parse(text, documentOptions: s_strict);

    public static JsonNode? Member(this JsonNode? node, string name) => (node as JsonObject)?[name];

    /// Empty if it is missing or no text.
    public static string Text(this JsonNode? node, string name) =>
        node.Member(name) is JsonValue value && value.TryGetValue(out string? text) ? text : "";

    /// Numbers may be written as text.
    public static long Number(this JsonNode? node, string name, long fallback = 0) => node.Member(name)?.AsNumber() ?? fallback;

    public static long? AsNumber(this JsonNode node) =>
        node is JsonValue && long.TryParse(node.ToString(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : null;

    /// The elements of an array, or the members of an object.
    public static IEnumerable<JsonNode?> Elements(this JsonNode? node, string name) => node.Member(name) switch
    {
        JsonArray array => array,
        JsonObject members => members.Select(member => member.Value),
        _ => [],
    };

    public static bool IsSame(JsonNode? one, JsonNode? other) => JsonNode.DeepEquals(one, other);
}
