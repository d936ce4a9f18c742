/*
 * Builds messages from JSON by reflection and turns messages into text, so that tests can compare
 * them without code for each type. Create makes an empty message by its wire name and hands it to
 * Fill, which sets the properties; Fill and ToValue call each other for nested messages. Describe
 * matches strings and byte arrays before IEnumerable, since they are sequences, too.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Tarvenor.Proto.Tests;

/// <summary>Fills messages from JSON in the format of the examples, and converts their contents to text.</summary>
static class JsonMessages
{
    public static WireMessage Create(string wireName, string json)
    {
        var message = MessageRegistry.Create(wireName)!;
        using var document = JsonDocument.Parse(json);
        Fill(message, document.RootElement);
        return message;
    }

    /// <summary>Contains all values including defaults, so that equal texts mean equal messages.</summary>
    public static string Describe(object? value) => value switch
    {
        WireMessage message => $"{{{string.Join(", ", Fields(message).Select(field => $"{field.Name}: {Describe(field.GetValue(message))}"))}}}",
        string text => $"\"{text}\"",
        byte[] bytes => Convert.ToHexString(bytes),
        IEnumerable list => $"[{string.Join(", ", list.Cast<object>().Select(Describe))}]",
        0f or 0d => "0",                // -0 is encoded as 0
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "null",
    };

    static IEnumerable<System.Reflection.PropertyInfo> Fields(WireMessage message) => message.GetType().GetProperties().Where(property => property.CanWrite);

    static void Fill(WireMessage message, JsonElement values)
    {
        foreach (var value in values.EnumerateObject())
        {
            // GetProperty is case-sensitive, so a JSON name must be spelt exactly like the
            // property.
            var field = message.GetType().GetProperty(value.Name)!;
            // An array is added to the list that the message already holds, whose type argument
            // gives the element type.
            if (value.Value.ValueKind != JsonValueKind.Array) field.SetValue(message, ToValue(value.Value, field.PropertyType));
            else foreach (var element in value.Value.EnumerateArray())
                ((IList)field.GetValue(message)!).Add(ToValue(element, field.PropertyType.GenericTypeArguments[0]));
        }
    }

    static object ToValue(JsonElement json, Type type)
    {
        if (type == typeof(byte[])) return json.GetBytesFromBase64();
        if (type.IsEnum) return Enum.Parse(type, json.GetString()!);
        // JsonElement.ToString gives the raw digits of a number, so a long keeps them all instead
        // of passing through a double.
        if (json.ValueKind != JsonValueKind.Object) return Convert.ChangeType(json.ToString(), type, CultureInfo.InvariantCulture);
        var message = (WireMessage)Activator.CreateInstance(type)!;
        Fill(message, json);
        return message;
    }
}
