namespace Tarvenor.Engine;

/// Downloaded bundles would be kept here. All of ours come with the program, so it is always ready and holds no old versions.
public static class BundleCache
{
    public static bool IsReady => true;
    public static void RemoveOtherVersions(string name, UInt128 keep) { }
}
