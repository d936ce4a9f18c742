using Tarvenor.Model;
using Tarvenor.Model.Vip;

namespace Tarvenor.Frame.StartupData;

/// <summary>The game definitions, with everything that is looked up in them. They change only between logins; who reads them must not change them.
/// Before they have arrived, everything reads as missing.</summary>
public sealed partial class StartupDataModel : TvModel
{
    Resp.StaticStartupData m_staticData = new();

    /// <summary>Failed attempts in a row to load the player's state.</summary>
    public int FailedGetDynamicDataAttempts { get; set; }
    /// <summary>Of the definitions that are loaded now; none before the first.</summary>
    public string LoadedHash { get; private set; } = "";
    public VipFeatures VipFeatures { get; } = new();

    public void Initialize(Resp.StaticStartupData data, string hash)
    {
        m_staticData = data;
        LoadedHash = hash;
        FailedGetDynamicDataAttempts = 0;
        // Later tables read earlier ones: packages the prices, materials the resources.
        IndexResources();
        IndexItems();
        IndexBuildings();
        IndexTroops();
        IndexPackages();
        IndexDivinePowers();
        IndexGuardians();
        IndexMissions();
        IndexEvents();
        IndexMap();
        IndexVip();
        IndexAlliances();
    }

    /// <summary>Makes a table of a list. A later record with the same key takes the place of an earlier one.</summary>
    Dictionary<TKey, T> Table<TKey, T>(List<T> records, Func<T, TKey> key) where TKey : notnull
    {
        var table = new Dictionary<TKey, T>(records.Count);
        Records.Apply(this, records, record => table[key(record)] = record);
        return table;
    }

    /// <summary>As `Table`, where each key is expected once: the first record stays.</summary>
    Dictionary<TKey, TValue> UniqueTable<TKey, TValue, T>(List<T> records, Func<T, TKey> key, Func<T, TValue> value) where TKey : notnull
    {
        var table = new Dictionary<TKey, TValue>(records.Count);
        Records.Apply(this, records, record => Records.AddOnce(this, table, key(record), value(record)));
        return table;
    }
}
