namespace Tarvenor.Core;

/// <summary>Sizes and addresses as text.</summary>
public static class Utility
{
    static readonly string[] s_sizeSuffixes = ["bytes", "KB", "MB", "GB", "TB", "PB", "EB"];

    /// <summary>As "1.5 KB", in steps of 1024.</summary>
    public static string BytesToSizeString(long bytes)
    {
        decimal value = bytes;
        int steps = 0;
        for (; Math.Abs(value) >= 1024; steps++) value /= 1024;
        return StringFormat.Format("{0:n1} {1}", value, s_sizeSuffixes[steps]);
    }

    /// <summary>Asks a page to leave out its own frame. None for anything but a whole web address.</summary>
    public static string? GetInlineUrl(string? url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https")) return null;
        return new UriBuilder(uri) { Query = uri.Query.Length > 1 ? uri.Query + "&inline=1" : "inline=1" }.Uri.AbsoluteUri;
    }
}
