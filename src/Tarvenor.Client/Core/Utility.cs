namespace Tarvenor.Core;

/// Sizes and addresses as text.
public static class Utility
{
    static readonly string[] s_sizeSuffixes = ["bytes", "KB", "MB", "GB", "TB", "PB", "EB"];

    /// As "1.5 KB", in steps of 1024.
    public static string BytesToSizeString(long bytes)
    {
        decimal value = bytes;
        int steps = 0;
        for (; Math.Abs(value) >= 1024; steps++) value /= 1024;
        return StringFormat.Format("{0:n1} {1}", value, s_sizeSuffixes[steps]);
    }

    /// Asks a page to leave out its own frame. None for anything but a whole web address.
    public static string? GetInlineUrl(string? url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https")) return null;
        return new UriBuilder(uri) { Query = uri.Query.Length > 1 ? uri.Query + "&inline=1" : "inline=1" }.Uri.AbsoluteUri;
    }
}
