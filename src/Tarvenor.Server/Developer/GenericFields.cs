using System.Globalization;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Developer;

/// <summary>Reads the named arguments of a developer command. A missing or malformed argument refuses the command.</summary>
static class GenericFields
{
    public static string Text(this Req.GenericMessage message, string key) =>
        message.fields.Find(field => field.key == key)?.value ?? throw Refusal.BadText();

    public static long Number(this Req.GenericMessage message, string key, long least = 0, long most = int.MaxValue)
    {
        if (!long.TryParse(message.Text(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)) throw Refusal.BadText();
        return number >= least && number <= most ? number : throw Refusal.LimitReached();
    }
}
