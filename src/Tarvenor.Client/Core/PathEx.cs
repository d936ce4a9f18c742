namespace Tarvenor.Core;

/// Paths as bundles and addresses want them, on every system.
public static class PathEx
{
    public const char PATH_SEPARATOR_CHAR = '/';

    public static string Combine(string left, string right) => Path.Combine(left, right).Replace('\\', PATH_SEPARATOR_CHAR);
}
