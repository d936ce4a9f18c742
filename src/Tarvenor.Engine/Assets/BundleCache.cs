namespace Tarvenor.Engine;

/// The interface of a cache for downloaded bundles. All bundles are part of the program, so it is always ready and stores no old versions.
public static class BundleCache
{
    public static bool IsReady => true;
    public static void RemoveOtherVersions(string name, UInt128 keep) { }
}
