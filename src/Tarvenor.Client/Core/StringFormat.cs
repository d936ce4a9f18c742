using System.Text;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Core;

/// <summary>Puts values into texts, written as the game's language writes them.</summary>
public static class StringFormat
{
    /// <summary>An argument that is null leaves its place empty; a place without argument throws.</summary>
    public static string Format(string format, params ReadOnlySpan<object?> args) => string.Format(VexelCultureInfo.CurrentCulture, format, args);

    /// <summary>Writes into `room` and returns that part of it.
    /// The text becomes a string only if it does not fit, or if the format is more than one plain place.</summary>
    public static ReadOnlySpan<char> Write(Span<char> room, string format, double number)
    {
        int open = format.IndexOf("{0", StringComparison.Ordinal), close = format.IndexOf('}');
        if (open < 0 || close < open || format.AsSpan().CountAny('{', '}') != 2 || format[open + 2] is not (':' or '}')) return Format(format, number);
        ReadOnlySpan<char> before = format.AsSpan(0, open), style = format.AsSpan()[Math.Min(open + 3, close)..close], after = format.AsSpan(close + 1);
        if (!before.TryCopyTo(room) || !number.TryFormat(room[open..], out int digits, style, VexelCultureInfo.CurrentCulture)) return Format(format, number);
        return after.TryCopyTo(room[(open + digits)..]) ? room[..(open + digits + after.Length)] : Format(format, number);
    }

    /// <summary>For people who look for a fault: the bytes as numbers, and as letters where they are any.</summary>
    public static string PrintByteArray(byte[] bytes)
    {
        var text = new StringBuilder("byte[] {");
        for (int i = 0; i < bytes.Length; i++) text.Append(i == 0 ? " " : ", ").Append(bytes[i]);
        text.Append(" } Raw Data: '");
        foreach (byte b in bytes)
            if (b != 0) text.Append((char)b);
        return text.Append('\'').ToString();
    }
}
