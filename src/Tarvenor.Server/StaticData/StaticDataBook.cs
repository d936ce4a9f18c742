using System.IO.Compression;
using System.Security.Cryptography;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.StaticData;

/// The game's definitions, for the server's own rules and for the clients.
public sealed class StaticDataBook
{
    readonly Lazy<(string Hash, byte[] Bytes, byte[] Zipped)> _encoded;
    readonly Dictionary<(Shr.BuildingType, int), Resp.BuildingData> _buildings;
    readonly Dictionary<Shr.BuildingType, Shr.BuildRules> _rules;

    public StaticDataBook(World world)
    {
        Data = StaticDataBuilder.Build(new(world.Pace));
        _encoded = new(Encode);
        _buildings = Data.buildingData.ToDictionary(b => (b.buildingType, b.level));
        _rules = Data.buildRules.ToDictionary(r => r.buildingType);
    }

    public Resp.StaticStartupData Data { get; }
    /// Changes with any of the definitions.
    public string Hash => _encoded.Value.Hash;
    public byte[] Zipped => _encoded.Value.Zipped;

    public Resp.BuildingData? Building(Shr.BuildingType type, int level) => _buildings.GetValueOrDefault((type, level));

    public Shr.BuildRule Rule(Shr.BuildingType type, int palaceLevel)
    {
        var rules = _rules[type].buildRule;
        return rules[Math.Clamp(palaceLevel - 1, 0, rules.Count - 1)];
    }

    (string, byte[], byte[]) Encode()
    {
        byte[] bytes = Data.ToBytes();
        using var zipped = new MemoryStream();
        using (var zip = new GZipStream(zipped, CompressionLevel.Fastest)) zip.Write(bytes);
        return (Convert.ToHexStringLower(SHA256.HashData(bytes)), bytes, zipped.ToArray());
    }
}
