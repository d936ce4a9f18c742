/*
 * Holds the finished definitions together with lookup tables and a zipped copy. The constructor
 * starts a background task that builds the data, checks it and indexes it, and each accessor goes
 * through that task's result. Hash and Zipped are made together on first use. The data must not be
 * changed after the build, because the tables and the zipped copy would not follow.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using Tarvenor.Rules;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Worlds;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The game's definitions, for the server's own rules and for clients.
/// They are built in the background while the server starts. The first access waits until they are ready.</summary>
public sealed class StaticDataBook
{
    readonly Task<Index> _index;
    readonly Lazy<(string Hash, byte[] Zipped)> _encoded;

    public StaticDataBook(World world, Doorstep doorstep)
    {
        // An exception from the build or the check stays in the task, so it does not surface here
        // but at each access to the result, wrapped in an AggregateException.
        _index = Task.Run(() => new Index(Checked(Build(world.Pace, doorstep.ChatUrl))));
        _encoded = new(Encode);
    }

    public Resp.StaticStartupData Data => _index.Result.Data;
    /// <summary>Changes when any definition changes.</summary>
    public string Hash => _encoded.Value.Hash;
    public byte[] Zipped => _encoded.Value.Zipped;

    public Resp.BuildingData? Building(Shr.BuildingType type, int level) => _index.Result.Buildings.GetValueOrDefault((type, level));
    public Resp.ItemData? Item(string id) => _index.Result.Items.GetValueOrDefault(id);
    public Resp.MissionData? Mission(string id) => _index.Result.Missions.GetValueOrDefault(id);
    /// <summary>
    /// Relies on the list being sorted by id without gaps from 1, which TroopChapter arranges and
    /// StaticDataCheck verifies.
    /// </summary>
    public Resp.TroopData Troop(Shr.TroopId id) => Data.troopData[(int)id - 1];

    public Shr.BuildRule Rule(Shr.BuildingType type, int palaceLevel)
    {
        var rules = _index.Result.Rules[type].buildRule;
        // Levels outside the list use the nearest rule: with 30 rules, palace level 0 gets the
        // first and level 31 the last. An unknown building type throws in the line above.
        return rules[Math.Clamp(palaceLevel - 1, 0, rules.Count - 1)];
    }

    /// <summary>The packs in which the shop sells a resource, for the price of missing resources.</summary>
    public IReadOnlyList<AnkhPrice.Pack> PacksOf(Shr.ResourceName resource) => _index.Result.Packs.GetValueOrDefault(resource.ToString(), []);
    public IReadOnlyList<AnkhPrice.Pack> TimePacks => _index.Result.TimePacks;

    static Resp.StaticStartupData Build(int pace, string chatUrl)
    {
        var data = StaticDataBuilder.Build(new(pace));
        data.socketServerAddress = chatUrl;
        return data;
    }

    static Resp.StaticStartupData Checked(Resp.StaticStartupData data) =>
        StaticDataCheck.Faults(data).FirstOrDefault() is { } fault ? throw new InvalidDataException($"The game's definitions are wrong: {fault}") : data;

    (string, byte[]) Encode()
    {
        // The hash covers the bytes before compression, so another compression level would not
        // change it.
        byte[] bytes = Data.ToBytes();
        using var zipped = new MemoryStream();
        // The zip stream must be closed before ToArray, or the end of the compressed data would be
        // missing.
        using (var zip = new GZipStream(zipped, CompressionLevel.Fastest)) zip.Write(bytes);
        return (Convert.ToHexStringLower(SHA256.HashData(bytes)), zipped.ToArray());
    }

    /// <summary>
    /// ToDictionary throws on a repeated key, so two entries with one id stop the build instead of
    /// hiding each other.
    /// </summary>
    sealed class Index(Resp.StaticStartupData data)
    {
        public Resp.StaticStartupData Data => data;
        public Dictionary<(Shr.BuildingType, int), Resp.BuildingData> Buildings { get; } = data.buildingData.ToDictionary(b => (b.buildingType, b.level));
        public Dictionary<Shr.BuildingType, Shr.BuildRules> Rules { get; } = data.buildRules.ToDictionary(r => r.buildingType);
        public Dictionary<string, Resp.ItemData> Items { get; } = data.itemData.ToDictionary(i => i.itemId);
        public Dictionary<string, Resp.MissionData> Missions { get; } = data.missions.ToDictionary(m => m.id);
        public Dictionary<string, AnkhPrice.Pack[]> Packs { get; } =
            data.itemData.Where(i => IsSold(i, Shr.ItemCategory.ItemCategory_RESOURCE, Shr.EffectType.EffectType_ADD_RESOURCE))
                .GroupBy(i => i.effectMetadata!.parameterType).ToDictionary(g => g.Key, g => g.Select(Pack).ToArray());
        public AnkhPrice.Pack[] TimePacks { get; } =
            [.. data.itemData.Where(i => IsSold(i, Shr.ItemCategory.ItemCategory_SPEEDUP, Shr.EffectType.EffectType_SPEED_UP)).Select(Pack)];

        /// <summary>
        /// The lower bound of 1 on the value keeps the cast to long in Pack from producing an empty
        /// pack.
        /// </summary>
        static bool IsSold(Resp.ItemData item, Shr.ItemCategory category, Shr.EffectType effect) =>
            item.itemCategory == category && item.effectMetadata?.effectType == effect && item.effectMetadata.parameterValue >= 1
                && item.cost is { resourceName: ResourceName_ANKHS, amount: >= 1 };

        static AnkhPrice.Pack Pack(Resp.ItemData item) => new(item.cost!.amount, (long)item.effectMetadata!.parameterValue);
    }
}
