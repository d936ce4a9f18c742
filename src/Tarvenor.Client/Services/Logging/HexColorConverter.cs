/*
 * Stores a colour in JSON as the text from `CoreLoggerHelpers.ToHex` and parses it with
 * `Color.Hex`, to which a null string goes as an empty one.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tarvenor.Services.Logging;

/// <summary>Reads and writes colours as hexadecimal strings.</summary>
sealed class HexColorConverter : JsonConverter<Color>
{
    public override Color Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => Color.Hex(reader.GetString() ?? "");
    public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) => writer.WriteStringValue(CoreLoggerHelpers.ToHex(value));
}
