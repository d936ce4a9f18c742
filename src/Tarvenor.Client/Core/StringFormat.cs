using System.Text;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Core;

/// Puts values into texts, written as the game's language writes them.
public static class StringFormat
{
    /// An argument that is null leaves its place empty; a place without argument throws.
    public static string Format(string format, params ReadOnlySpan<object?> args) => string.Format(VexelCultureInfo.CurrentCulture, format, args);

    /// For people who look for a fault: the bytes as numbers, and as letters where they are any.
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
