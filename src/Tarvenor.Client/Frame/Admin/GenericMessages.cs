using System.Globalization;

namespace Tarvenor.Frame.Admin;

/// <summary>Builds the named arguments of developer commands. Numbers travel as decimal text, enumeration values by their names.</summary>
static class GenericMessages
{
    public static Req.GenericMessage Of(params IEnumerable<(string Key, object Value)> fields) =>
        new() { fields = [.. fields.Select(field => new Req.GenericMessageField { key = field.Key, value = Text(field.Value) })] };

    public static Dictionary<string, string> Form(params IEnumerable<(string Key, object Value)> fields) =>
        fields.ToDictionary(field => field.Key, field => Text(field.Value));

    static string Text(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
