/*
 * Reads and writes a sector's environment settings and its world wonder flag, led by a version
 * number that tells which fields follow.
 */
using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// <summary>The content of a sector's header file.</summary>
public sealed class WmStaticSectorDataHeader(WmEnvironmentSettings settings, bool isWorldWonder) : IStaticSectorDataHeader, ITvSerializable
{
    public const ushort VERSION = 3;
    const ushort FIRST_VERSION_WITH_WONDER = 2;

    public WmStaticSectorDataHeader() : this(WmEnvironmentSettings.Default, isWorldWonder: false) { }

    public WmEnvironmentSettings EnvironmentSettings { get; private set; } = settings;
    public bool WorldWonder { get; private set; } = isWorldWonder;

    public void Serialize(SerializerBase serializer, ushort version)
    {
        // Writing stores `VERSION`; reading returns the file's own number, which replaces the
        // argument.
        version = serializer.SerializeUShort(VERSION);
        EnvironmentSettings = EnvironmentSettings.Serialize(serializer, version);
        // In a version 1 file `&&` stops before the boolean is read, so the flag becomes false.
        WorldWonder = version >= FIRST_VERSION_WITH_WONDER && serializer.SerializeBoolean(WorldWonder);
    }
}
