namespace Tarvenor.Core;

/// <summary>Paths as bundles and addresses want them, on every system.</summary>
public static class PathEx
{
    public const char PATH_SEPARATOR_CHAR = '/';

    public static string Combine(string left, string right) => Path.Combine(left, right).Replace('\\', PATH_SEPARATOR_CHAR);
}
