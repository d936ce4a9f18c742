using System.Globalization;

namespace Tarvenor.Frame.Master;

/// <summary>Reads the names of game hosts: two letters of the market, the number of the world, the domain. The master of a market is its world 0.</summary>
public static class MasterHosts
{
    const int LETTERS_OF_MARKET = 2;

    /// <summary>None for a host that names no world.</summary>
    public static string GetMasterServerFromHostName(string host)
    {
        if (IsLocal(host)) return $"http://{host}";
        return GetWorldIdFromHostName(host) < 0 ? "" : $"https://{host[..LETTERS_OF_MARKET]}0{host[EndOfWorld(host)..]}";
    }

    /// <summary>-1 for a host that names no world, 1 for a server on this machine.</summary>
    public static int GetWorldIdFromHostName(string host)
    {
        if (IsLocal(host)) return 1;
        return host.Length > LETTERS_OF_MARKET
            && int.TryParse(host.AsSpan(LETTERS_OF_MARKET, EndOfWorld(host) - LETTERS_OF_MARKET),
                NumberStyles.None, CultureInfo.InvariantCulture, out int world) ? world : -1;
    }

    static int EndOfWorld(string host)
    {
        int end = LETTERS_OF_MARKET;
        while (end < host.Length && char.IsAsciiDigit(host[end])) end++;
        return end;
    }

    static bool IsLocal(string host) =>
        host.Contains("localhost", StringComparison.OrdinalIgnoreCase) || host.Contains("127.0.0.1") || host.Contains("::1");
}
